namespace Tarvenor.Ui.Framework.Pictures;

/// Colours that tell how good, how dear or how far something is. Each ramp holds its last colour for everything beyond it.
public static partial class UiGfx
{
    static readonly UiRarity[] s_qualities = [UiRarity.Common, UiRarity.Uncommon, UiRarity.Rare, UiRarity.Epic, UiRarity.Legendary];
    static readonly Color[] s_qualityColors = [.. s_qualities.Select(Theme.Of)];
    static readonly Color[] s_priceRangeColorsLineA = [Theme.Sand100, Theme.Positive, Theme.Sky, Theme.Of(UiRarity.Epic), Theme.Gold400, Theme.Warning];
    static readonly Color[] s_priceRangeColorsLineB = [.. s_priceRangeColorsLineA.Select(color => color.Darker(0.2f))];

    public static Color GetHeroQualityColor(int quality) => InRamp(s_qualityColors, quality);
    public static Color GetPetQualityColor(int quality) => InRamp(s_qualityColors, quality);
    public static Color GetCeremonyQualityColor(int quality) => InRamp(s_qualityColors, quality);
    /// Materials count from 1.
    public static Color GetCraftingMaterialQualityColor(int quality) => InRamp(s_qualityColors, quality - 1);
    /// Troops and monsters of higher tiers stand in better frames. Tiers count from 1.
    public static UiRarity GetStyleByTier(int tier) => InRamp(s_qualities, tier - 1);
    public static Color GetPriceRangeColorLineA(int priceRange) => InRamp(s_priceRangeColorsLineA, priceRange);
    public static Color GetPriceRangeColorLineB(int priceRange) => InRamp(s_priceRangeColorsLineB, priceRange);
    public static Color GetScheduledEventLeagueColor(int league) => league is >= 0 and < LEAGUES ? s_qualityColors[league] : Color.Black;

    public static TextKind GetRarityTitleFontStyle(UiRarity rarity) =>
        rarity is UiRarity.Common or UiRarity.Epic or UiRarity.Legendary ? Theme.Subtitle.In(Theme.Of(rarity)) : Theme.Subtitle;

    public static TextKind GetRatedFontStyles(UIRating rating) => rating switch
    {
        UIRating.Positive => Theme.Value.In(Theme.Positive),
        UIRating.Negative => Theme.Value.In(Theme.Negative),
        _ => Theme.Value,
    };

    static T InRamp<T>(T[] ramp, int index) => ramp[Math.Clamp(index, 0, ramp.Length - 1)];
}
