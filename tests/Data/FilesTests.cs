/*
 * Checks what the game keeps in its data folder and how it reads its settings. The tests work from
 * both sides: they write through a class and compare the raw text on disk, or plant raw text and
 * see what the class makes of it. Sessions use two files in one folder, cache.qntr for who is
 * signed in and accounts.qntr for the accounts known by server, so a step on one SessionFile
 * changes what the next one finds. The rest covers the address that waits for a code, the cipher,
 * command line words and random ids.
 */
using System.Collections;
using Fortress.Game;

namespace Fortress.Tests.Data;

public sealed class FilesTests
{
    const string Key = "Qm7vTa2LwXe9RkcYh4NbJd0sFp6GuZi3Ho1Vt8yEaWc=", Vector = "Zr5KpWd2XmHq9TcLb7FvNg==";

    readonly string folder = Scratch.Folder().FullName;
    readonly AesCryptoService cipher = new(Key, Vector);

    string CachePath => Path.Combine(folder, "cache.qntr");

    [Fact]
    public void A_session_is_kept_until_the_player_signs_out()
    {
        var file = new SessionFile(folder, cipher);
        // Reading before anything was written gives null and leaves a cache that holds a single
        // line feed. Signing out leaves an empty one instead, and both count as no session.
        Assert.Null(file.Read());
        Assert.Equal("\n", File.ReadAllText(CachePath));

        // The exact text can be compared because key and vector are fixed, so equal JSON gives
        // equal Base64: 44 bytes are padded to 48, which are 64 symbols.
        file.Write("session", "player");
        // {"SessionID":"session","QuintarID":"player"}, as all games before have written it.
        Assert.Equal("n+wUIBoCTx+/voMzwPNf1ut9TmneOvd29lNHdW8uTfW5eqEk8aaS3JvPZ/NEPBU8", File.ReadAllText(CachePath));
        Assert.Equal("player", new SessionFile(folder, cipher).Read()!.QuintarID);
        // Writing a session also makes the accounts file. GetFiles promises no order, hence the
        // sorting.
        Assert.Equal([Path.Combine(folder, "accounts.qntr"), CachePath], Directory.GetFiles(folder).Order());
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(CachePath));

