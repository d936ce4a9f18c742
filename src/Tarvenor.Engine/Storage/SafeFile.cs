namespace Tarvenor.Engine;

/// Writes small files that only the user may read, so that a crash leaves either the old or the new content, never half of one.
public static class SafeFile
{
    const UnixFileMode OWNER_FILE = UnixFileMode.UserRead | UnixFileMode.UserWrite, OWNER_FOLDER = OWNER_FILE | UnixFileMode.UserExecute;

    /// Creates the folder for the user alone. One that exists keeps its mode.
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, OWNER_FOLDER);
    }

    /// True if other users have any right to the file or folder. On Windows the user's profile keeps them out.
    public static bool IsOpenToOthers(string path) => !OperatingSystem.IsWindows() && Path.Exists(path) && (File.GetUnixFileMode(path) & ~OWNER_FOLDER) != 0;

    /// Takes all rights from other users, where the file system allows that.
    public static void KeepOthersOut(string path)
    {
        try
        {
            if (!OperatingSystem.IsWindows() && IsOpenToOthers(path)) File.SetUnixFileMode(path, File.GetUnixFileMode(path) & OWNER_FOLDER);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The game runs all the same on a file system without modes.
        }
    }

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            File.Delete(fresh);     // the mode counts only for a file that is created
            options.UnixCreateMode = OWNER_FILE;
        }
        using (var file = new FileStream(fresh, options))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// Keeps a file that cannot be read beside its place, so that nothing of the player's is lost by writing a new one.
    internal static void PutAside(string path, Exception why)
    {
        string copy = $"{path}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
        try
        {
            File.Copy(path, copy, overwrite: true);
            EngineLog.Report(new InvalidDataException($"{Path.GetFileName(path)} cannot be read; it is kept as {Path.GetFileName(copy)}", why));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Report(e);
        }
    }
}
