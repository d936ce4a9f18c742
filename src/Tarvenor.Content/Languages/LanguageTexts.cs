using Tarvenor.Frame.Locales;

namespace Tarvenor.Content.Languages;

/// The texts of one language as they were written: three files, in each line a key, the number of the plural form (none if there is only one)
/// and the words.
sealed class LanguageTexts
{
    /// Each is a file and a package. Keys without a dot lie in the first.
    public static readonly string[] Areas = ["base", "enums", "troops"];

    readonly Dictionary<string, List<string>> _forms = [];

    LanguageTexts(Locale locale) => Locale = locale;

    public Locale Locale { get; }
    public IReadOnlyDictionary<string, List<string>> Forms => _forms;
    /// How many forms a text needs that depends on a count.
    public int FormCount => Locale is Locale.pl_PL or Locale.ru_RU or Locale.cs_CZ ? 3 : 2;

    public static string AreaOf(string key) => Areas.FirstOrDefault(area => key.StartsWith(area + ".", StringComparison.Ordinal), Areas[0]);

    /// A language that nobody has begun yet is empty.
    public static LanguageTexts Read(string folder, Locale locale, Action<string> fault)
    {
        var texts = new LanguageTexts(locale);
        foreach (string area in Areas)
        {
            string file = Path.Combine(folder, locale.ToString(), area + ".tsv");
            if (!File.Exists(file)) continue;
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
                if (texts.Take(lines[i].Split('\t'), area) is { } wrong) fault($"{locale}/{area}.tsv:{i + 1}: {wrong}");
        }
        return texts;
    }

    /// What is wrong with the line, if anything.
    string? Take(string[] columns, string area)
    {
        if (columns is not [var key, var form, var text]) return "needs three columns";
        if (!_forms.TryGetValue(key, out var forms)) _forms[key] = forms = [];
        if (form != $"{forms.Count}" && (form != "" || forms.Count > 0)) return $"{key} occurs twice, or its plural forms are out of order";
        forms.Add(text);
        return AreaOf(key) == area ? null : $"{key} belongs into {AreaOf(key)}.tsv";
    }
}
