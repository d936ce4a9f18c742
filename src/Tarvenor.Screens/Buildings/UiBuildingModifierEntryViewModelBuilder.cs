/*
 * Makes one table row per level of a city building, with power and up to three more columns.
 * GetEffect1, GetEffect2 and GetProduction each choose a column by building type, or null if the
 * type has none. GetViewModel asks for them once, then calls their text functions for each level
 * and takes their headlines at the end.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Ui.Data.Modifiers.ModificationMode;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the view model of a city building's level table. Only the trade fee includes the player's boosts.</summary>
public sealed class UiBuildingModifierEntryViewModelBuilder(IUiLogicData data, UiBuildingType type, int currentLevel) : IUiModifierInfoViewModelBuilder
{
    /// <summary>
    /// The building type's name completes both prefixes, as in effectheadline_Watchtower.
    /// LevelEffect.Collect spells out the second key for the palace, so renaming that key affects
    /// both places.
    /// </summary>
    const string EFFECT_HEADLINE_PREFIX = "base.buildingmodifierlist.effectheadline_";
    const string EFFECT_HEADLINE_2_PREFIX = "base.buildingmodifierlist.effectheadline_2_";
    const string PRODUCTION_HEADLINE_PRODUCTION = "base.buildingmodifierlist.production_headline";
    const string PRODUCTION_HEADLINE_STORAGE = "base.buildingmodifierlist.storage_headline";
    const string PRODUCTION_HEADLINE_CAPACITY = "base.buildingmodifierlist.capacity_headline";

    readonly IBuildingDataProvider m_buildings = data.BuildingDataProvider;
    /// <summary>
    /// Scratch list that the provider fills for GetNews; only its first entry is read.
    /// </summary>
    readonly List<BuildingImprovement> m_improvements = [];

    public UiModifierListDialogViewModel GetViewModel()
    {
        var (effect1, effect2, production) = (GetEffect1(), GetEffect2(), GetProduction());
        // A locked building counts as level 0. Rows start at 1, so none is marked as present.
        int present = m_buildings.IsLocked(type) ? 0 : currentLevel;
        List<UiModifierInfoViewModel> entries = [];
        for (int level = 1; level <= m_buildings.GetMaxLevel(type); level++)
        {
            string power = UiTextTools.FormatValueWithDigitGrouping(m_buildings.GetAbsolutePower(type, level), asIncrement: true);
            // A missing column gives null for its text in each row and for its headline below, so
            // the two stay in step.
            entries.Add(new(UiTextTools.FormatNumberValue(level), level == present, power)
            {
                Effect1Text = effect1?.TextOf(level),
                Effect1ModifierSource = GetBoostSource(level),
                Effect2Text = effect2?.TextOf(level),
                ProductionText = production?.TextOf(level),
            });
        }
        return new(UiTextTools.GetBuildingName(type), UiTextTools.GetBuildingDescription(type), entries)
        {
            Effect1Headline = effect1?.Headline,
            Effect2Headline = effect2?.Headline,
            ProductionHeadline = production?.Headline,
        };
    }

    /// <summary>
    /// The order of the arms matters. The watchtower must come before the general bonus arm, which
    /// would give its share a plus sign, and the embassy and sanctuary show support even if they
    /// have a bonus.
    /// </summary>
    Column? GetEffect1() => type switch
    {
        Embassy or Sanctuary => new(EFFECT_HEADLINE_PREFIX + type, GetSupport),
        Watchtower => new(EFFECT_HEADLINE_PREFIX + type, GetSpyDetection),
        _ when data.StartupDataModel.GetBonusType(type) is not UiModifierTarget.Invalid and var target =>
            new(EFFECT_HEADLINE_PREFIX + type, level => LevelEffect.Bonus(m_buildings, type, target, level)),
        _ => null,
    };

    /// <summary>
    /// The watchtower's text comes from the improvements of the level before, because the provider
    /// describes the step from a level to the next: row 5 asks for level 4. Without an improvement
    /// the text is empty.
    /// </summary>
    Column? GetEffect2() => type switch
    {
        Stronghold or AllianceHall => new(EFFECT_HEADLINE_2_PREFIX + type, GetSupport),
        Watchtower => new(EFFECT_HEADLINE_2_PREFIX + type, GetNews),
        Palace => new(EFFECT_HEADLINE_2_PREFIX + type, GetUnlockedBuildings),
        _ => null,
    };

    /// <summary>
    /// The first match wins, so a building that both produces and stores shows its production only.
    /// </summary>
    Column? GetProduction() => type switch
    {
        _ when m_buildings.IsProductionBuilding(type) => new(PRODUCTION_HEADLINE_PRODUCTION, GetOutput),
        _ when m_buildings.IsStorageBuilding(type) => new(PRODUCTION_HEADLINE_STORAGE, GetStorage),
        _ when m_buildings.IsCapacityBuilding(type) => new(PRODUCTION_HEADLINE_CAPACITY, GetCapacity),
        Marketplace or Cage when data.StartupDataModel.GetSupportedType(type) != UiSupportedType.INVALID => new(PRODUCTION_HEADLINE_CAPACITY, GetSupport),
        _ => null,
    };

    UiModifierSource GetBoostSource(int level)
    {
        OptionalOut<UiModifierSource> source = new();
        // Called only for the source that it reports; the fee is discarded here, as the text
        // column works it out itself. For other types the result keeps its initial value.
        if (type == Marketplace) m_buildings.GetTradeFeePercent(level, source);
        return source.Result;
    }

    string GetSupport(int level) => UiTextTools.FormatResourceValue((long)m_buildings.GetSupportAmount(type, level, NoModification));
    /// <summary>A plain share, without the sign of a bonus.</summary>
    string GetSpyDetection(int level) =>
        UiTextTools.FormatPercent(m_buildings.GetBonus(type, level) * 100, 2, UiTextTools.UiValueForcePrefixType.NoPrefix, fixDigits: false);
    /// <summary>
    /// The produced resource is looked up for each level. Added then cuts off fractions and puts a
    /// plus sign in front, except for four building types: 250.7 is formatted from 250.
    /// </summary>
    string GetOutput(int level) => Added(m_buildings.GetProductionPerHour(type, level, m_buildings.GetProducedResource(type, level, 0), NoModification));
    string GetStorage(int level) =>
        Added(m_buildings.GetStorageCapacity(type, level, m_buildings.GetFirstStorageCapacityResourceType(type, level), NoModification));
    string GetCapacity(int level) => Added(m_buildings.GetCapacity(type, level, NoModification));

    /// <summary>Amounts that are added to a total of the city have a plus sign.</summary>
    string Added(double amount) => (type is Obelisk or Stronghold or Embassy or AllianceHall ? "" : "+") + UiTextTools.FormatResourceValue((long)amount);

    /// <summary>The ability that this level adds.</summary>
    string GetNews(int level) =>
        m_buildings.GetBuildingLevelImprovementTypes(type, level - 1, m_improvements) ? UiTextTools.GetBuildingImprovementType(m_improvements[0].type) : "";

    /// <summary>
    /// Row 1 is empty, because PalaceUnlocks.At compares with the level before and gives nothing
    /// below level 2.
    /// </summary>
    string GetUnlockedBuildings(int palaceLevel) =>
        string.Join(", ", PalaceUnlocks.At(m_buildings, palaceLevel).Select(more => UiTextTools.GetBuildingName(more.Type)));

    /// <summary>
    /// Keeps a headline's key together with the function that turns a level into text, so the two
    /// cannot be mixed up between columns. The headline is localized on each read.
    /// </summary>
    sealed record Column(string HeadlineKey, Func<int, string> TextOf)
    {
        public string Headline => UiTextTools.Localize(HeadlineKey);
    }
}
