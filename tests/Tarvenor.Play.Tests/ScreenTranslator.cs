using System.Text.RegularExpressions;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Reports;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Shows an open English screen in the other languages, sentences with inserted names and numbers included.
/// Texts that the screen has put together from several stay English, and so do times.</summary>
sealed partial class ScreenTranslator
{
    /// <summary>So many texts of each kind and language are tried. The widest one is among the longest.</summary>
    const int LONGEST = 8;
    /// <summary>What a button offers while a builder works, and how a report names the sides.</summary>
    const string SPEED_UPS = "speed-ups", ROLES = "roles";
    /// <summary>The build puts it before the number of a power.</summary>
    const char NO_BREAK_SPACE = '\u00A0';

    static readonly string[] s_locales = [.. Enum.GetNames<Locale>().Except([nameof(Locale.en_US), nameof(Locale.None)])];
    static readonly Dictionary<(string File, string Key, string Form), string> s_english = Read(nameof(Locale.en_US));
    /// <summary>By locale, from the English text.</summary>
    static readonly Dictionary<string, Dictionary<string, string>> s_translations = s_locales.ToDictionary(locale => locale, Translate);

    /// <summary>The English sentences into which the game inserts something. A sentence of fixed words comes before one that fits everything.</summary>
    static readonly (Regex Pattern, string English)[] s_sentences =
    [
        .. from text in s_english.Values.Distinct()
           let words = Place().Replace(text, "")
           where words != text && words.Trim() != ""
           orderby words.Length descending
           select (PatternOf(text), text),
    ];

    /// <summary>What a player sees in one row today, another one sees there tomorrow, so a row needs room for everything of its kind.</summary>
    static readonly string[] s_kinds =
    [
        "base.itemnames", "base.itemdescriptions", "base.guardian_gear_names", "troops.names", "base.divine_powers", "base.divine_powers_descriptions",
        SPEED_UPS, ROLES,
    ];
    static readonly ILookup<string, string> s_kindsOfEnglish = s_english.ToLookup(line => line.Value, line => KindOf(line.Key.Key));
    static readonly List<(string Locale, string Kind, string Text)> s_longest =
    [
        .. from locale in s_locales.Append(nameof(Locale.en_US))
           from kind in Read(locale).GroupBy(line => KindOf(line.Key.Key), line => line.Value)
           where s_kinds.Contains(kind.Key)
           from text in kind.OrderByDescending(text => text.Length).Take(LONGEST)
           select (locale, kind.Key, text),
    ];

    readonly List<(Text Text, string English)> m_texts;

    public ScreenTranslator(SceneObject screen)
    {
        List<Text> texts = [];
        screen.GetAllInChildren(texts);
        m_texts = [.. texts.Where(text => text.Value.Count(char.IsLetter) > 1)          // "1h" is a time
            .Select(text => (text, text.Value.Replace(NO_BREAK_SPACE, ' ')))];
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

    /// <summary>Puts the longest names and descriptions of the game in the place of those on the screen, and returns those that are cut.</summary>
    public List<string> FindNamesWithoutRoom()
    {
        List<string> faults = [];
        var places = from shown in m_texts
                     where shown.Text.Get<GiveWay>() == null
                     let kind = KindAt(shown.Text, shown.English)
                     where s_kinds.Contains(kind)
                     select (shown.Text, shown.English, Kind: kind);
        foreach (var place in places.DistinctBy(place => (place.Kind, place.Text.Name, place.Text.FontSize)).ToList())
        {
            foreach (var (locale, _, text) in s_longest.Where(longest => longest.Kind == place.Kind))
            {
                place.Text.Value = text;
                Layouts.CompleteNow();
                var layout = place.Text.Layout;
                if (layout.VisibleCount < text.Length || layout.HasBrokenWord) faults.Add($"{locale}: no room in {place.Text.Name}: {text}");
            }
            place.Text.Value = place.English;
        }
        return faults;
    }

    /// <summary>Shows each text that is hidden now, such as the note in an empty list, and returns those that are cut.
    /// Texts beside others are left out, because those may be hidden then.</summary>
    public static List<string> FindHiddenTextsWithoutRoom(SceneObject screen)
    {
        List<string> faults = [];
        List<Text> texts = [];
        screen.GetAllInChildren(texts, inactive: true);
        foreach (var text in texts.Where(text => !text.SceneObject.ActiveSelf && text.Transform.Parent!.Get<VerticalLayout>() is { IsActiveAndEnabled: true }))
        {
            string english = text.Value;
            text.SceneObject.SetActive(true);
            foreach (string locale in s_locales)
            {
                text.Value = Translate(english, s_translations[locale]);
                Layouts.CompleteNow();
                if (text.Layout.VisibleCount < text.Value.Length) faults.Add($"{locale}: no room in {text.Name}: {text.Value}");
            }
            text.Value = english;
            text.SceneObject.SetActive(false);
        }
        return faults;
    }

    /// <summary>Returns "" if the text is of several kinds.</summary>
    static string KindAt(Text place, string english) =>
        place.Get<UiReportRole>() != null ? ROLES
        : place.GetInParents<UiSpeedUpButton>() is { InventoryContext: UiInventoryContext.SpeedUpBuilding } ? SPEED_UPS
        : s_kindsOfEnglish[english].Distinct().ToList() is [not (SPEED_UPS or ROLES) and var only] ? only
        : "";

    static string KindOf(string key) => key switch
    {
        "base.label.finish_free" or "base.label.get_help" or "base.label.speed_up" => SPEED_UPS,
        "base.report.Attacker" or "base.report.Defender" => ROLES,
        _ when key.StartsWith("base.report.role_", StringComparison.Ordinal) => ROLES,
        _ => key[..Math.Max(0, key.LastIndexOf('.'))],
    };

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

    /// <summary>Matches what the game shows for a sentence, with a group for each inserted part.</summary>
    static Regex PatternOf(string sentence)
    {
        HashSet<string> known = [];
        var parts = Place().Split(sentence).Select((part, i) =>
            i % 2 == 0 ? Regex.Escape(part) : known.Add(part) ? $"(?<_{part}>.+)" : $@"\k<_{part}>");
        return new($"^{string.Concat(parts)}$", RegexOptions.Singleline | RegexOptions.CultureInvariant);
    }

    [GeneratedRegex(@"\{(\d+)[^}]*\}")]
    private static partial Regex Place();

    /// <summary>Different things may have the same English name. The shortest translation raises no false alarm.</summary>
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
