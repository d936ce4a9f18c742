using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Finds the sprites that have to be loaded.</summary>
public sealed partial class UiIcon
{
    const string MATERIAL_PREFIX = "MONSTERMATERIAL_", CHEST_PREFIX = "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_", KILL_GIFT_PREFIX = "ALLIANCEGIFT_KILLREWARD_";

    AssetLocation LocationOf(DataType type) => type switch
    {
        DataType.BuildingType => UiBuildingImage.LocationOf(m_optionalBuildingType, 1),
        DataType.TroopType => OfPower(Data?.DivinePowersDataProvider.GetUnlockingDivinePower(m_optionalTroopType) ?? PowerOf(m_optionalTroopType)),
        DataType.DivinePower => OfPower(m_itemId),
        DataType.GuardianType => GameAssetDatabaseManager.GetGuardian(m_itemId)?.IconLocation ?? default,
        DataType.GuardianMaterial => OfMaterial(m_itemId),
        DataType.Resource or DataType.ResourceNegative => OfMaterial(MaterialOf(m_optionalResourceType)),
        DataType.GuardianSkill or DataType.Boost => GameAssetDatabaseManager.GetGuardianSkillAsset(m_itemId)?.IconLocation ?? default,
        DataType.Modifier or DataType.SacrificeBoost => OfModifier(m_modifierTarget),
        DataType.BoostCategory => OfIcon(m_boostCategory.ToString().ToLowerInvariant()),
        DataType.FarmingGround => OfIcon($"icon_farmingground_{m_optionalResourceType}"),
        DataType.HeroType => OfIcon(m_heroType),
        DataType.Apostate or DataType.Ceremony => OfIcon(m_itemId),
        DataType.Items => OfItem(m_itemId),
        DataType.AllianceGifts => OfGift(m_itemId),
        _ => default,
    };

    /// <summary>Troops are shown by the power that unlocks them. Those that need none have a record of this name.</summary>
    internal static string PowerOf(UiTroopId troop) => UiEnumHelper.IsUndead(troop) ? $"DP_TROOP_{troop.ToString()["UNDEAD_".Length..]}_UNDEAD" : $"DP_{troop}";

    /// <summary>The guardian that the material summons.</summary>
    internal static string MaterialOf(UiResourceType resource) =>
        UiEnumHelper.IsMonsterMaterial(resource) ? UiEnumHelper.ConvertToString(resource)[MATERIAL_PREFIX.Length..] : "";

    static AssetLocation OfMaterial(string guardian) => GameAssetDatabaseManager.GetGuardian(guardian)?.MaterialIconLocation ?? default;
    static AssetLocation OfIcon(string id) => GameAssetDatabaseManager.GetIcon(id)?.IconLocation ?? default;
    static AssetLocation OfPower(string id) => GameAssetDatabaseManager.GetDivinePower(id)?.IconLocation ?? default;
    static AssetLocation OfChest(string attribute) => GameAssetDatabaseManager.GetGuardianChest(attribute)?.IconLocation ?? default;

    /// <summary>An item without a record of its own shares one:
    /// with all sizes of its kind, or with all lengths of a boost, whose id ends before the length.</summary>
    static AssetLocation OfItem(string id)
    {
        if (id.StartsWith(CHEST_PREFIX, StringComparison.Ordinal) && OfChest(id[CHEST_PREFIX.Length..]) is { IsEmpty: false } chest) return chest;
        if (OfIcon(id) is { IsEmpty: false } own) return own;
        return OfIcon(DataToIconNameMapping.GetIconName(id, SizeOf(id)) ?? id[..Math.Max(0, id.LastIndexOf('_'))]);
    }

    /// <summary>What one item gives. Speed-ups count in minutes.</summary>
    static double SizeOf(string itemId)
    {
        if (Data?.ItemsDataProvider is not { } items) return 0;
        return items.GetItemCategory(itemId) == UiItemCategory.Speedup ? items.GetEffectValue(itemId) / 60 : items.GetEffectValue(itemId);
    }

    /// <summary>The gift for a killed monster is a chest of its kind. The id ends with the size of the gift.</summary>
    static AssetLocation OfGift(string id)
    {
        if (!id.StartsWith(KILL_GIFT_PREFIX + "MONSTER", StringComparison.Ordinal)) return OfIcon(id);
        return OfChest(Data.GuardianDataProvider.GetGuardianType(id[KILL_GIFT_PREFIX.Length..^2]).ToString());
    }

    static AssetLocation OfModifier(UiModifierTarget target)
    {
        if (target == UiModifierTarget.Invalid || GameAssetDatabaseManager.GetModifierAssetByTarget(target) is not { } asset) return default;
        return asset.UsesDivinePowerIcon ? OfPower(asset.DivinePowerIconSource)
            : asset.UsesGenericIcon ? OfIcon(asset.GenericIconSource)
            : asset.IconLocation;
    }
}
