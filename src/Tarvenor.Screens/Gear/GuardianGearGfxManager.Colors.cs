using Tarvenor.Ui.Framework;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>Colours for the rarity, the category and the improved attribute of gear.</summary>
public static partial class GuardianGearGfxManager
{
    static readonly Color s_unknownTarget = new(1, 0, 1);

    /// <summary>Pale colours, because they are multiplied with a picture in the colour of its rarity.</summary>
    static readonly Dictionary<UiModifierTarget, Color> s_attributes = new()
    {
        [BrickProduction] = Tint("Brick"),
        [FoodProduction] = Tint("Food"),
        [GoldProduction] = Tint("Gold"),
        [TroopFieldDamage] = Tint("Hostile"),
        [TroopSiegeDamage] = Tint("Warning"),
        [TroopDefense] = Tint("Own"),
        [FortificationDamage] = Tint("Hostile"),
        [FortificationDefense] = Tint("Own"),
        [ArmySpeed] = Tint("Stamina"),
        [LootCapacity] = Tint("AllianceToken"),
        [MarchSize] = Tint("Ankh"),
        [PlunderSpeed] = Tint("Stamina"),
        [BrickStorehouseCapacity] = Tint("Brick"),
        [GoldTreasuryCapacity] = Tint("Gold"),
        [FoodStorehouseCapacity] = Tint("Food"),
        [CraftMaterialDropChance] = Tint("CraftingTome"),
    };

    public static Color GetCraftingGearRarityColor(UiRarity rarity) => Enum.IsDefined(rarity) ? Theme.Of(rarity) : Theme.Of(UiRarity.Common);
    public static Color GetCraftingGearRarityParticleColor(UiRarity rarity) => GetCraftingGearRarityColor(rarity).Lighter(0.3f);
    public static Color GetCraftingGearRarityBackgroundColor(UiRarity rarity) => GetCraftingGearRarityColor(rarity).Deeper(0.8f);

    /// <summary>The border's gradient from top to bottom; black for a rarity in which no gear is made.</summary>
    public static (Color Top, Color Bottom) GetGuardianGearRarityColors(UiRarity rarity) => s_borders.ContainsKey(rarity)
        ? (GetCraftingGearRarityColor(rarity).Lighter(0.2f), GetCraftingGearRarityColor(rarity).Deeper(0.4f))
        : (Color.Black, Color.Black);

    public static (Color Top, Color Bottom) GetGuardianGearIconBackgroundColors(UiGuardianGearCategory category) => category switch
    {
        UiGuardianGearCategory.Battle => (Color.Hex("#8E4357"), Color.Hex("#43223F")),
        UiGuardianGearCategory.March => (Color.Hex("#2F7396"), Color.Hex("#1A3A62")),
        UiGuardianGearCategory.Production => (Color.Hex("#5F8046"), Color.Hex("#2A4A42")),
        _ => (Color.Black, Color.Black),
    };

    /// <summary>The tint of the gear's picture. Magenta marks a bonus that gear is not meant to have.</summary>
    public static Color GetGuardianGearIconAttributesColors(UiModifierTarget target) => s_attributes.GetValueOrDefault(target, s_unknownTarget);

    static Color Tint(string accent) => Theme.Mix(Color.White, Theme.Accents[accent], 0.4f);
}
