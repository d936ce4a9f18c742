/*
 * Turns numbers into the text that the interface shows, and checks and parses whole numbers in
 * text. Many methods first settle the precision or the unit in code and then call Fill, which
 * looks up a text by key and puts the values into its placeholders, so wording and layout come
 * from the language. Large amounts skip the lookup and get a fixed M or K instead. Plain is the
 * way around the language for digits that go into keys or finished texts.
 */
using System.Globalization;
using Tarvenor.Core;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Amounts and counts.</summary>
public static partial class UiTextTools
{
    const string FORMATTING_RESOURCE_VALUE = "base.formatting.resourcevalue";
    const string FORMATTING_RESOURCE_VALUE_PER_HOUR = "base.formatting.resourcevalueperhour";
    const string FORMATTING_POWER_VALUE = "base.formatting.powervalue";
    const string FORMATTING_POWER_INCREMENT = "base.formatting.powerincrement";
    const string FORMATTING_X_OF_Y = "base.formatting.xofy";
    /// <summary>
    /// Despite the names, FormatXofY uses this text, while FORMATTING_X_OF_Y serves
    /// FormatBuildingAmount.
    /// </summary>
    const string FORMATTING_X_SLASH_Y = "base.ui.x_slash_y";

    /// <summary>Abbreviates from a million on, to two decimals. Always rounds down, so that the player never has less than is shown.</summary>
    public static string FormatResourceValue(long amount) =>
        amount > 999_999 ? StringFormat.Format("{0}M", amount / 10_000 / 100.0) : Fill(FORMATTING_RESOURCE_VALUE, amount);

    /// <summary>Never abbreviated.</summary>
    public static string FormatResourceValue(uint amount) => Fill(FORMATTING_RESOURCE_VALUE, amount);

    /// <summary>Decimals are only shown below a thousand.</summary>
    public static string FormatResourceValue(double amount, int digits)
    {
        // Rounding comes before the comparison, so 999.96 with one digit becomes 1000 and is
        // formatted as a whole amount instead of as a decimal.
        double rounded = Math.Round(amount, digits);
        return rounded < 1000 ? StringFormat.Format("{0}", (float)rounded) : FormatResourceValue((long)rounded);
    }

    /// <summary>Abbreviated to fit into the top bar.</summary>
    public static string FormatTotalResourceAmount(long amount) => new(FormatTotalResourceAmount(amount, stackalloc char[32]));

    /// <summary>The same without allocating a string, if the result fits into `room`.</summary>
    public static ReadOnlySpan<char> FormatTotalResourceAmount(long amount, Span<char> room) => amount switch
    {
        > 100_000_000 => StringFormat.Write(room, "{0}M", amount / 1_000_000),
        > 999_999 => StringFormat.Write(room, "{0}M", amount / 100_000 / 10.0),
        > 99_999 => StringFormat.Write(room, "{0}K", amount / 1_000),
        > 9_999 => StringFormat.Write(room, "{0}K", amount / 100 / 10.0),
        _ => StringFormat.Write(room, Localize(FORMATTING_RESOURCE_VALUE), amount),
    };

    /// <summary>
    /// Rounds towards negative infinity: 1.27 with one digit becomes 12.7, then 12, then 1.2, but
    /// -1.27 becomes -1.3. Below one digit the factor stays 1, so negative digits act like 0.
    /// </summary>
    public static double FloorWithDigits(double value, int digits)
    {
        double factor = digits < 1 ? 1 : Math.Pow(10, digits);
        return Math.Floor(value * factor) / factor;
    }

