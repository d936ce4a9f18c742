using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.Pictures;

/// What an icon can show.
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
        TroopAttribute = 26,
        SacrificeBoost = 27,
        ScheduledEventLeague = 28,
        ConstructionPoints = 31,
        Boost = 32,
        AllianceDivinePowerDonation = 34,
    }

    /// Symbols and goods are always there. None for what lies in a bundle.
    string? SymbolOf(DataType type) => type switch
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
        DataType.ScheduledEventLeague => $"league/league_{m_scheduledEventLeagueIndex}",
        DataType.TroopAttribute when Data.TroopDataProvider.GetAttribute(m_optionalTroopType) is var attribute and not UiTroopAttribute.None => $"attribute/{attribute}",
        DataType.Resource or DataType.ResourceNegative when m_optionalResourceType != UiResourceType.Invalid && !UiEnumHelper.IsMonsterMaterial(m_optionalResourceType) =>
            Art.Of(m_optionalResourceType),
        DataType.Storage when m_optionalResourceType != UiResourceType.Invalid => $"resource/m_storage{m_optionalResourceType}",
        _ => null,
    };
}
