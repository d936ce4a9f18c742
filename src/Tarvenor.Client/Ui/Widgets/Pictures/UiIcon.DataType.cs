using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Pictures;

/// What an icon can show, and which picture that is.
public sealed partial class UiIcon
{
    public enum DataType
    {
        Invalid = 0,
        Duration = 1,
        Upkeep = 2,
        Storage = 3,
        Resource = 4,
        ResourceNegative = 5,
        BuildingLevel = 6,
        BuildingType = 7,
        BuildingAmount = 8,
        TroopType = 9,
        TotalTroopAmount = 10,
        HeroType = 11,
        GuardianType = 12,
        Heal = 13,
        HealNegative = 14,
        Modifier = 15,
        DivinePower = 16,
        Items = 17,
        Ceremony = 18,
        GuardianMaterial = 19,
        AllianceGifts = 20,
        GuardianSkill = 21,
        FarmingGround = 23,
        Apostate = 24,
        BoostCategory = 25,
        SacrificeBoost = 27,
        ScheduledEventLeague = 28,
        ConstructionPoints = 31,
        Boost = 32,
        AllianceDivinePowerDonation = 34,
    }

    /// Group and key of the picture; none where there is nothing to show.
    string? NameOf(DataType type) => type switch
    {
        DataType.Duration => "symbol/m_time",
        DataType.Upkeep => "symbol/m_upkeep",
        DataType.BuildingLevel => "symbol/m_level",
        DataType.BuildingAmount => "symbol/m_buildamount",
        DataType.TotalTroopAmount => "symbol/m_totalTroopAmount",
        DataType.Heal => "symbol/m_healPositive",
        DataType.HealNegative => "symbol/m_healNegative",
        DataType.ConstructionPoints => "symbol/m_constructionPoints",
        DataType.AllianceDivinePowerDonation => "symbol/m_allianceDivinPowerDonation",
        DataType.HeroType => "other/hero",
        DataType.Storage => m_optionalResourceType == UiResourceType.Invalid ? null : $"resource/m_storage{m_optionalResourceType}",
        DataType.Resource or DataType.ResourceNegative => m_optionalResourceType == UiResourceType.Invalid ? null : Art.Of(m_optionalResourceType),
        DataType.FarmingGround => m_optionalResourceType == UiResourceType.Invalid ? null : $"other/icon_farmingground_{m_optionalResourceType}",
        DataType.BuildingType => m_optionalBuildingType == UiBuildingType.Invalid ? null : $"building/{m_optionalBuildingType}",
        DataType.TroopType => m_optionalTroopType == UiTroopId.INVALID ? null : $"troop/DP_{m_optionalTroopType}",
        DataType.Modifier or DataType.SacrificeBoost => m_modifierTarget == UiModifierTarget.Invalid ? null : $"modifier/MODIFIER_{UiTextTools.ConvertCamelCaseToUnderscore(m_modifierTarget.ToString())}",
        DataType.BoostCategory => m_boostCategory == UiBoostCategory.INVALID ? null : $"boost/{m_boostCategory.ToString().ToLowerInvariant()}",
        DataType.ScheduledEventLeague => $"league/league_{m_scheduledEventLeagueIndex}",
        DataType.GuardianType => WithId("guardian"),
        DataType.GuardianMaterial => WithId("material"),
        DataType.DivinePower => WithId("power"),
        DataType.Items => WithId("item"),
        DataType.Apostate or DataType.Ceremony or DataType.AllianceGifts or DataType.GuardianSkill or DataType.Boost => WithId("other"),
        _ => null,
    };

    string? WithId(string group) => m_itemId == "" ? null : $"{group}/{m_itemId}";
}
