using System.Text.RegularExpressions;

namespace Tarvenor.Content.Languages;

/// <summary>The placeholders of the texts with certain keys, and whether these texts have plural forms.</summary>
sealed partial record FilledText(string Keys, IReadOnlySet<char> Needed, IReadOnlySet<char> Known, bool MayHaveForms, bool NeedsForms)
{
    public static readonly FilledText Nothing = new("*", new HashSet<char>(), new HashSet<char>(), false, false);

    /// <summary>The columns are the keys, the placeholders such as "0 building, 1? level", and the number that determines the plural
    /// form, with "?" if it is optional.</summary>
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
