/*
 * Reads the texts of every language, checks them and adds them to the built-in bundle as packages.
 * Run starts with English, since KeyRules checks it and all other languages are measured against
 * it. Each locale then passes through TextRules, and Pack builds one package per area, filling
 * gaps with English. At the end, a list of the sufficiently translated locales is written too.
 */
using System.Text.RegularExpressions;
using poSerializer;
using Tarvenor.Content.Commands;
using Tarvenor.Frame.Locales;
using Key = poSerializer.Key;

namespace Tarvenor.Content.Languages;

/// <summary>Checks the texts of all languages, and packs them into one file per package and language.</summary>
public sealed partial class TextsCommand : Command
{
    public override string Name => "texts";
    public override string Does => "checks the texts and packs them for all languages";
    public override IReadOnlyList<string> Sources =>
        ["content/texts/**/*.tsv", "content/texts/*.txt", "content/fonts/*", "src/Tarvenor.Client/Frame/Locales/Packages/*.cs"];

    public override void Run(Workshop workshop)
    {
        string folder = Path.Combine(workshop.Content, "texts");
        var rules = new TextRules(folder);
        var english = LanguageTexts.Read(folder, Locale.en_US, workshop.Fault);
        new KeyRules(folder, rules).Check(english, workshop.Fault);

        var translated = new List<Locale>();
        foreach (var locale in Enum.GetValues<Locale>().Where(l => l != Locale.None))
        {
            // English isn't read again, which would report the faults of its files twice.
            var texts = locale == Locale.en_US ? english : LanguageTexts.Read(folder, locale, workshop.Fault);
            rules.Check(texts, workshop.Fault);
            foreach (string key in texts.Forms.Keys.Except(english.Forms.Keys)) workshop.Fault($"{locale} {key}: English has no such text");
            // A language below this share is still packed, but is missing from the list of
            // translated locales.
            if (texts.Forms.Count >= TranslatedLocales.LeastShare * english.Forms.Count) translated.Add(locale);
            // A locale without a folder has no texts, so its packages consist of English ones.
            foreach (string area in LanguageTexts.Areas) Write(workshop, $"{area}.{locale}", Pack(area, texts, english));
        }
        Write(workshop, TranslatedLocales.FileName, System.Text.Encoding.UTF8.GetBytes(string.Join('\n', translated)));
        workshop.Note($"{english.Forms.Count} texts, translated into {string.Join(", ", translated)}");
    }

    static void Write(Workshop workshop, string name, byte[] bytes) =>
        workshop.Bundle(ContentLayout.BuiltIn).Add(name, AssetType.Text, name, bytes);

    static byte[] Pack(string area, LanguageTexts texts, LanguageTexts english)
    {
        var entries = new Dictionary<Key, Localization>(new poSerializer.EqualityComparer());
        // The loop runs over the English keys, so that the packages of an area have the same keys
        // in every language. Fallback texts get the number of forms of the target language: two
        // English forms become three for Polish, with the second one repeated.
        foreach (var (key, words) in english.Forms.Where(t => LanguageTexts.AreaOf(t.Key) == area))
            entries[new(key)] = new(AllForms(texts.Forms.GetValueOrDefault(key) ?? words, texts.FormCount));
        using var stream = new MemoryStream();
        Package.Write(stream, entries);
        return stream.ToArray();
    }

    /// <summary>Repeats the last form for missing ones, which the client would report as errors.</summary>
    static string[] AllForms(List<string> words, int count) =>
        [.. Enumerable.Range(0, count).Select(form => LastSpace().Replace(words[Math.Min(form, words.Count - 1)].Replace("\\n", "\n"), "\u00A0"))];

    /// <summary>The space before a Roman number at the end of a name. The number must not stand alone in a second line.</summary>
    [GeneratedRegex(" (?=[IVX]+$)")]
    private static partial Regex LastSpace();
}
