using System.Text.RegularExpressions;

namespace Tarvenor.Content.Languages;

/// What the code puts into texts of some keys, and whether they depend on a count.
sealed partial record FilledText(string Keys, IReadOnlySet<char> Needed, IReadOnlySet<char> Known, bool MayHaveForms, bool NeedsForms)
{
    public static readonly FilledText Nothing = new("*", new HashSet<char>(), new HashSet<char>(), false, false);

    /// The columns: keys; "0 building, 1? level"; what the plural form counts, with "?" if one form is enough.
    public static FilledText Parse(string[] columns)
    {
        var places = Place().Matches(columns[1]);
        return new(columns[0],
            places.Where(p => p.Groups[2].Length == 0).Select(p => p.Groups[1].Value[0]).ToHashSet(),
            places.Select(p => p.Groups[1].Value[0]).ToHashSet(),
            columns[2].Length > 0, columns[2].Length > 0 && columns[2][0] != '?');
    }

    [GeneratedRegex(@"(?:^|, )(\d)(\??) ")]
    private static partial Regex Place();
}
