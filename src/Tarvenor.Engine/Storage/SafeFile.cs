namespace Tarvenor.Engine;

/// <summary>Writes small files atomically and with permissions for the user only.</summary>
public static class SafeFile
{
    const UnixFileMode OWNER_FILE = UnixFileMode.UserRead | UnixFileMode.UserWrite, OWNER_FOLDER = OWNER_FILE | UnixFileMode.UserExecute;

    /// <summary>Creates the folder with permissions for the user only. An existing one keeps its permissions.</summary>
    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, OWNER_FOLDER);
    }

    /// <summary>True if other users have any permission for the file or folder. Always false on Windows, where the user's profile is protected.</summary>
    public static bool IsOpenToOthers(string path) => !OperatingSystem.IsWindows() && Path.Exists(path) && (File.GetUnixFileMode(path) & ~OWNER_FOLDER) != 0;

    /// <summary>Removes the permissions of other users if the file system supports that.</summary>
    public static void KeepOthersOut(string path)
    {
        try
        {
            if (!OperatingSystem.IsWindows() && IsOpenToOthers(path)) File.SetUnixFileMode(path, File.GetUnixFileMode(path) & OWNER_FOLDER);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Some file systems have no permissions. The game runs there nevertheless.
        }
    }

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        CreateFolder(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
        {
            File.Delete(fresh);     // the permissions only apply to new files
            options.UnixCreateMode = OWNER_FILE;
        }
        using (var file = new FileStream(fresh, options))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>Renames an unreadable file, so that its data is not lost when a new one is written.</summary>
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
