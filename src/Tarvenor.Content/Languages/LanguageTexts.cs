using Tarvenor.Frame.Locales;

namespace Tarvenor.Content.Languages;

/// The source texts of one language: all .tsv files in its folder, one per feature. A line holds a key, the number of the plural form
/// (empty if there is only one) and the text.
sealed class LanguageTexts
{
    /// The packages that the game loads. The first word of a key chooses its package; keys without a dot go into the first.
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
        string files = Path.Combine(folder, locale.ToString());
        if (!Directory.Exists(files)) return texts;
        foreach (string file in Directory.GetFiles(files, "*.tsv").Order(StringComparer.Ordinal))
        {
            string[] lines = File.ReadAllLines(file);
            for (int i = 0; i < lines.Length; i++)
                if (texts.Take(lines[i].Split('\t')) is { } wrong) fault($"{locale}/{Path.GetFileName(file)}:{i + 1}: {wrong}");
        }
        return texts;
    }

    /// What is wrong with the line, if anything.
    string? Take(string[] columns)
    {
        if (columns is not [var key, var form, var text]) return "needs three columns";
        if (!_forms.TryGetValue(key, out var forms)) _forms[key] = forms = [];
        if (form != $"{forms.Count}" && (form != "" || forms.Count > 0)) return $"{key} occurs twice, or its plural forms are out of order";
        forms.Add(text);
        return null;
    }
}
