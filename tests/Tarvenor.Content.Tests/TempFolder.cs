/*
 * Gives a test a uniquely named folder on disk, removed with its contents on disposal.
 */
namespace Tarvenor.Content.Tests;

/// <summary>A temporary folder for one test, which is deleted afterwards.</summary>
sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("tarvenor-content-").FullName;

    /// <summary>
    /// Creates missing subfolders, replaces an existing file and returns the full path.
    /// </summary>
    public string Write(string file, string text)
    {
        string path = System.IO.Path.Combine(Path, file);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return path;
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
