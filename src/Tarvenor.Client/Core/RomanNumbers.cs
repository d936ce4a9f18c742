namespace Tarvenor.Core;

/// <summary>Numbers as the old stones bear them.</summary>
public static class RomanNumbers
{
    static readonly (int Value, string Letters)[] s_steps =
    [
        (1000, "M"), (900, "CM"), (500, "D"), (400, "CD"), (100, "C"), (90, "XC"), (50, "L"), (40, "XL"), (10, "X"), (9, "IX"), (5, "V"), (4, "IV"), (1, "I"),
    ];

    /// <summary>Zero has no letters; nothing stands for less, or for 4000 and more.</summary>
    public static string FromArabic(int number)
    {
        if (number is < 0 or > 3999) throw new ArgumentOutOfRangeException(nameof(number), "insert value betwheen 1 and 3999");
        string text = "";
        foreach (var (value, letters) in s_steps)
            for (; number >= value; number -= value) text += letters;
        return text;
    }
}
