/*
 * Keeps one table from locale to facts and answers every query from it. `ToLocale` searches the
 * table by device language, while `ToMarketId` and `PluralForm` look up a locale through
 * `FactsOf`. Both directions fall back to `Locale.Unknown`, so that entry must stay in the table.
 * The table is only read once it has been built, which is what lets threads share it.
 */
using static Tarvenor.Services.Markets.PluralRules;

namespace Tarvenor.Services.Markets;

/// <summary>Market id, plural rule and device languages of each locale. Thread-safe.</summary>
public static class LocaleExtensions
{
    /// <param name="Languages">Device languages that select this locale.</param>
    sealed record Facts(string MarketId, Func<int, int> PluralForm, params string[] Languages);

    /// <summary>
    /// Each language code stands in one entry only; keep it so, because the search stops at the
    /// first match. An entry without languages, such as `pt_BR`, is never returned by `ToLocale`:
    /// "pt" gives `pt_PT`. Likewise "sr" and "bs" give `hr_HR`, although `sr_CS` and `bs_BA` have
    /// entries of their own.
    /// </summary>
    static readonly Dictionary<Locale, Facts> s_facts = new()
    {
        [Locale.Unknown] = new("en", NoPlural),
        [Locale.ar_AE] = new("ae", Arabic, "ar"),
        [Locale.es_AR] = new("ar", SimplePlural),
        [Locale.bs_BA] = new("bs", Slavic),
        [Locale.bg_BG] = new("bg", SimplePlural, "bg"),
        [Locale.pt_BR] = new("br", AboveOne),
        [Locale.de_CH] = new("ch", SimplePlural),
        [Locale.zh_CN] = new("cn", AboveOne, "zh"),
        [Locale.cs_CZ] = new("cz", Czech, "cs"),
        [Locale.da_DK] = new("dk", SimplePlural, "da"),
        [Locale.de_DE] = new("de", SimplePlural, "de"),
        [Locale.en_DK] = new("en", SimplePlural),
        [Locale.es_ES] = new("es", SimplePlural, "es"),
        [Locale.fi_FI] = new("fi", SimplePlural, "fi"),
        [Locale.fr_FR] = new("fr", AboveOne, "fr"),
        [Locale.el_GR] = new("gr", SimplePlural, "el"),
        [Locale.hr_HR] = new("hr", Slavic, "hr", "sr", "bs"),
        [Locale.hu_HU] = new("hu", SimplePlural, "hu"),
        [Locale.id_ID] = new("id", NoPlural, "id"),
        [Locale.he_IL] = new("il", SimplePlural, "he"),
        [Locale.it_IT] = new("it", SimplePlural, "it"),
        [Locale.ja_JP] = new("jp", NoPlural, "ja"),
        [Locale.ko_KR] = new("kr", NoPlural, "ko"),
        [Locale.lt_LT] = new("lt", Lithuanian, "lt"),
        [Locale.es_MX] = new("mx", SimplePlural),
        [Locale.nl_NL] = new("nl", SimplePlural, "nl"),
        [Locale.nb_NO] = new("no", SimplePlural, "nb", "nn", "no"),
        [Locale.pl_PL] = new("pl", Polish, "pl"),
        [Locale.pt_PT] = new("pt", SimplePlural, "pt"),
        [Locale.ro_RO] = new("ro", Romanian, "ro"),
        [Locale.sr_CS] = new("rs", Slavic),
        [Locale.ru_RU] = new("ru", Slavic, "ru"),
        [Locale.en_SG] = new("sg", SimplePlural),
        [Locale.sl_SI] = new("si", Slovenian, "sl"),
        [Locale.sk_SK] = new("sk", Czech, "sk"),
        [Locale.sv_SE] = new("se", SimplePlural, "sv"),
        [Locale.th_TH] = new("th", NoPlural, "th"),
        [Locale.tr_TR] = new("tr", AboveOne, "tr"),
        [Locale.en_GB] = new("uk", SimplePlural),
        [Locale.en_US] = new("us", SimplePlural, "en"),
    };

    /// <param name="deviceLanguage">A two-letter language code, as in `Device.Language`.</param>
    public static Locale ToLocale(string deviceLanguage)
    {
        // The comparison is exact and case-sensitive, so "en" finds `en_US`, but "EN" and "en-US"
        // find nothing.
        foreach (var (locale, facts) in s_facts)
            if (Array.IndexOf(facts.Languages, deviceLanguage) >= 0) return locale;
        return Locale.Unknown;
    }

    public static string ToMarketId(this Locale locale) => FactsOf(locale).MarketId;

    /// <summary>Returns the function that maps a count to the index of the plural form.</summary>
    public static Func<int, int> PluralForm(this Locale locale) => FactsOf(locale).PluralForm;

    /// <summary>
    /// A locale missing from the table gets the facts of `Unknown`: market "en" with `NoPlural`.
    /// `en_DK` has the same market id but uses `SimplePlural`.
    /// </summary>
    static Facts FactsOf(Locale locale) => s_facts.GetValueOrDefault(locale) ?? s_facts[Locale.Unknown];
}
