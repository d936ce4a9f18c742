using Tarvenor.Frame.Locales;

namespace Tarvenor.Content.Languages;

/// <summary>The source texts of a language, from all .tsv files in its folder. There is one file per feature. A line consists of a key, the number of the
/// plural form (empty if there is only one), and the text.</summary>
sealed class LanguageTexts
{
    /// <summary>The packages that the game loads. The first part of a key determines its package. Keys without a dot belong to the first one.</summary>
    public static readonly string[] Areas = ["base", "enums", "troops"];

    readonly Dictionary<string, List<string>> _forms = [];

    LanguageTexts(Locale locale) => Locale = locale;

    public Locale Locale { get; }
    public IReadOnlyDictionary<string, List<string>> Forms => _forms;
    /// <summary>The number of plural forms in the language.</summary>
    public int FormCount => Locale is Locale.pl_PL or Locale.ru_RU or Locale.cs_CZ ? 3 : 2;

    public static string AreaOf(string key) => Areas.FirstOrDefault(area => key.StartsWith(area + ".", StringComparison.Ordinal), Areas[0]);

    /// <summary>Returns no texts for a language without a folder.</summary>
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

    /// <summary>Adds a line. Returns an error message, or null.</summary>
    string? Take(string[] columns)
    {
        if (columns is not [var key, var form, var text]) return "needs three columns";
        if (!_forms.TryGetValue(key, out var forms)) _forms[key] = forms = [];
        if (form != $"{forms.Count}" && (form != "" || forms.Count > 0)) return $"{key} occurs twice, or its plural forms are out of order";
        forms.Add(text);
        return null;
    }
}
