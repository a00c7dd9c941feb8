using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Fortress.LocalServer;

/// <summary>All players, in one SQLite file. What was committed outlives a killed process and a power cut.</summary>
public sealed class Store : IDisposable
{
    /// <summary>Seconds for which another program may hold the file. A client doesn't wait much longer for an answer.</summary>
    const int Patience = 10;

    readonly SqliteConnection file;
    readonly string path;
    readonly FileStream? hold;

    /// <exception cref="InvalidDataException">The folder or the file in it can't be used.</exception>
    public Store(string folder)
    {
        path = Path.Combine(folder, "server.db");
        file = Connect(SqliteOpenMode.ReadWriteCreate);
        try
        {
            OwnFiles.CreateFolder(folder);
            hold = FolderLock.Take(folder);
            OwnFiles.Claim(path);
            // SQLite would take it for a file that may not be written.
            using (FileStream? free = FolderLock.Open(path, FileShare.ReadWrite))
                if (free is null)
                    throw new SqliteException("Another program keeps the file to itself.", SQLITE_BUSY);
            foreach (string journal in Directory.GetFiles(folder, "server.db-*"))
                OwnFiles.Claim(journal);
            file.Open();
            Prepare();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SqliteException)
        {
            Dispose();
            throw Explain(fault);
        }
    }

    /// <summary>Tells what is wrong with the players' file.</summary>
    internal InvalidDataException Explain(Exception fault) =>
        new($"The players can't be kept in {path}: {fault.Message} The setting DataFolder names another folder.", fault);

