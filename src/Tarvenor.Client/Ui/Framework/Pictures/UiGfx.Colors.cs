/*
 * Keeps colours and styles in arrays and picks from them by index. Ramps are read through InRamp,
 * which clamps the index; leagues are checked with IsLeague instead and get black when out of
 * range. The arrays are filled once, when the class is first used. Some are computed from others,
 * so a field must stand below those it is built from.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Pictures;

/// <summary>Colours and styles by quality, league or tier. Values out of range get the nearest colour.</summary>
public static partial class UiGfx
{
    const int TROOP_TIERS = 4;

    /// <summary>
    /// The position in this array counts, not the number of the member: Enum.GetValues sorts by
    /// value, Invalid is dropped, and quality 0 gets the first rarity left.
    /// </summary>
    static readonly Color[] s_qualityColors = [.. Enum.GetValues<UiRarity>().Except([UiRarity.Invalid]).Select(Theme.Of)];
    /// <summary>Guardians have three rarities.</summary>
    static readonly Color[] s_petQualityColors = [Theme.Of(UiRarity.Common), Theme.Of(UiRarity.Epic), Theme.Of(UiRarity.Legendary)];
    static readonly Color[] s_heroStateColors = [Theme.Positive, Theme.Warning];
    static readonly Color[] s_priceRangeColorsLineA = [Theme.Sand100, Theme.Positive, Theme.Sky, Theme.Of(UiRarity.Epic), Theme.Gold400, Theme.Warning];
    static readonly Color[] s_priceRangeColorsLineB = [.. s_priceRangeColorsLineA.Select(color => color.Darker(0.2f))];
    /// <summary>The same colours as in the league icons.</summary>
    static readonly Color[] s_leagueColors = [.. new[] { "Brick", "Common", "Gold", "Ankh", "Epic" }.Select(accent => Theme.Accents[accent])];

    /// <summary>
    /// Troops get a copy of the first four frames, so troop tier 6 becomes index 5, is clamped to 3
    /// and shows the frame of tier 4. With fewer than four quality colours the range would throw
    /// and the class could not be initialised.
    /// </summary>
    static readonly UiImageStyle[] s_tierStylesMonsters = [.. s_qualityColors.Select(TierFrame)], s_tierStylesTroops = s_tierStylesMonsters[..TROOP_TIERS];
    static readonly UiTextStyle s_title = new(Theme.Subtitle);
    static readonly Dictionary<UiRarity, UiTextStyle> s_rarityTitleFontStyles =
        new[] { UiRarity.Common, UiRarity.Epic, UiRarity.Legendary }.ToDictionary(rarity => rarity,
            rarity => new UiTextStyle { Parent = s_title, Color = Theme.Of(rarity) });

    public static Color GetHeroQualityColor(int quality) => InRamp(s_qualityColors, quality);
    public static Color GetPetQualityColor(int quality) => InRamp(s_petQualityColors, quality);
    public static Color GetCeremonyQualityColor(int quality) => InRamp(s_qualityColors, quality);
    /// <summary>Qualities of materials count from 1.</summary>
    public static Color GetCraftingMaterialQualityColor(int quality) => InRamp(s_qualityColors, quality - 1);
    public static Color GetHeroStateColor(UiHeroState state) => InRamp(s_heroStateColors, (int)state);

    public static Color GetPriceRangeColorLineA(int priceRange) => GetPriceRangeColor(s_priceRangeColorsLineA, priceRange);
    public static Color GetPriceRangeColorLineB(int priceRange) => GetPriceRangeColor(s_priceRangeColorsLineB, priceRange);
    /// <summary>
    /// An empty array must not reach InRamp, where Math.Clamp would get a maximum of -1 and throw.
    /// With the six colours of line A, price range 8 gives the last and -1 the first.
    /// </summary>
    public static Color GetPriceRangeColor(Color[]? colors, int priceRange) => colors is { Length: > 0 } ? InRamp(colors, priceRange) : Color.White;

    public static Color GetScheduledEventLeagueColor(int league) => IsLeague(league) ? s_leagueColors[league] : Color.Black;
    /// <summary>Darkened, for the border around a league's table.</summary>
    public static Color GetScheduledEventLeagueTableColor(int league) => IsLeague(league) ? s_leagueColors[league].Deeper(0.4f) : Color.Black;

    /// <summary>The frame of a tier, for a `Plate`. Tiers count from 1.</summary>
    public static UiImageStyle GetStyleByTier(int tier, TierFrameType type) =>
        InRamp(type == TierFrameType.Monsters ? s_tierStylesMonsters : s_tierStylesTroops, tier - 1);
    public static UiTextStyle GetRarityTitleFontStyle(UiRarity rarity) => s_rarityTitleFontStyles.GetValueOrDefault(rarity, s_title);

    public static UiTextStyle GetRatedFontStyles(UIRating rating) => rating switch
    {
        UIRating.Positive => AmountStyles.Boosted,
        UIRating.Negative => AmountStyles.Missing,
        _ => AmountStyles.Plain,
    };

    /// <summary>
    /// The five league colours set the limit, so 0 to 4 are leagues. The league icons use the same
    /// check: a sixth colour would make them ask for league_5.
    /// </summary>
    static bool IsLeague(int league) => league >= 0 && league < s_leagueColors.Length;
    static UiImageStyle TierFrame(Color color) => new() { Look = new(Looks.Fill(12, Theme.Night900), Looks.Edge(12, 2, color)) };
    static T InRamp<T>(T[] ramp, int index) => ramp[Math.Clamp(index, 0, ramp.Length - 1)];
}
