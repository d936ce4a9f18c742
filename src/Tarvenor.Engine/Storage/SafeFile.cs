namespace Tarvenor.Engine;

/// Writes small files so that a crash leaves either the old or the new content, never half of one.
static class SafeFile
{
    const UnixFileMode OWNER_ONLY = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    internal static void Write(string path, ReadOnlySpan<byte> content, bool ownerOnly = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string fresh = path + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (ownerOnly && !OperatingSystem.IsWindows())
        {
            File.Delete(fresh);     // the mode counts only for a file that is created
            options.UnixCreateMode = OWNER_ONLY;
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
        catch (IOException e)
        {
            EngineLog.Report(e);
        }
    }
}
