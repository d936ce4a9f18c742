using Tarvenor.Frame.Locales;

namespace Tarvenor.Play.Tests;

/// Shows an open English screen in the other languages. Texts that the screen has put together from several stay English, and so do times.
sealed class ScreenTranslator
{
    static readonly string[] s_locales = [.. Enum.GetNames<Locale>().Except([nameof(Locale.en_US), nameof(Locale.None)])];
    static readonly Dictionary<(string File, string Key, string Form), string> s_english = Read(nameof(Locale.en_US));
    /// By locale, from the English text.
    static readonly Dictionary<string, Dictionary<string, string>> s_translations = s_locales.ToDictionary(locale => locale, Translate);

    readonly List<(Text Text, string English)> m_texts;

    public ScreenTranslator(SceneObject screen)
    {
        List<Text> texts = [];
        screen.GetAllInChildren(texts);
        m_texts = [.. texts.Where(text => !text.Value.Any(char.IsDigit)).Select(text => (text, text.Value))];
    }

    public static IEnumerable<string> Locales => s_locales;

    public void Show(string locale)
    {
        foreach (var (text, english) in m_texts) text.Value = s_translations[locale].GetValueOrDefault(english, english);
    }

    public void ShowEnglish()
    {
        foreach (var (text, english) in m_texts) text.Value = english;
    }

    /// Different things may have the same English name. The shortest translation raises no false alarm.
    static Dictionary<string, string> Translate(string locale) => Read(locale)
        .Where(line => s_english.ContainsKey(line.Key))             // some languages have more plural forms
        .GroupBy(line => s_english[line.Key], line => line.Value)
        .ToDictionary(same => same.Key, same => same.MinBy(text => text.Length)!);

    static Dictionary<(string File, string Key, string Form), string> Read(string locale) =>
        (from file in Directory.EnumerateFiles(Path.Combine(TextsFolder(), locale), "*.tsv")
         from line in File.ReadLines(file)
         let parts = line.Split('\t')
         where parts.Length == 3
         select (Id: (Path.GetFileName(file), parts[0], parts[1]), Text: parts[2])).ToDictionary(line => line.Id, line => line.Text);

    static string TextsFolder()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tarvenor.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content", "texts");
    }
}
