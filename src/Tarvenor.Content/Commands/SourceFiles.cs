namespace Tarvenor.Content.Commands;

/// <summary>Finds files by a pattern. The file name can contain '*', and "**" before it includes all subfolders.</summary>
public static class SourceFiles
{
    static readonly string[] s_built = ["bin", "obj"];

    public static IEnumerable<string> Find(string root, string pattern)
    {
        string[] steps = pattern.Split('/');
        bool deep = steps.Length > 1 && steps[^2] == "**";
        string folder = Path.Combine([root, .. steps[..(deep ? ^2 : ^1)]]);
        if (!Directory.Exists(folder)) return [];
        return Directory.EnumerateFiles(folder, steps[^1], deep ? SearchOption.AllDirectories : SearchOption.TopDirectoryOnly)
            .Where(file => !Path.GetRelativePath(folder, file).Split(Path.DirectorySeparatorChar).Any(s_built.Contains))
            .Order(StringComparer.Ordinal);
    }
}
