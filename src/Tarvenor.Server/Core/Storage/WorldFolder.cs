using System.Globalization;
using Tarvenor.Server.Core.Clocks;

namespace Tarvenor.Server.Core.Storage;

/// <summary>The files of one world: their names, their permissions, and the lock against a second server.</summary>
sealed class WorldFolder : IDisposable
{
    const UnixFileMode OWNER_FILE = UnixFileMode.UserRead | UnixFileMode.UserWrite, OWNER_FOLDER = OWNER_FILE | UnixFileMode.UserExecute;

    /// <summary>The suffixes of SQLite's files beside a database.</summary>
    static readonly string[] s_companions = ["-wal", "-shm", "-journal"];

    readonly string _path;
    readonly IServerClock _clock;
    readonly FileStream _lock;

    public WorldFolder(string path, IServerClock clock)
    {
        (_path, _clock) = (path, clock);
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, OWNER_FOLDER);
        // Two servers would overwrite each other's changes, because each keeps the world in memory.
        _lock = FolderLock.Take(path, "world.lock");
        KeepOthersOut();
    }

    public string MainPath => Path.Combine(_path, "world.db");
    /// <summary>Newest first.</summary>
    public string[] Backups => [.. Directory.GetFiles(_path, "world-*.backup").OrderDescending(StringComparer.Ordinal)];
    public string NextBackupPath => BackupPath(_clock.Now);

    string DraftPath => Path.Combine(_path, "world.draft");

    /// <summary>Returns true if the backup was made less than an hour ago.</summary>
    public bool IsRecent(string backup) => string.CompareOrdinal(backup, BackupPath(_clock.Now - 3600)) > 0;

    /// <summary>Creates a temporary file in which a database is written and verified before it gets its final name.
    /// It is empty or a copy of another file.</summary>
    public string NewDraft(string? copyOf = null)
    {
        DeleteDraft();
        using var draft = Create(DraftPath, FileShare.Read);
        using var source = copyOf == null ? Stream.Null : File.OpenRead(copyOf);
        source.CopyTo(draft);
        draft.Flush(flushToDisk: true);
        return DraftPath;
    }

    public void DeleteDraft()
    {
        foreach (string ending in s_companions.Append("")) File.Delete(DraftPath + ending);
    }

    /// <summary>Renames a database together with its write-ahead log, which may contain the last changes. SQLite can still open the pair.</summary>
    public void PutAside(string database)
    {
        string aside = $"{database}.damaged-{Stamp(_clock.Now)}-{Guid.NewGuid().ToString("N")[..8]}";
        foreach (string ending in s_companions.Prepend(""))
            if (File.Exists(database + ending)) File.Move(database + ending, aside + ending);
    }

    public void Dispose() => _lock.Dispose();

    string BackupPath(long time) => Path.Combine(_path, $"world-{Stamp(time)}.backup");

    static string Stamp(long time) => DateTimeOffset.FromUnixTimeSeconds(time).ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);

    /// <summary>Opens or creates a file that only the user can read.</summary>
    internal static FileStream Create(string path, FileShare share)
    {
        var options = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = share };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = OWNER_FILE;
        return new(path, options);
    }

    /// <summary>Restricts access to the files, because they contain device ids, which give access to accounts.
    /// A folder with other contents keeps its permissions.</summary>
    void KeepOthersOut()
    {
        if (OperatingSystem.IsWindows()) return;
        var folder = new DirectoryInfo(_path);
        FileSystemInfo[] own = [.. folder.GetFiles("world.*"), .. folder.GetFiles("world-*.backup*")];
        foreach (var entry in own.Length == folder.GetFileSystemInfos().Length ? own.Append(folder) : own)
        {
            try
            {
                if ((entry.UnixFileMode & ~OWNER_FOLDER) != 0) entry.UnixFileMode &= OWNER_FOLDER;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // Some file systems have no permissions. The world opens there nevertheless.
            }
        }
    }
}
