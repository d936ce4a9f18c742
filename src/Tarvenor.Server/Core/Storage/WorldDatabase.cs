using System.Numerics;
using System.Text;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Tarvenor.Server.Core.Storage;

/// <summary>The SQLite file of a world: the current one or a backup.</summary>
sealed class WorldDatabase : IDisposable
{
    const int SQLITE_ERROR = 1, SQLITE_CORRUPT = 11, SQLITE_NOTADB = 26;

    readonly SqliteConnection _connection;

    public WorldDatabase(string path, SqliteOpenMode mode = SqliteOpenMode.ReadWrite)
    {
        _connection = new(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false }.ConnectionString);
        _connection.Open();
    }

    /// <summary>Whether a commit returns only when its changes have reached the disk.
    /// Otherwise a power failure may undo the last commits, but never a part of one.
    /// They reach it with the next commit that waits.</summary>
    public bool WaitsForDisk
    {
        set
        {
            if (value != field) Run($"PRAGMA synchronous = {(value ? "FULL" : "NORMAL")}");
            field = value;
        }
    }

    /// <summary>Checks the whole file and reads it into the tables. Returns the number of rows, or null if the file is damaged.
    /// Other failures are thrown, because a full disk, for example, is no reason to restore a backup.</summary>
    public int? TryLoad(IEnumerable<ITable> tables)
    {
        try
        {
            return Texts("PRAGMA quick_check") is ["ok"] ? Read(tables) : null;
        }
        catch (Exception e) when (e is InvalidDataException or JsonException
            or SqliteException { SqliteErrorCode: SQLITE_ERROR or SQLITE_CORRUPT or SQLITE_NOTADB })
        {
            return null;
        }
    }

    /// <summary>Replaces the contents of the tables, and returns the number of rows. A table that the file lacks is empty.</summary>
    public int Read(IEnumerable<ITable> tables) => tables.Sum(Read);

    /// <summary>Adds the tables and columns that a file of an earlier version lacks.</summary>
    public void Upgrade(IEnumerable<ITable> tables)
    {
        var outdated = tables.Where(table => !Columns(table).Contains("checksum")).Select(table => table.Name).ToList();
        if (outdated.Count == 0) return;
        _connection.CreateFunction<long, string, string, long>("checksum_of", Checksum);
        using var transaction = _connection.BeginTransaction();
        foreach (string name in outdated)
        {
            // The trigger removes the checksum when a row is changed with SQL, so that manual edits are not mistaken for damage.
            Run($"""
                CREATE TABLE IF NOT EXISTS "{name}" (owner INTEGER NOT NULL, key TEXT NOT NULL, data TEXT NOT NULL, PRIMARY KEY (owner, key)) WITHOUT ROWID;
                ALTER TABLE "{name}" ADD COLUMN checksum INTEGER;
                UPDATE "{name}" SET checksum = checksum_of(owner, key, data);
                CREATE TRIGGER "{name}_edited" AFTER UPDATE OF data ON "{name}" WHEN new.data <> old.data AND new.checksum = old.checksum
                BEGIN UPDATE "{name}" SET checksum = NULL WHERE owner = new.owner AND key = new.key; END
                """);
        }
        transaction.Commit();
    }

    /// <summary>Writes all changes in one transaction.</summary>
    public void Commit(IEnumerable<ITable> tables)
    {
        using var transaction = _connection.BeginTransaction();
        foreach (var table in tables)
            if (table.HasChanges) Write(table);
        transaction.Commit();
    }

    /// <summary>The copy is a single file without a write-ahead log.</summary>
    public void CopyTo(WorldDatabase copy)
    {
        _connection.BackupDatabase(copy._connection);
        copy.Run("PRAGMA journal_mode = DELETE");
    }

    public void Run(string sql)
    {
        using var command = Command(sql);
        command.ExecuteNonQuery();
    }

    public void Dispose() => _connection.Dispose();

    int Read(ITable table)
    {
        table.Forget();
        var columns = Columns(table);
        if (columns.Count == 0) return 0;
        using var command = Command($"SELECT owner, key, data, {(columns.Count > 3 ? "checksum" : "NULL")} FROM \"{table.Name}\"");
        using var rows = command.ExecuteReader();
        int count = 0;
        for (; rows.Read(); count++)
        {
            var (owner, key, json) = (rows.GetInt64(0), rows.GetString(1), rows.GetString(2));
            if (!rows.IsDBNull(3) && rows.GetInt64(3) != Checksum(owner, key, json)) throw new InvalidDataException($"{table.Name} {owner} {key} is damaged");
            table.Read(owner, key, json);
        }
        return count;
    }

    void Write(ITable table)
    {
        using var put = Command($"""
            INSERT INTO "{table.Name}" (owner, key, data, checksum) VALUES ($owner, $key, $data, $checksum)
            ON CONFLICT (owner, key) DO UPDATE SET data = excluded.data, checksum = excluded.checksum
            """);
        using var remove = Command($"DELETE FROM \"{table.Name}\" WHERE owner = $owner AND key = $key");
        table.TakeChanges((owner, key, json) =>
        {
            var command = json == null ? remove : put;
            command.Parameters.Clear();
            command.Parameters.AddWithValue("$owner", owner);
            command.Parameters.AddWithValue("$key", key);
            if (json != null)
            {
                command.Parameters.AddWithValue("$data", json);
                command.Parameters.AddWithValue("$checksum", Checksum(owner, key, json));
            }
            command.ExecuteNonQuery();
        });
    }

    /// <summary>SQLite only checks its own structure. A changed digit or member name would go unnoticed, because it would still be valid JSON.</summary>
    static long Checksum(long owner, string key, string json)
    {
        uint crc = BitOperations.Crc32C(uint.MaxValue, (ulong)owner);
        foreach (byte next in Encoding.UTF8.GetBytes(key + json)) crc = BitOperations.Crc32C(crc, next);
        return crc;
    }

    List<string> Columns(ITable table) => Texts($"SELECT name FROM pragma_table_info('{table.Name}')");

    List<string> Texts(string query)
    {
        using var command = Command(query);
        using var rows = command.ExecuteReader();
        var texts = new List<string>();
        while (rows.Read()) texts.Add(rows.GetString(0));
        return texts;
    }

    /// <summary>The command joins the connection's open transaction.</summary>
    SqliteCommand Command(string sql)
    {
        var command = _connection.CreateCommand();
        command.CommandText = sql;
        return command;
    }
}