    SqliteConnection Connect(SqliteOpenMode mode) => new(
        new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false, DefaultTimeout = Patience }.ToString());

    void Prepare()
    {
        // SQLite opens a file that may only be read without a word; this is the first that it has to write.
        Run($"PRAGMA user_version = 1");
        Run($"PRAGMA journal_mode = WAL");
        Run($"PRAGMA synchronous = FULL");
        Run($"""
            CREATE TABLE IF NOT EXISTS players (
                number INTEGER PRIMARY KEY, quintar_id TEXT NOT NULL UNIQUE, email TEXT UNIQUE COLLATE NOCASE,
                cup INTEGER NOT NULL, state TEXT NOT NULL);
            CREATE INDEX IF NOT EXISTS players_by_cup ON players (cup);
            CREATE TABLE IF NOT EXISTS sessions (fingerprint TEXT PRIMARY KEY, quintar_id TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS mailed_codes (
                hash TEXT PRIMARY KEY, email TEXT NOT NULL COLLATE NOCASE, action TEXT NOT NULL,
                asker TEXT NOT NULL, quintar_id TEXT, expires INTEGER NOT NULL, state TEXT NOT NULL);
            -- There once was a single code for each address, so that anybody could put another one in its place.
            DROP TABLE IF EXISTS codes;
            CREATE TABLE IF NOT EXISTS handled (request TEXT PRIMARY KEY, at INTEGER NOT NULL);
            CREATE INDEX IF NOT EXISTS handled_by_time ON handled (at);
            CREATE TABLE IF NOT EXISTS tries (what TEXT NOT NULL, device TEXT NOT NULL, at INTEGER NOT NULL);
            CREATE INDEX IF NOT EXISTS tries_by_time ON tries (at);
            """);
    }

    /// <summary>Everything until the commit happens together or not at all.</summary>
    public SqliteTransaction Begin() => file.BeginTransaction();

    /// <summary>How many rows have been written so far.</summary>
    public long Changes => Read($"SELECT total_changes()", row => row.GetInt64(0)).Single();

    /// <summary>Whether a request is new. It is remembered for as long as a client might repeat it.</summary>
    /// <param name="request">Its fingerprint.</param>
    public bool IsNew(string request, DateTimeOffset now)
    {
        long time = now.ToUnixTimeSeconds();
        Run($"DELETE FROM handled WHERE at < {time - 600}");
        return Run($"INSERT OR IGNORE INTO handled VALUES ({request}, {time})") == 1;
    }

    public void Add(Player player)
    {
        player.Number = 1 + Read($"SELECT coalesce(max(number), 999) FROM players", row => row.GetInt32(0)).Single();
        Run($"""
            INSERT INTO players VALUES
                ({player.Number}, {player.QuintarID}, {player.Email}, {player.Cup}, {Write(player)})
            """);
    }

    public void Save(Player player)
    {
        string state = Write(player);
        Run($"""
            UPDATE players SET email = {player.Email}, cup = {player.Cup}, state = {state}
            WHERE quintar_id = {player.QuintarID} AND state <> {state}
            """);
    }

    /// <summary>Changes a player of whom nothing else is being stored.</summary>
    public void Change(string quintarID, Action<Player> change)
    {
        using SqliteTransaction whole = Begin();
        Player player = Get(quintarID);
        change(player);
        Save(player);
        whole.Commit();
    }

    public Player Get(string quintarID) => ByQuintarID(quintarID) ?? throw new ArgumentException("There is no such player.");

    public Player? ByQuintarID(string? id) =>
        Players($"SELECT state FROM players WHERE quintar_id = {id}").SingleOrDefault();

    public Player? ByNumber(int number) =>
        Players($"SELECT state FROM players WHERE number = {number}").SingleOrDefault();

    public Player? ByEmail(string? email) =>
        Players($"SELECT state FROM players WHERE email = {email}").SingleOrDefault();

    /// <summary>
    /// The strongest first, as they were stored last. That is read beside all that happens meanwhile, one by one: whoever can't be read is
    /// left out.
    /// </summary>
    public List<Player> Best(int cupsFrom, int cupsTo, int most)
    {
        using SqliteConnection aside = Connect(SqliteOpenMode.ReadOnly);
        aside.Open();
        List<Player> best = [];
        foreach (int number in Read(aside, $"""
            SELECT number FROM players WHERE cup BETWEEN {cupsFrom} AND {cupsTo} ORDER BY cup DESC, number LIMIT {most}
            """, row => row.GetInt32(0)))
        {
            try
            {
                best.AddRange(Read(aside, $"SELECT state FROM players WHERE number = {number}", RevivePlayer));
            }
            catch (Exception fault) when (fault is InvalidDataException or SqliteException { SqliteErrorCode: SQLITE_CORRUPT })
            {
                // The player is told so with the next sign-in.
            }
        }
        return best;
    }

    /// <summary>Lets the player sign in with this session from now on.</summary>
    public void AddSession(string session, Player player) =>
        Run($"INSERT INTO sessions VALUES ({Secrets.Fingerprint(session)}, {player.QuintarID})");

    public bool HasSession(string session, string quintarID) => Read(
        $"SELECT 1 FROM sessions WHERE fingerprint = {Secrets.Fingerprint(session)} AND quintar_id = {quintarID}",
        row => true).Count == 1;

    /// <summary>Runs a command. What stands in braces is no part of the SQL text: it is passed as a parameter.</summary>
    internal int Run(FormattableString sql)
    {
        using SqliteCommand command = Command(file, sql);
        return command.ExecuteNonQuery();
    }

    /// <summary>Reads rows; braces are parameters as in <see cref="Run"/>.</summary>
    internal List<T> Read<T>(FormattableString sql, Func<SqliteDataReader, T> take) => Read(file, sql, take);

    static List<T> Read<T>(SqliteConnection file, FormattableString sql, Func<SqliteDataReader, T> take)
    {
        using SqliteCommand command = Command(file, sql);
        using SqliteDataReader rows = command.ExecuteReader();
        List<T> taken = [];
        while (rows.Read())
            taken.Add(take(rows));
        return taken;
    }

    static SqliteCommand Command(SqliteConnection file, FormattableString sql)
    {
        SqliteCommand command = file.CreateCommand();
        object[] names = [.. Enumerable.Range(0, sql.ArgumentCount).Select(n => $"@{n}")];
        command.CommandText = string.Format(sql.Format, names);
        for (int n = 0; n < names.Length; n++)
            command.Parameters.AddWithValue((string)names[n], sql.GetArgument(n) ?? DBNull.Value);
        return command;
    }

    List<Player> Players(FormattableString sql) => Read(sql, RevivePlayer);

    static Player RevivePlayer(SqliteDataReader row) => Revive(row.GetString(0), StateTypes.Default.Player);

    /// <exception cref="InvalidDataException">The players' file has been damaged.</exception>
    internal static T Revive<T>(string state, JsonTypeInfo<T> type)
    {
        try
        {
            return JsonSerializer.Deserialize(state, type) ?? throw new JsonException("there is nothing in it.");
        }
        catch (Exception fault)
        {
            throw new InvalidDataException($"The players' file holds a {typeof(T).Name} that can't be read: {fault.Message}", fault);
        }
    }

    static string Write(Player player) => JsonSerializer.Serialize(player, StateTypes.Default.Player);

    public void Dispose()
    {
        file.Dispose();
        hold?.Dispose();
    }
}

[JsonSourceGenerationOptions(UseStringEnumConverter = true, IgnoreReadOnlyProperties = true, RespectNullableAnnotations = true)]
[JsonSerializable(typeof(Player))]
[JsonSerializable(typeof(PendingCode))]
sealed partial class StateTypes : JsonSerializerContext;