        file.Clear();
        Assert.Empty(File.ReadAllText(CachePath));
        Assert.Null(file.Read());
    }

    [Fact]
    public void A_damaged_session_is_none()
    {
        var file = new SessionFile(folder, cipher);
        file.Write("session", "player");
        string whole = File.ReadAllText(CachePath);
        string otherKey = new AesCryptoService(Convert.ToBase64String(new byte[32]), Vector).AES_EncryptString("{}");
        // Each text fails at another step: no Base64; 60 symbols, thus 45 bytes and no whole
        // number of AES blocks; 15 bytes, less than one block; another key; an array instead of an
        // object; a number as the id; JSON that breaks off.
        foreach (string damaged in new[] { "no base64!", whole[..^4], whole[..20], otherKey, cipher.AES_EncryptString("[1]"),
            cipher.AES_EncryptString("""{"SessionID":5}"""), cipher.AES_EncryptString("{") })
        {
            File.WriteAllText(CachePath, damaged);
            Assert.Null(file.Read());
        }
    }

    [Fact]
    public void Each_server_finds_its_own_account_and_sees_no_other()
    {
        const string friend = "https://friend.example";
        SessionFile On(string address) => new(folder, cipher, address);
        string[] Known(string address) => [.. On(address).Find()!.Select(account => account.QuintarID!)];

        On("").Write("session", "alone");
        On(friend).Write("session", "guest");
        // Others could sign in with them there.
        Assert.Empty(Known("https://stranger.example"));
        // Scheme, port, letter case and the closing slash don't count, only the host does.
        Assert.Equal(["guest"], Known("http://Friend.example:81/"));
        Assert.Equal(["alone"], Known(""));
        SessionFile home = On("http://localhost:5000");
        home.Write("session", "alone");
        // Who has tried the address for the friends isn't lost at home.
        On("https://tunnel.example").Write("session", "alone");
        Assert.Equal(["alone"], Known("http://localhost:5000"));

        // Whoever signs out is forgotten, but not who only isn't known here.
        home.Clear();
        On("").Clear();
        Assert.Empty(Known(""));
        // Signing out at this server empties the cache but keeps the account in its list, where
        // the latest comes first.
        On(friend).Write("session", "another");
        On(friend).Clear();
        Assert.Equal("", File.ReadAllText(CachePath));
        Assert.Equal(["another", "guest"], Known(friend));
        // The list is read from the accounts file, so a damaged or missing cache takes nothing
        // from it.
        File.WriteAllText(CachePath, "damaged");
        Assert.Equal(["another", "guest"], Known(friend));
        File.Delete(CachePath);
        Assert.Equal(["another", "guest"], Known(friend));
    }

    /// <param name="last">Who is signed in.</param>
    /// <param name="others">Of the last one nothing but a fingerprint was written, and nothing at all at home.</param>
    [Theory]
    [InlineData("guest", "friend.example fingerprint\n alone")]
    [InlineData("alone", "friend.example guest")]
    public void Accounts_that_an_older_game_has_kept_are_found_and_told_to_no_other_server_without_need(string last, string others)
    {
        string[] Told() =>
        [
            .. from address in (string[])["https://friend.example", "", "https://stranger.example"]
               select string.Join(' ', new SessionFile(folder, cipher, address).Find()!.Select(account => account.QuintarID)),
        ];
        string Session(string player) => cipher.AES_EncryptString(new User_Data { SessionID = "session", QuintarID = player }.Write());
        File.WriteAllText(CachePath, Session(last));
        // A line is a host, a space and a session; the line that begins with a space has no host.
        // The fingerprint is taken from the same text as the cache holds, which ties that session
        // to friend.example.
        File.WriteAllText(Path.Combine(folder, "accounts.qntr"), others.Replace("guest", Session("guest")).Replace("alone", Session("alone"))
            .Replace("fingerprint", Fortress.LocalServer.Secrets.Fingerprint(Session(last))));

        // The guest is tied to friend.example and told only there. Nothing says where "alone"
        // belongs, so all three servers are told of it, until the write below settles it.
        Assert.Equal(["guest alone", "alone", "alone"], Told());
        // From then on it is known whose it is.
        new SessionFile(folder, cipher).Write("session", "alone");
        Assert.Equal(["guest", "alone", ""], Told());
    }

    [Fact]
    public void An_address_waits_for_its_code_until_the_attempt_ends()
    {
        var file = new PendingEmailFile(folder);
        Assert.Null(file.Read());
        var pending = new PendingEmail("a+b@example.com", new DateTimeOffset(2025, 3, 1, 12, 30, 15, 123, TimeSpan.FromHours(3.5)));
        file.Write(pending);
        Assert.Equal(pending, file.Read());

        string path = Path.Combine(folder, "login.qntr");
        Assert.Equal("""{"email":"a+b@example.com","LoginTime":"2025-03-01T12:30:15.1230000+03:30"}""", File.ReadAllText(path));
        foreach (string damaged in new[] { "what?", "{}", """{"email":"a@b.c","LoginTime":"soon"}""" })
        {
            File.WriteAllText(path, damaged);
            Assert.Null(file.Read());
        }
        file.Clear();
        Assert.Empty(File.ReadAllText(path));
    }

    /// <summary>
    /// The padding adds at least one byte, so 16 bytes already take two blocks: 32 bytes, 44
    /// symbols. The Persian text has 13 characters but 25 bytes in UTF-8, and therefore needs two
    /// blocks as well.
    /// </summary>
    [Theory]
    [InlineData("", 24)]
    [InlineData("سلام، فرمانده", 44)]
    [InlineData("0123456789abcdef", 44)]
    public void The_cipher_gives_back_what_it_took(string text, int length)
    {
        string secret = cipher.AES_EncryptString(text);
        Assert.Equal(length, secret.Length);
        Assert.Equal(text, cipher.AES_DecryptString(secret));
    }

    [Fact]
    public void Later_settings_hold_over_earlier_ones()
    {
        string file = Path.Combine(folder, "settings.json");
        File.WriteAllText(file, """{"Server_URL": "file", "VS_APP": "file", "Market_Name": "file"}""");
        var environment = new Hashtable { ["FORTRESS_SERVER_URL"] = "variable", ["FORTRESS_VS_APP"] = "variable", ["VS_APP"] = "other" };

        var settings = new Settings(file, environment, ["--fullscreen", "--Server_URL", "https://argument/"]);

        // Arguments hold over variables, and these over the file. A variable counts only with its
        // prefix, so "other" is passed over, and the address loses its closing slash.
        Assert.Equal(("https://argument", "variable", "file"), (settings.Server_URL, settings.VS_APP, settings.Market_Name));
        Assert.Empty(settings.StorePage);
        Assert.NotEmpty(settings.DataFolder);
        Assert.Throws<InvalidDataException>(settings.Cipher);
        // The same "file" did no harm above, where an argument replaced it; as the address in
        // force it is refused.
        Assert.Throws<InvalidDataException>(() => new Settings(file, new Hashtable(), []).Server_URL);
    }

    [Theory]
    [InlineData("", null)]
    [InlineData("--Port 3544 --datafolder /games", null)]
    [InlineData("--Prot 3544", "--Prot")]
    [InlineData("--Port 3544 -DataFolder /games", "-DataFolder")]
    [InlineData("--Port=3544", "--Port=3544")]
    [InlineData("--DataFolder --Port 3544", "--DataFolder")]
    [InlineData("--Port", "--Port")]
    public void Whoever_mistypes_a_setting_is_told(string words, string? wrong)
    {
        // Without RemoveEmptyEntries the empty case would pass one empty word instead of none.
        Exception? fault = Record.Exception(() => Fortress.LocalServer.CommandLine.Check(words.Split(' ', StringSplitOptions.RemoveEmptyEntries), "Port", "DataFolder"));
        // No fault gives null, which means accepted. Otherwise the first word with a dash in the
        // message must be the one mistyped, not one of the names allowed.
        Assert.Equal(wrong, fault?.Message.Split(' ', '"', '.').First(word => word.StartsWith('-')));
    }

    [Fact]
    public void Message_ids_are_21_symbols_of_the_alphabet()
    {
        string[] ids = new string[1000];
        // Many threads at once would show state that the generator shares between them as repeated
        // ids. Each writes only its own place in the array, so no lock is needed.
        Parallel.For(0, ids.Length, at => ids[at] = Customnanoid.GenerateNonSecure());
        Assert.All(ids, id => Assert.Matches("^[0-9A-Za-z_-]{21}$", id));
        Assert.Equal(ids.Length, ids.Distinct().Count());
        // 21,000 symbols are about 328 for each of the 64, so a missing one means that the
        // generator can't reach it.
        Assert.Equal(64, string.Concat(ids).Distinct().Count());
    }
}
