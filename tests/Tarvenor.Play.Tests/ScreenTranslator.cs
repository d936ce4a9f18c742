using System.Text.RegularExpressions;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Play.Tests;

/// Shows an open English screen in the other languages, sentences with inserted names and numbers included.
/// Texts that the screen has put together from several stay English, and so do times.
sealed partial class ScreenTranslator
{
    static readonly string[] s_locales = [.. Enum.GetNames<Locale>().Except([nameof(Locale.en_US), nameof(Locale.None)])];
    static readonly Dictionary<(string File, string Key, string Form), string> s_english = Read(nameof(Locale.en_US));
    /// By locale, from the English text.
    static readonly Dictionary<string, Dictionary<string, string>> s_translations = s_locales.ToDictionary(locale => locale, Translate);

    /// The English sentences into which the game inserts something. A sentence of fixed words comes before one that fits everything.
    static readonly (Regex Pattern, string English)[] s_sentences =
    [
        .. from text in s_english.Values.Distinct()
           let words = Place().Replace(text, "")
           where words != text && words.Trim() != ""
           orderby words.Length descending
           select (PatternOf(text), text),
    ];

    readonly List<(Text Text, string English)> m_texts;

    public ScreenTranslator(SceneObject screen)
    {
        List<Text> texts = [];
        screen.GetAllInChildren(texts);
        m_texts = [.. texts.Where(text => text.Value.Count(char.IsLetter) > 1).Select(text => (text, text.Value))];      // "1h" is a time
    }

    public static IEnumerable<string> Locales => s_locales;

    public void Show(string locale)
    {
        foreach (var (text, english) in m_texts) text.Value = Translate(english, s_translations[locale]);
    }

    public void ShowEnglish()
    {
        foreach (var (text, english) in m_texts) text.Value = english;
    }

    static string Translate(string english, Dictionary<string, string> translations)
    {
        if (translations.TryGetValue(english, out string? text)) return text;
        foreach (var (pattern, sentence) in s_sentences)
        {
            if (pattern.Match(english) is not { Success: true } match || !translations.TryGetValue(sentence, out string? translation)) continue;
            return Place().Replace(translation, place => match.Groups[$"_{place.Groups[1].Value}"] is { Success: true } inserted
                ? Translate(inserted.Value, translations) : place.Value);
        }
        return english;
    }

    /// Matches what the game shows for a sentence, with a group for each inserted part.
    static Regex PatternOf(string sentence)
    {
        HashSet<string> known = [];
        var parts = Place().Split(sentence).Select((part, i) =>
            i % 2 == 0 ? Regex.Escape(part) : known.Add(part) ? $"(?<_{part}>.+)" : $@"\k<_{part}>");
        return new($"^{string.Concat(parts)}$", RegexOptions.Singleline | RegexOptions.CultureInvariant);
    }

    [GeneratedRegex(@"\{(\d+)[^}]*\}")]
    private static partial Regex Place();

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
         select (Id: (Path.GetFileName(file), parts[0], parts[1]), Text: parts[2].Replace("\\n", "\n"))).ToDictionary(line => line.Id, line => line.Text);

    static string TextsFolder()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tarvenor.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content", "texts");
    }
}
