using Microsoft.Data.Sqlite;

namespace Tarvenor.Server.Core.Storage;

/// <summary>Thrown when the world cannot be opened or saved. The message is written for the player.</summary>
public sealed class StorageException(string message, Exception? cause = null) : IOException(message, cause)
{
    const int SQLITE_READONLY = 8, SQLITE_IOERR = 10, SQLITE_FULL = 13, SQLITE_CANTOPEN = 14;
    const long ALMOST_NO_BYTES = 1 << 20;

    public bool IsDiskFull { get; private init; }

    /// <summary>Copies the exception, so that another caller can throw it.</summary>
    internal StorageException Again() => new(Message, InnerException) { IsDiskFull = IsDiskFull };

    /// <summary>True for failures of the disk or folder, which are not related to the world's contents or the game's rules.</summary>
    internal static bool IsOfDisk(Exception e) => e is (IOException and not StorageException) or UnauthorizedAccessException
        or SqliteException { SqliteErrorCode: SQLITE_READONLY or SQLITE_IOERR or SQLITE_FULL or SQLITE_CANTOPEN };

    internal static StorageException Explain(Exception cause, string folder)
    {
        var texts = ServerTexts.OfSystem;
        if (cause is UnauthorizedAccessException or SqliteException { SqliteErrorCode: SQLITE_READONLY }) return new(texts.Fill("read_only", folder), cause);
        if (cause is SqliteException { SqliteErrorCode: SQLITE_FULL } || HasNoRoom(folder))
            return new(texts.Fill("disk_full", folder), cause) { IsDiskFull = true };
        return new(texts.Fill("not_writable", folder, cause.Message), cause);
    }

    /// <summary>Checks the free space, because a full disk causes different errors depending on the system and the operation.</summary>
    static bool HasNoRoom(string folder)
    {
        try
        {
            var existing = new DirectoryInfo(folder);
            while (!existing.Exists && existing.Parent != null) existing = existing.Parent;
            return new DriveInfo(existing.FullName) is { TotalSize: > 0, AvailableFreeSpace: < ALMOST_NO_BYTES };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return false;
        }
    }
}
