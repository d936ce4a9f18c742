namespace Tarvenor.Frame.Locales;

/// Which form of a text a count needs. Negative counts never fall into a range, since their remainders are negative.
public static class PluralForms
{
    static readonly Func<int, int> s_defaultPluralForm = _ => 0;
    static readonly Func<int, int> s_oneOrMore = n => n == 1 ? 0 : 1;

    static readonly Dictionary<Locale, Func<int, int>> s_pluralForms = new()
    {
        [Locale.de_DE] = s_oneOrMore,
        [Locale.en_US] = s_oneOrMore,
        [Locale.es_ES] = s_oneOrMore,
        [Locale.fr_FR] = s_oneOrMore,
        [Locale.it_IT] = s_oneOrMore,
        [Locale.pt_PT] = s_oneOrMore,
        [Locale.pl_PL] = n => n == 1 ? 0 : IsFew(n) ? 1 : 2,
        [Locale.ru_RU] = n => n % 10 == 1 ? n % 100 == 11 ? 2 : 0 : IsFew(n) ? 1 : 2,
        [Locale.cs_CZ] = n => n == 1 ? 0 : n is >= 2 and <= 4 ? 1 : 2,
    };

    public static Func<int, int> GetPluralForm(Locale locale) => s_pluralForms.GetValueOrDefault(locale, s_defaultPluralForm);

    static bool IsFew(int n) => n % 10 is >= 2 and <= 4 && n % 100 is < 10 or > 19;
}
