namespace Tarvenor.Server.Core.Storage;

/// <summary>Keeps a second process out of a folder. The system ends the lock with the process, even if that was killed; the file itself stays.</summary>
public static class FolderLock
{
    /// <summary>The error codes of a locked file on Linux, macOS and Windows.</summary>
    static readonly int[] s_locked = [11, 35, unchecked((int)0x80070020)];

    /// <summary>Returns the lock, or throws a `StorageException` for the player if another process has it.</summary>
    public static FileStream Take(string folder, string file)
    {
        try
        {
            return WorldFolder.Create(Path.Combine(folder, file), FileShare.None);
        }
        catch (IOException e) when (s_locked.Contains(e.HResult))
        {
            throw new StorageException(ServerTexts.OfSystem.Fill("in_use", Path.GetFullPath(folder)), e);
        }
    }
}
