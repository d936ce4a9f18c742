/*
 * Checks how a text is found from its key and count, and what is shown when it is missing. Load
 * writes texts into a package in memory, reads them back and adds them to the shared
 * LocalizationData. Lookups then go through LocalizationManager, LocalizationCache or a component
 * that fills labels. Plural rules, the choice of the starting language and the finished packages
 * are tested as well.
 */
using System.Globalization;
using poSerializer;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Formatters;
using Key = poSerializer.Key;

namespace Tarvenor.Client.Tests.Frame.Locales;

public sealed class LocalizationTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    static void Load(params (string Key, Localization Text)[] texts)
    {
        using var stream = new MemoryStream();
        // Writing leaves the stream at its end, and it is not rewound here, so Package itself has
        // to see to the position.
        Package.Write(stream, texts.ToDictionary(t => new Key(t.Key), t => t.Text, new poSerializer.EqualityComparer()));
        var package = new Package();
        package.Read(stream, useLocalizationCache: true);
        LocalizationData.Instance.AddLoca(package);
    }

    /// <summary>
    /// In the Slavic rows, 21 is form 0 in Russian but 2 in Polish and Czech, and 22 is form 1
    /// except in Czech, where it is 2. 11, 12, 111 and 112 do not follow their last digit there.
    /// Without a locale every count gives form 0.
    /// </summary>
    [Theory]                                            // the plural form for 0, 1, 2, 4, 5, 11, 12, 21, 22, 111, 112, -1
    [InlineData(Locale.en_US, "1 0 1 1 1 1 1 1 1 1 1 1")]
    [InlineData(Locale.fr_FR, "1 0 1 1 1 1 1 1 1 1 1 1")]
    [InlineData(Locale.pl_PL, "2 0 1 1 2 2 2 2 1 2 2 2")]
    [InlineData(Locale.ru_RU, "2 0 1 1 2 2 2 0 1 2 2 2")]
    [InlineData(Locale.cs_CZ, "2 0 1 1 2 2 2 2 2 2 2 2")]
    [InlineData(Locale.None, "0 0 0 0 0 0 0 0 0 0 0 0")]
    public void Plural_forms(Locale locale, string forms) =>
        Assert.Equal(forms, string.Join(' ', new[] { 0, 1, 2, 4, 5, 11, 12, 21, 22, 111, 112, -1 }.Select(PluralForms.GetPluralForm(locale))));

    /// <summary>
    /// The language decides and the region is ignored, so de-AT leads to de_DE. A language that the
    /// game lacks leads to English.
    /// </summary>
    [Theory]
    [InlineData("de-AT", Locale.de_DE)]
    [InlineData("pt-BR", Locale.pt_PT)]
    [InlineData("ja-JP", Locale.en_US)]
    public void The_game_starts_in_the_language_of_the_system(string system, Locale locale)
    {
        var before = CultureInfo.CurrentUICulture;
        CultureInfo.CurrentUICulture = new(system);
        var found = LocaleHelper.OfDevice();
        // Put back before the assertion, so a failing row does not leave the culture changed.
        CultureInfo.CurrentUICulture = before;
        Assert.Equal(locale, found);
    }

    [Fact]
    public void Looking_texts_up()
    {
        LocalizationData.Instance.SetLocale(Locale.en_US);
        // The marker _E_S_ stands for a text that is meant to be empty, while "" counts as not
        // translated.
        Load(("both", new("from base", "more")), ("gap", new("one", "")), ("empty", new("_E_S_", "_E_S_")));
        // The key "both" is already loaded, and the earlier package wins, for its plural form too.
        Load(("both", new("from troops")), ("dev", new("d1", "d2") { IsDevText = true }));
        string[] found =
        [
            .. new (string, int)[] { ("both", 1), ("both", 5), ("gap", 2), ("dev", 1), ("dev", 5), ("no.such", 1) }.Select(k =>
                LocalizationManager.GetString(k.Item1, k.Item2)),
        ];
        // In the answer for "gap" the 1 is the plural form and not the count: a count of 2 selects
        // form 1, whose text is empty.
        Assert.Equal(["from base", "more", "!gap Count 1 N/A", "d1", "d2", "!no.such N/A"], found);
        // With false the marker comes back as it is. The third call shows that this raw answer
        // does not replace the cached empty one.
        Assert.Equal(("", "_E_S_", ""),
            (LocalizationCache.GetString("empty"), LocalizationCache.GetString("empty", 1, false), LocalizationCache.GetString("empty")));
    }

    [Theory]
    [InlineData("said", "Hello")]
    [InlineData("empty", "")]
    [InlineData("unwritten", "!old")]
    [InlineData("no.such", "!no.such N/A")]
    public void A_text_that_names_its_key_is_filled(string key, string shown)
    {
        Load(("said", new("Hello")), ("empty", new("_E_S_")), ("unwritten", new("") { IsDevText = true }));
        var label = new SceneObject("label", rect: true);
        var text = label.Add<Text>(t => t.Value = "old");
        // The entries are set while the component is being added, because the label is read right
        // afterwards without a step of the rig.
        var filler = label.Add<LocalizationComponent>(c => c.m_entries = [new() { text = text, key = key }]);
        Assert.Equal(shown, text.Value);
        // A development text without content shows the label's own text behind an exclamation
        // mark. Filling again must start from "old", or "!old" would become "!!old".
        filler.Refresh();
        Assert.Equal(shown, text.Value);
    }

    [Fact]
    public void Keys_with_one_hash_keep_their_own_texts()
    {
        // The pairs meet on purpose: with a factor of 31, x gives 120 * 31 + 32 and y gives 121 *
        // 31 + 1, both 3752. The cache must therefore compare key and count as well as the hash.
        Assert.Equal(LocalizationCache.GetHashCode("x", 32), LocalizationCache.GetHashCode("y", 1));
        Load(("x", new("for x")), ("y", new("for y")));
        Assert.Equal(("for x", "for y"), (LocalizationCache.GetString("x", 32), LocalizationCache.GetString("y", 1)));
    }

    [Fact]
    public void What_was_missing_is_found_once_it_is_loaded()
    {
        // This failed lookup must not stay in the cache, or the text loaded next would remain
        // hidden.
        Assert.Equal("!late N/A", LocalizationCache.GetString("late"));
        Load(("late", new("here")));
        Assert.Equal("here", LocalizationCache.GetString("late"));
    }

    [Fact]
    public void The_made_packages_have_the_words_of_the_game()
    {
        LocalizationData.Instance.SetLocale(Locale.pl_PL);
        foreach (string package in new[] { "base", "enums", "troops" }) LocalizationData.Instance.LoadBaseLanguage(package);
        Assert.Equal("OK", LocalizationManager.GetString("base.ui.OK", 5));      // missing translations use the English text for all three plural forms
        Assert.Contains("\n\n", LocalizationManager.GetString("base.mail.welcome_body"));
        // A no-break space keeps the number on the same line as the name.
        Assert.Equal("Duch walki\u00A0I", LocalizationManager.GetString("base.divine_powers.DP_TROOP_ATTACK_1"));
        Assert.Contains(Locale.en_US, TranslatedLocales.All);
    }
}
