using static Tarvenor.Services.Markets.PluralRules;

namespace Tarvenor.Frame.Locales;

/// <summary>Selects the plural form for a count. The French texts of the game use the plural for 0, unlike the usual rule.</summary>
public static class PluralForms
{
    static readonly Dictionary<Locale, Func<int, int>> s_pluralForms = new()
    {
        [Locale.de_DE] = SimplePlural,
        [Locale.en_US] = SimplePlural,
        [Locale.es_ES] = SimplePlural,
        [Locale.fr_FR] = SimplePlural,
        [Locale.it_IT] = SimplePlural,
        [Locale.pt_PT] = SimplePlural,
        [Locale.pl_PL] = Polish,
        [Locale.ru_RU] = Slavic,
        [Locale.cs_CZ] = Czech,
    };

    public static Func<int, int> GetPluralForm(Locale locale) => s_pluralForms.GetValueOrDefault(locale, NoPlural);
}
