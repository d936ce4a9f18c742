using System.Globalization;
using Microsoft.Data.Sqlite;
using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core.Storage;

/// The file in which a world lives. What was committed is there after any crash.
sealed class WorldFile : IDisposable
{
    const string NAME = "world.db";
    const int BACKUPS = 3;
    const int SQLITE_CORRUPT = 11, SQLITE_NOTADB = 26;

    readonly string _folder;
    readonly IServerClock _clock;
    readonly FileStream _claim;
    readonly SqliteConnection _connection;

    /// A damaged file is put aside, and the newest backup takes its place.
    public WorldFile(string folder, IServerClock clock)
    {
        (_folder, _clock) = (folder, clock);
        Directory.CreateDirectory(folder);
        _claim = Claim(folder);
        _connection = OpenSound() ?? throw new IOException($"No world can be opened in {folder}.");
    }

    string MainPath => Path.Combine(_folder, NAME);
    string Stamp => DateTimeOffset.FromUnixTimeSeconds(_clock.Now).ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);

    public void Read(IEnumerable<ITable> tables)
    {
        foreach (var table in tables)
        {
            table.Forget();
            Run($"CREATE TABLE IF NOT EXISTS \"{table.Name}\" (owner INTEGER NOT NULL, key TEXT NOT NULL, data TEXT NOT NULL, PRIMARY KEY (owner, key)) WITHOUT ROWID");
            using var command = _connection.CreateCommand();
            command.CommandText = $"SELECT owner, key, data FROM \"{table.Name}\"";
            using var rows = command.ExecuteReader();
            while (rows.Read()) table.Read(rows.GetInt64(0), rows.GetString(1), rows.GetString(2));
        }
    }

    /// All changes together, or none.
    public void Commit(IEnumerable<ITable> tables)
    {
        using var transaction = _connection.BeginTransaction();
        foreach (var table in tables)
            if (table.HasChanges) Write(table, transaction);
        transaction.Commit();
    }

    /// Made from the running world; the oldest ones go.
    public void BackUp()
    {
        string path = Path.Combine(_folder, $"world-{Stamp}.backup");
        using (var copy = Open(path)) _connection.BackupDatabase(copy);
        foreach (string old in Backups().Skip(BACKUPS)) File.Delete(old);
    }

    public void Dispose()
    {
        _connection.Dispose();
        SqliteConnection.ClearPool(_connection);
        _claim.Dispose();
    }

    /// Two servers would each keep the world in memory, and write over each other. The claim ends with the process, however that ends.
    static FileStream Claim(string folder)
    {
        try
        {
            return new(Path.Combine(folder, "world.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The world in {folder} cannot be opened. Is the game running already?", e);
        }
    }

    IEnumerable<string> Backups() => Directory.GetFiles(_folder, "world-*.backup").OrderDescending(StringComparer.Ordinal);

    SqliteConnection? OpenSound()
    {
        if (TryOpen() is { } usual) return usual;
        PutAside();
        foreach (string backup in Backups().ToArray())
        {
            File.Copy(backup, MainPath);
            if (TryOpen() is { } restored) return restored;
            PutAside();
        }
        return TryOpen();
    }

    void PutAside()
    {
        if (File.Exists(MainPath)) File.Move(MainPath, $"{MainPath}.damaged-{Stamp}-{Guid.NewGuid():N}");
        File.Delete(MainPath + "-wal");
        File.Delete(MainPath + "-shm");
    }

    SqliteConnection? TryOpen()
    {
        var connection = Open(MainPath);
        try
        {
            using var command = connection.CreateCommand();
            command.CommandText = "PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA quick_check";
            if (LastText(command) == "ok") return connection;
        }
        catch (SqliteException e) when (e.SqliteErrorCode is SQLITE_CORRUPT or SQLITE_NOTADB)
        {
            // only these say that the file is damaged; a full disk is no reason to go back to a backup
        }
        connection.Dispose();
        SqliteConnection.ClearPool(connection);
        return null;
    }

    static string? LastText(SqliteCommand command)
    {
        string? last = null;
        using var reader = command.ExecuteReader();
        do
        {
            while (reader.Read()) last = reader.GetValue(0).ToString();
        }
        while (reader.NextResult());
        return last;
    }

    static SqliteConnection Open(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ConnectionString);
        connection.Open();
        return connection;
    }

    void Write(ITable table, SqliteTransaction transaction)
    {
        using var put = Command($"INSERT INTO \"{table.Name}\" (owner, key, data) VALUES ($owner, $key, $data) ON CONFLICT (owner, key) DO UPDATE SET data = excluded.data", transaction);
        using var remove = Command($"DELETE FROM \"{table.Name}\" WHERE owner = $owner AND key = $key", transaction);
        table.TakeChanges((owner, key, json) =>
        {
            var command = json == null ? remove : put;
            command.Parameters.Clear();
            command.Parameters.AddWithValue("$owner", owner);
            command.Parameters.AddWithValue("$key", key);
            if (json != null) command.Parameters.AddWithValue("$data", json);
            command.ExecuteNonQuery();
        });
    }

    SqliteCommand Command(string text, SqliteTransaction transaction)
    {
        var command = _connection.CreateCommand();
        (command.CommandText, command.Transaction) = (text, transaction);
        return command;
    }

    void Run(string text)
    {
        using var command = _connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }
}
