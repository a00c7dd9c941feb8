/*
 * Plays the ways into an account against a server started for the test: registering an address,
 * logging in by password or by mailed code, and what holds back those who guess. Each test starts
 * a ServerRun, connects a Caller for each machine and drives it with Ask and Hear, while run.Codes
 * yields the codes that were mailed. Where an account has to exist first, StartAsGuest comes
 * before Register, which ties Email and Password to that guest. The guest's QuintarID then shows
 * whether another machine has reached the same account.
 */
using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class AccountTests
{
    /// <summary>
    /// The password is plain ASCII, so the search through the stored bytes would find it if it
    /// stood there.
    /// </summary>
    const string Email = "omid@example.com", Password = "secret1";

    [Fact]
    public async Task A_guest_registers_and_comes_back_on_another_machine_by_password_or_code()
    {
        await using var run = await ServerRun.Start();
        await using Caller guest = await run.Connect();
        await guest.StartAsGuest();
        await Register(run, guest);

        // The refusal comes first, so the same connection also shows that one wrong password
        // doesn't spoil the right one after it.
        await using Caller second = await run.Connect();
        await second.Ask("Login_EmailPass", ("email", Email), ("pass", "secret2"));
        Assert.Equal("EmailPass_NotValid", (await second.Hear("EmailPassLogin_Error")).GetString());
        await second.Ask("Login_EmailPass", ("email", Email), ("pass", Password));
        Assert.Equal(guest.QuintarID, (await second.TakeIds("LoginWithEmailPass")).Text("QuintarID"));
        Assert.Equal(Email, (await second.Hear("userdata")).Text("email"));

        await using Caller third = await run.Connect();
        await third.Ask("LoginEmail", ("email", Email));
        await third.Hear("Confirm_the_verifycode");
        await third.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", run.Codes.Last()));
        Assert.Equal(guest.QuintarID, (await third.TakeIds("Login")).Text("QuintarID"));

        // The pattern also takes in files that the database keeps beside its main one, where fresh
        // writes may still lie.
        foreach (string file in Directory.GetFiles(run.Folder.FullName, "server.db*"))
        {
            // The server still has these files open, so the sharing must allow writing and
            // deleting, or opening them could fail.
            using var stored = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            // Latin1 turns each byte into one character, so binary content is read without loss
            // and ASCII text in it stays searchable.
            string content = new StreamReader(stored, System.Text.Encoding.Latin1).ReadToEnd();
            Assert.DoesNotContain(Password, content);
            Assert.DoesNotContain(guest.SessionID, content);
        }
        // Two codes were mailed, one to register and one to log in. Both have been used, so no row
        // may be left.
        Assert.Empty(run.Server.Store.Read($"SELECT 1 FROM mailed_codes", _ => true));
    }

    [Fact]
    public async Task Codes_expire_and_can_be_tried_a_few_times_only()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await Register(run, game);

        await game.Ask("LoginEmail", ("email", Email));
        await game.Hear("Confirm_the_verifycode");
        // The clock belongs to the run, so the code grows 15 minutes old without waiting, and the
        // time expected below can be written out exactly.
        run.Clock.Pass(minutes: 15);
        await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", run.Codes.Last()));
        Assert.Equal("ErrorTimeExpired_VerifyCodeTime", (await game.Hear("Error_VerifyCode")).GetString());

        await game.Ask("ResendVerifyCode", ("email", Email), ("ActionType", "LoginAtionType"));
        Assert.Equal("2025-06-01T10:30:00.000Z", (await game.Hear("ResendSuccessFull_VerifyCode")).Text("LoginTime"));
        // The wrong code must differ from the real one whatever was mailed: "000000" serves,
        // unless that is the code itself, and then "000001" does.
        string code = run.Codes.Last(), wrong = code == "000000" ? "000001" : "000000";
        for (int tries = 0; tries < 5; tries++)
            await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", wrong));
        await game.Hear("OverTryningError_SigninAndLogin");
        // After five wrong tries even the right code is refused. "Login" is the event that a
        // successful login by code brings, so its absence shows that nobody got in.
        await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", code));
        await game.Hear("OverTryningError_SigninAndLogin");
        Assert.DoesNotContain("Login", game.Heard);
    }

    /// <summary>
    /// Tries are held against the machine first: five wrong ones shut out "thief" even with the
    /// right password, while "new machine" gets in. Once tries are spread over many names, a name
    /// not seen before is shut out too, but the guest who registered the account still gets in.
    /// </summary>
    [Fact]
    public async Task Wrong_passwords_keep_out_whoever_tries_them_and_never_the_owner()
    {
        await using var run = await ServerRun.Start();
        await using Caller guest = await run.Connect(), thief = await run.Connect(), newcomer = await run.Connect();
        await guest.StartAsGuest();
        await Register(run, guest);

        for (int tries = 0; tries < 5; tries++)
            await LogIn(thief, "thief", "secret2");
        await LogIn(thief, "thief", Password);
        await thief.Hear("OverTryningError_SigninAndLogin");
        await LogIn(newcomer, "new machine", Password);
        await newcomer.TakeIds("LoginWithEmailPass");

        // The thief calls himself this and that.
        for (int times = 0; times < 3; times++)
            await run.Run($"INSERT INTO tries SELECT what, device || {times}, at FROM tries");
        // Each pass above doubled the rows under longer names: "thief" gave "thief0", then both
        // gave "thief1" and "thief01", and so on up to eight names. "another" has no tries of its
        // own, so its refusal must come from the sum.
        await LogIn(thief, "another", Password);
        await thief.Hear("OverTryningError_SigninAndLogin");
        await LogIn(guest, "test", Password);
        await guest.TakeIds("LoginWithEmailPass");

        static Task LogIn(Caller caller, string device, string password) =>
            caller.Ask("Login_EmailPass", ("email", Email), ("pass", password), ("DeviceUniqueID", device));
    }

    /// <summary>
    /// Codes for one address live side by side. The owner and the restarted game each hold one, and
    /// what a thief requests, resends or cancels for the same address must leave both usable.
    /// </summary>
    [Fact]
    public async Task Who_only_knows_an_address_can_do_nothing_to_the_code_that_its_owner_waits_for()
    {
        await using var run = await ServerRun.Start();
        await using Caller guest = await run.Connect(), owner = await run.Connect(), restarted = await run.Connect();
        await guest.StartAsGuest();
        await Register(run, guest);

        await owner.Ask("LoginEmail", ("email", Email), ("DeviceUniqueID", "new machine"));
        // Read right after Ask, so the mail must have gone out by the time Ask returns.
        string code = run.Codes.Last();
        // A game that was started anew has not said yet on which machine it runs.
        await restarted.Ask("ResendVerifyCode", ("email", Email), ("ActionType", "LoginAtionType"), ("DeviceUniqueID", ""));
        string another = run.Codes.Last();

        // The empty name matters because the restarted game used it as well: sharing it must not
        // let the thief cancel or replace that game's code.
        foreach (string device in new[] { "thief", "" })
        {
            await using Caller thief = await run.Connect();
            foreach (string request in new[] { "LoginEmail", "ResendVerifyCode", "CancelVerifyCode" })
                await thief.Ask(request, ("email", Email), ("ActionType", "LoginAtionType"), ("DeviceUniqueID", device));
            // Here the thief even holds the owner's code, but sends it from another machine than
            // the one that asked for it.
            await thief.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", code), ("DeviceUniqueID", "thief"));
            Assert.Equal("ErrorNotValid_VerifyCode", (await thief.Hear("Error_VerifyCode")).GetString());
        }

        await owner.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", code), ("DeviceUniqueID", "new machine"));
        Assert.Equal(guest.QuintarID, (await owner.TakeIds("Login")).Text("QuintarID"));
        // This code was asked for under an empty name and is redeemed under a real one, on the
        // same connection. The owner's login just before must not have used it up.
        await restarted.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", another), ("DeviceUniqueID", "new machine"));
        Assert.Equal(guest.QuintarID, (await restarted.TakeIds("Login")).Text("QuintarID"));
        // A code works once: the same request again is refused.
        await restarted.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", another), ("DeviceUniqueID", "new machine"));
        await restarted.Hear("Error_VerifyCode");
    }

    /// <summary>
    /// Both guests have a registration pending for one address, each with a password of their own.
    /// The thief's later request and its cancelling must not touch the owner's code, and the
    /// account must end up with the owner's password.
    /// </summary>
    [Fact]
    public async Task Two_guests_can_ask_for_an_address_and_whoever_reads_its_mails_gets_it()
    {
        await using var run = await ServerRun.Start();
        await using Caller owner = await run.Connect(), thief = await run.Connect();
        await owner.StartAsGuest();
        await thief.StartAsGuest();
        await owner.Ask("SigninEmail", ("email", Email), ("pass", Password));
        string code = run.Codes.Last();
        await thief.Ask("SigninEmail", ("email", Email), ("pass", "secret2"));
        await thief.Ask("CancelVerifyCode", ("email", Email), ("ActionType", "SigninAtionType"));

        // The request carries no address, so the server has to know from the earlier SigninEmail
        // which one this guest wants.
        await owner.Ask("SigninEmail_Completion", ("VerifyCode", code));
        Assert.Equal("SigninEmail_SuccessFull", (await owner.Hear("SigninEmail_Result")).GetString());
        await thief.Ask("Login_EmailPass", ("email", Email), ("pass", "secret2"));
        Assert.Equal("EmailPass_NotValid", (await thief.Hear("EmailPassLogin_Error")).GetString());
    }

    /// <summary>
    /// An unknown address, text that is no address and null all get the same answer. Without one,
    /// Hear would wait in vain.
    /// </summary>
    [Theory]
    [InlineData("nobody@example.com")]
    [InlineData("no address")]
    [InlineData(null)]
    public async Task A_look_up_is_always_answered(string? email)
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.Ask("CheckEmailInDB", ("email", email));
        Assert.Equal("Email_NotFound", (await game.Hear("ResultCheckEmail")).GetString());
    }

    [Fact]
    public async Task Mails_lie_in_a_folder_that_only_the_player_may_read()
    {
        // With SendMail null, mails are written as files to the folder "mail" instead of being
        // handed to a function.
        await using var run = await ServerRun.Start(change: options => options with { SendMail = null });
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        // The address holds path separators, wildcards and a character that reverses the direction
        // of text. The file must still lie directly in the mailbox, under a name made of letters,
        // digits and a few harmless signs.
        await game.Ask("SigninEmail", ("email", "../../x/*?\u202e@example.com"), ("pass", Password));
        await game.Hear("Confirm_the_verifycode");

        DirectoryInfo mailbox = new(Path.Combine(run.Folder.FullName, "mail"));
        FileInfo mail = Assert.Single(mailbox.GetFiles());
        Assert.Contains(mail.FullName, Assert.Single(run.Log));
        // The next one comes within the same second.
        await game.Ask("ResendVerifyCode", ("email", "../../x/*?\u202e@example.com"), ("ActionType", "SigninAtionType"));
        await game.Hear("ResendSuccessFull_VerifyCode");
        Assert.Equal(2, mailbox.GetFiles().Length);
        Assert.Matches(@"^[\w .@-]+\.txt$", mail.Name);
        Assert.Matches(@"کد تأیید: \d{6}\n$", File.ReadAllText(mail.FullName));
        // The mask covers the six bits for group and others. Mode 600 leaves 0 and passes, while
        // 644 leaves 044 and fails. Folders and the database are checked too; Windows has no such
        // bits.
        if (!OperatingSystem.IsWindows())
            foreach (FileSystemInfo file in run.Folder.EnumerateFileSystemInfos("*", SearchOption.AllDirectories))
                Assert.Equal(default, file.UnixFileMode & (UnixFileMode)0b111_111);
    }

    /// <summary>
    /// Needs a connection that has started as a guest and an address without an account, since it
    /// expects Email_NotFound first; a second call in the same run would fail there. It takes the
    /// newest code, so no other mail may go out in between.
    /// </summary>
    static async Task Register(ServerRun run, Caller guest)
    {
        await guest.Ask("CheckEmailInDB", ("email", Email));
        Assert.Equal("Email_NotFound", (await guest.Hear("ResultCheckEmail")).GetString());
        await guest.Ask("SigninEmail", ("email", Email), ("pass", Password));
        Assert.Equal("Successfully", (await guest.Hear("Confirm_the_verifycode")).Text("Status"));
        await guest.Ask("SigninEmail_Completion", ("VerifyCode", run.Codes.Last()));
        Assert.Equal("SigninEmail_SuccessFull", (await guest.Hear("SigninEmail_Result")).GetString());
    }
}
