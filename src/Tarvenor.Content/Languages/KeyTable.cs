using System.IO.Enumeration;

namespace Tarvenor.Content.Languages;

/// <summary>A tab-separated table of rules for texts. The first column contains a key, or a pattern in which '*' matches anything.</summary>
static class KeyTable
{
    /// <summary>Reads the file with this name, and the additional files of features, such as "army.placeholders.tsv" for "placeholders.tsv".</summary>
    public static IEnumerable<string[]> Read(string folder, string name) =>
        Directory.GetFiles(folder, "*." + name).Order(StringComparer.Ordinal).Prepend(Path.Combine(folder, name))
            .SelectMany(File.ReadLines)
            .Where(line => line.Length > 0 && line[0] != '#')
            .Select(line => line.Split('\t'));

    public static bool Fits(string pattern, string key) => FileSystemName.MatchesSimpleExpression(pattern, key, ignoreCase: false);
}