    /// <summary>
    /// Passes the whole number on, even above a million, where FormatResourceValue would abbreviate
    /// it.
    /// </summary>
    public static string FormatValueWithDigitGrouping(long amount, bool asIncrement) =>
        Fill(asIncrement ? FORMATTING_POWER_INCREMENT : FORMATTING_POWER_VALUE, amount);
    /// <summary>
    /// The cast cuts off decimals, so adding 0.5 first rounds a positive value to the nearest
    /// whole: 12.4 gives 12 and 12.5 gives 13.
    /// </summary>
    public static string FormatAbsoluteStat(float statValue) => FormatResourceValue((long)(statValue + 0.5));
    public static string FormatNumberValue(int number) => number.ToString(VexelCultureInfo.CurrentCulture);
    public static string FormatVipLevel(int level) => FormatNumberValue(level);
    /// <summary>The prefix and the number, such as "VIP 3".</summary>
    public static string GetVipLevelName(int level) => $"{Localize("base.vip.level_prefix")} {FormatVipLevel(level)}";
    public static string FormatVipPoints(int value) => FormatResourceValue((long)value);
    /// <summary>
    /// The long overload abbreviates, so 2,500,000 becomes 2.5M. A uint argument would select the
    /// overload that shows the full number.
    /// </summary>
    public static string FormatItemCount(int value) => FormatResourceValue((long)value);
    public static string FormatTroopAmount(long value) => FormatResourceValue(value);

    /// <summary>
    /// Below 1 the fraction is kept, so that a slow rate of 0.4 is not shown as 1. From 1 on it is
    /// rounded up: 1.2 becomes 2.
    /// </summary>
    public static string FormatResourceValuePerHour(double amount) =>
        amount < 1 ? Fill(FORMATTING_RESOURCE_VALUE_PER_HOUR, amount) : FormatResourceValuePerHour((long)Math.Ceiling(amount));
    public static string FormatResourceValuePerHour(long amount) => Fill(FORMATTING_RESOURCE_VALUE_PER_HOUR, amount);

    /// <summary>
    /// Throws on null, on text that is no whole number and on values outside the int range. Check
    /// uncertain input with IsNumber first.
    /// </summary>
    public static int ParseInt(string text) => int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);
    /// <summary>
    /// Uses the same style and culture as ParseInt, so what passes here can be parsed there. Null
    /// and "3000000000" give false.
    /// </summary>
    public static bool IsNumber(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out _);

    public static string FormatXofY(int current, int max) => FormatXofY(Plain(current), Plain(max));
    public static string FormatXofY(string current, string max) => Fill(FORMATTING_X_SLASH_Y, current, max);
    public static string FormatBuildingAmount(int current, int max) => Fill(FORMATTING_X_OF_Y, current, max);
    public static string FormatProducedAmount(int amount) => FormatProducedAmount(FormatResourceValue((long)amount));
    public static string FormatProducedAmount(string amount) => $"({amount})";

    /// <param name="withPostfix">With the unit.</param>
    public static string FormatMapDistance(float distance, bool withPostfix)
    {
        // A started tile counts in full: 3.2 becomes 4.
        int tiles = (int)MathF.Ceiling(distance);
        return withPostfix ? StringFormat.Format(Localize("base.formatting.mapdistance", false), tiles) : Plain(tiles);
    }

    public static string FormatArabicToRoman(int number) => RomanNumbers.FromArabic(number);
    /// <summary>
    /// Subtracting T1 makes the count start at 1 whatever value T1 has, but T1 to T4 must stay
    /// consecutive. Other tiers give an empty text.
    /// </summary>
    public static string GetTierAsRomanNumerals(UiTier tier) =>
        tier is >= UiTier.T1 and <= UiTier.T4 ? RomanNumbers.FromArabic((int)tier - (int)UiTier.T1 + 1) : "";
    public static string FormatAllianceLevel(int level) => Plain(level);
    public static string FormatRank(int rank) => Localize("base.formatting.rank_x", false).ReplaceTag(FormatNumberValue(rank));

    /// <summary>Looks up a text and fills its placeholders.</summary>
    public static string Fill(string key, params ReadOnlySpan<object?> values) => StringFormat.Format(Localize(key), values);
    /// <summary>Joins the two with the language's colon: French has a space in front of it.</summary>
    public static string Label(string label, string value) => Fill("base.formatting.label_value", label, value);
    /// <summary>Formats a number independently of the language.</summary>
    static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
