/*
 * Checks texts for blanks, escapes, markup, placeholders, length, glyphs and plural forms. The
 * constructor loads the tables of placeholders and lengths once, and Check can then be called for
 * one language after another. For each key it looks up the matching rules, runs Faults on every
 * form and FormFaults on their number, and reports the results with locale and key.
 */
using System.Text.RegularExpressions;

namespace Tarvenor.Content.Languages;

/// <summary>Checks the formal rules for texts, in any language.</summary>
sealed partial class TextRules(string folder)
{
    /// <summary>
    /// The limit for a text that no row of lengths.tsv fits.
    /// </summary>
    const int RunningText = 220;

    /// <summary>These texts are joined to others, so that the blanks at their ends are required.</summary>
    static readonly string[] s_joiners = ["base.mail.replyprefix", "base.formatting.percentage_suffix"];

    static readonly Font[] s_fonts = [Font.Find("Text"), Font.Find("Headline")];

    /// <summary>
    /// Check takes the first pattern that fits, so longer patterns come first and win over general
    /// ones such as "*".
    /// </summary>
    readonly FilledText[] _filled = [.. KeyTable.Read(folder, "placeholders.tsv").Select(FilledText.Parse).OrderByDescending(f => f.Keys.Length)];
    /// <summary>
    /// These rows stay in the order of the files, so a special pattern must stand before a general
    /// one that also fits.
    /// </summary>
    readonly (int Characters, string[] Keys)[] _room = [.. KeyTable.Read(folder, "lengths.tsv").Select(c => (int.Parse(c[0]), c[1].Split(' ')))];

    public IReadOnlyList<FilledText> Filled => _filled;

    public void Check(LanguageTexts texts, Action<string> fault)
    {
        foreach (var (key, forms) in texts.Forms)
        {
            var filled = _filled.FirstOrDefault(f => KeyTable.Fits(f.Keys, key)) ?? FilledText.Nothing;
            int room = _room.FirstOrDefault(r => r.Keys.Any(k => KeyTable.Fits(k, key)), (RunningText, [])).Characters;
            foreach (string wrong in forms.SelectMany(text => Faults(key, text, filled, room)).Concat(FormFaults(forms.Count, texts.FormCount, filled)))
                fault($"{texts.Locale} {key}: {wrong}");
        }
    }

    static IEnumerable<string> Faults(string key, string text, FilledText filled, int room)
    {
        if (text == Frame.Locales.LocalizationManager.EMPTY_STRING_MARKER) yield break;
        // Joiners may have blanks at their ends, but they must not be empty either.
        if (text.Length == 0 || text != text.Trim() && !s_joiners.Contains(key)) yield return "is empty, or has blanks at its ends";
        if (text.Contains("  ") || text.Replace("\\n", "").Contains('\\')) yield return "has two blanks in a row, or an unknown escape";

        // Valid placeholders are removed first, so that any brace left over is a fault.
        string rest = Placeholder().Replace(text, "");
        if (rest.Contains('{') || rest.Contains('}') || rest.Count(c => c == '<') != rest.Count(c => c == '>')) yield return "has unbalanced braces or markup";
        // The character after the brace is the digit: "{1:#,0}" yields '1'.
        var used = Placeholder().Matches(text).Select(m => m.Value[1]).ToHashSet();
        if (!used.IsSubsetOf(filled.Known) || !filled.Needed.IsSubsetOf(used))
            yield return $"has the placeholders {{{string.Join(", ", used.Order())}}}, the code fills {{{string.Join(", ", filled.Known.Order())}}}";

        // The limit applies to a paragraph, not to the whole text: two paragraphs of 120 and 150
        // characters count as 150. A single \n doesn't split, and counts as two characters.
        int longest = text.Split("\\n\\n").Max(part => part.Length);
        if (longest > room) yield return $"has {longest} characters, there is room for {room}: {text}";
        // Runes keep surrogate pairs together. A character is reported if even one of the fonts
        // lacks it.
        var unknown = text.EnumerateRunes().Where(rune => !s_fonts.All(font => font.Has(rune))).Distinct().ToList();
        if (unknown.Count > 0) yield return $"the fonts lack {string.Join(' ', unknown)}";
    }

    static IEnumerable<string> FormFaults(int forms, int needed, FilledText filled)
    {
        // A single form is accepted in any language, unless the placeholder table demands plural
        // forms. TextsCommand repeats it for the others.
        if (forms != 1 && forms != needed) yield return $"has {forms} plural forms, the language has {needed}";
        if (forms == 1 && filled.NeedsForms) yield return "needs plural forms";
        if (forms > 1 && !filled.MayHaveForms) yield return "has plural forms, but the code asks for one only";
    }

    [GeneratedRegex(@"\{\d(:[#0,.N]+)?\}")]
    private static partial Regex Placeholder();
}
