using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The pictures, colours and text styles of gear. Colours are in `GuardianGearGfxManager.Colors.cs`.</summary>
public static partial class GuardianGearGfxManager
{
    static readonly Dictionary<UiRarity, UiTextStyle> s_largeTitles = Titles(Theme.Subtitle), s_titles = Titles(Theme.Heading),
        s_smallTitles = Titles(Theme.Value), s_progressNames = Titles(Theme.Value), s_filters = Titles(Theme.Value), s_tiers = Titles(Theme.Strong);
    static readonly Dictionary<UiRarity, UiImageStyle> s_borders = ByRarity(rarity =>
        new UiImageStyle { Look = new(Framework.Kit.Looks.Edge(12, 2, Theme.Of(rarity))) });

    public static Sprite? GetCraftingBookSlotSprite(UiGuardianGearSlot slot) => UiGfx.GetCraftingBookSlotSprite(slot);

    /// <summary>Returns null for a rarity in which no gear is made.</summary>
    public static UiTextStyle? GetGuardianGearRarityTitleFontStyle(UiRarity rarity) => s_titles.GetValueOrDefault(rarity);
    public static UiTextStyle? GetGuardianGearRarityTitleLargeFontStyle(UiRarity rarity) => s_largeTitles.GetValueOrDefault(rarity);
    public static UiTextStyle? GetGuardianGearRarityTitleSmallFontStyle(UiRarity rarity) => s_smallTitles.GetValueOrDefault(rarity);
    public static UiTextStyle? GetGuardianGearProgressNameFontStyle(UiRarity rarity) => s_progressNames.GetValueOrDefault(rarity);
    public static UiTextStyle? GetGuardianGearRarityTierFontStyle(UiRarity rarity) => s_tiers.GetValueOrDefault(rarity);
    public static UiImageStyle? GetGuardianGearRarityGradientStyle(UiRarity rarity) => s_borders.GetValueOrDefault(rarity);
    /// <summary>Never returns null, because the filter may also be set to all rarities.</summary>
    public static UiTextStyle GetGuardianGearRarityFilterFontStyle(UiRarity rarity) => s_filters.GetValueOrDefault(rarity, s_filters[UiRarity.Common]);

    /// <summary>Loads the picture of gear for that slot. Does nothing for a rarity in which no gear is made.</summary>
    /// <param name="picture">The image's loader, which the first call creates.</param>
    public static void SetCraftingBookGearSprite(ref GuardianGearAsyncSprite? picture, UiGuardianGearSlot slot, UiRarity rarity, Image image,
        Action<IAsync<Sprite>>? loaded = null)
    {
        if (GameAssetDatabaseManager.GetGuardianGearIconAsset(slot)?.GetImage(rarity) is { } gear) SetIcon(ref picture, image, gear.ImageLocation, loaded);
    }

    public static void SetIcon(ref GuardianGearAsyncSprite? picture, Image image, AssetLocation location, Action<IAsync<Sprite>>? loaded = null)
    {
        if (picture == null) picture = new(image, location, loaded);
        else if (picture.AssetPath != location.AssetPath || loaded != null)
        {
            image.Enabled = false;          // until the new picture is loaded, the old one would be wrong
            picture.Load(null, image, location, loaded);
        }
        image.SceneObject.SetActive(true);
    }

    static Dictionary<UiRarity, UiTextStyle> Titles(TextKind kind) =>
        ByRarity(rarity => new UiTextStyle(kind) { MaxFontSize = kind.Size, Color = GetCraftingGearRarityColor(rarity) });

    static Dictionary<UiRarity, T> ByRarity<T>(Func<UiRarity, T> make) =>
        new[] { UiRarity.Common, UiRarity.Epic, UiRarity.Legendary }.ToDictionary(rarity => rarity, make);
}
