using Microsoft.Data.Sqlite;
using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core.Storage;

/// <summary>The world's database file with its backups. Committed changes survive any crash.
/// Disk failures are thrown as `StorageException`.</summary>
sealed class WorldFile : IDisposable
{
    const int BACKUPS = 3;

    readonly string _path;
    readonly IReadOnlyCollection<ITable> _tables;
    readonly WorldFolder _folder;

    /// <summary>Fills the tables: from the world's file, or from the newest backup that loads if that file is damaged, empty or missing.</summary>
    /// <param name="noteRestore">Changes the tables of a restored world. The change is saved before the backup takes the place of the damaged file.</param>
    public WorldFile(string folder, IServerClock clock, IReadOnlyCollection<ITable> tables, Action noteRestore)
    {
        (_path, _tables) = (Path.GetFullPath(folder), tables);
        try
        {
            _folder = new(_path, clock);
            Load(noteRestore);
            Database = new(_folder.MainPath);
            Database.Run("PRAGMA journal_mode = WAL");
            Database.Upgrade(tables);
        }
        catch (Exception e)
        {
            Database?.Dispose();
            _folder?.Dispose();
            if (StorageException.IsOfDisk(e)) throw StorageException.Explain(e, _path);
            throw;
        }
    }

    public WorldDatabase Database { get; }

    /// <summary>Restores the tables to the last commit.</summary>
    public void Reload() => OnDisk(() => Database.Read(_tables));

    /// <param name="waitsForDisk">False if the changes may be lost in a power failure. Any other crash leaves them whole.</param>
    public void Commit(bool waitsForDisk) => OnDisk(() =>
    {
        Database.WaitsForDisk = waitsForDisk;
        Database.Commit(_tables);
    });

    /// <summary>Deletes an earlier backup only after the new one has been verified: the oldest, or the last one if the game was restarted several times within
    /// an hour. Whoever does so has a problem, and needs a backup from before it.</summary>
    public void BackUp() => OnDisk(() =>
    {
        try
        {
            string draft = _folder.NewDraft(), backup = _folder.NextBackupPath;
            using (var copy = new WorldDatabase(draft))
            {
                Database.CopyTo(copy);
                if (copy.TryLoad(_tables.Select(table => table.NewEmpty())) is not > 0)
                    throw new StorageException($"No backup was made in {_path}: the world's file is damaged.");
            }
            File.Move(draft, backup, overwrite: true);
            string[] earlier = [.. _folder.Backups.Where(path => path != backup)];
            if (earlier.Length >= BACKUPS) File.Delete(earlier[_folder.IsRecent(earlier[1]) ? 0 : ^1]);
        }
        finally
        {
            _folder.DeleteDraft();
        }
    });

    public void Dispose()
    {
        Database.Dispose();
        _folder.Dispose();
    }

    void Load(Action noteRestore)
    {
        int? rows = LoadMainFile();
        if (rows > 0) return;
        try
        {
            if (rows == 0 && _folder.Backups.Length == 0) Install(_folder.NewDraft());
            else Restore(noteRestore);
        }
        finally
        {
            _folder.DeleteDraft();
        }
    }

    /// <summary>Opens the file without modifying it: a writable connection would merge the write-ahead log into a damaged file, or
    /// delete it beside an empty one.</summary>
    int? LoadMainFile()
    {
        if (!HasBytes(_folder.MainPath)) return HasBytes(_folder.MainPath + "-wal") ? null : 0;
        // SQLite would silently open a write-protected file as read-only, and leave a read-only log beside it.
        File.OpenHandle(_folder.MainPath, access: FileAccess.ReadWrite, share: FileShare.ReadWrite).Dispose();
        using var main = new WorldDatabase(_folder.MainPath, SqliteOpenMode.ReadOnly);
        return main.TryLoad(_tables);

        static bool HasBytes(string path) => new FileInfo(path) is { Exists: true, Length: > 0 };
    }

    void Restore(Action noteRestore)
    {
        string[] backups = _folder.Backups;
        foreach (var (index, backup) in backups.Index())
        {
            string draft = _folder.NewDraft(copyOf: backup);
            using (var copy = new WorldDatabase(draft))
                if (copy.TryLoad(_tables) is not > 0) continue;
            noteRestore();
            Install(draft);
            foreach (string damaged in backups[..index]) _folder.PutAside(damaged);
            return;
        }
        throw new StorageException(ServerTexts.OfSystem.Fill("damaged", _path));
    }

    /// <summary>Completes the draft and renames it to the world's file. After a crash in between, the next start repeats this.</summary>
    void Install(string draft)
    {
        using (var database = new WorldDatabase(draft))
        {
            // In this mode every change is in the main file after the commit, so nothing is lost by the rename.
            database.Run("PRAGMA journal_mode = DELETE");
            database.Upgrade(_tables);
            database.Commit(_tables);
            database.Run("PRAGMA journal_mode = WAL");
        }
        _folder.PutAside(_folder.MainPath);
        File.Move(draft, _folder.MainPath);
    }

    void OnDisk(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (StorageException.IsOfDisk(e))
        {
            throw StorageException.Explain(e, _path);
        }
    }
}
