namespace Tarvenor.Services.Markets;

/// <summary>Functions from a count to the index of the plural form. Negative counts never match a range, because their remainders are negative.</summary>
public static class PluralRules
{
    public static readonly Func<int, int>
        NoPlural = _ => 0,
        SimplePlural = n => n == 1 ? 0 : 1,
        AboveOne = n => n > 1 ? 1 : 0,
        Arabic = n => n is >= 0 and <= 2 ? n : n % 100 >= 11 ? 4 : n % 100 >= 3 ? 3 : 5,
        Slavic = n => EndsInOne(n) ? 0 : IsFew(n) ? 1 : 2,
        Czech = n => n == 1 ? 0 : n is >= 2 and <= 4 ? 1 : 2,
        Lithuanian = n => EndsInOne(n) ? 0 : n % 10 >= 2 && !IsTeen(n) ? 1 : 2,
        Polish = n => n == 1 ? 0 : IsFew(n) ? 1 : 2,
        Romanian = n => n == 1 ? 0 : n == 0 || n % 100 is >= 1 and <= 19 ? 1 : 2,
        Slovenian = n => n % 100 is >= 1 and <= 4 ? Math.Min(n % 100, 3) : 0;

    static bool EndsInOne(int n) => n % 10 == 1 && !IsTeen(n);
    static bool IsFew(int n) => n % 10 is >= 2 and <= 4 && !IsTeen(n);
    static bool IsTeen(int n) => n % 100 is >= 10 and <= 19;
}
