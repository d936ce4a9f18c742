using System.IO.Enumeration;

namespace Tarvenor.Content.Languages;

/// A list beside the texts: lines of columns, the first of which may name many keys by a star.
static class KeyTable
{
    public static IEnumerable<string[]> Read(string folder, string name) =>
        File.ReadLines(Path.Combine(folder, name)).Where(line => line.Length > 0 && line[0] != '#').Select(line => line.Split('\t'));

    public static bool Fits(string pattern, string key) => FileSystemName.MatchesSimpleExpression(pattern, key, ignoreCase: false);
}
