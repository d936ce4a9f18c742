/*
 * Builds the table behind the list of levels: one row for each level from 1 to the highest, with
 * columns that depend on what the type does. GetViewModel collects the columns once and then calls
 * their TextOf for each level, so the texts of a row stand in the order of the columns. Headlines
 * and rows must be shown with that same list of columns.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// Puts together what the levels of a building of the city bring, without the player's boosts.
sealed class UiBuildingModifierEntryViewModelBuilder(IUiLogicData data, UiBuildingType type, int currentLevel)
{
    /// <summary>
    /// Headline adds an underscore and the type, so a palace column reads the key
    /// "base.buildingmodifierlist.effectheadline_2_Palace".
    /// </summary>
    const string EFFECT_HEADLINE_PREFIX = "base.buildingmodifierlist.effectheadline", EFFECT_HEADLINE_2_PREFIX = "base.buildingmodifierlist.effectheadline_2";

    /// <summary>
    /// A buffer that GetNews has filled and reads at once. It is shared by all builders, so its
    /// content must not be kept beyond that call or used from several threads.
    /// </summary>
    static readonly List<BuildingImprovement> s_improvements = [];

    readonly IBuildingDataProvider m_buildings = data.BuildingDataProvider;

    public UiModifierListDialogViewModel GetViewModel()
    {
        // Rows start at 1, so 0 marks none of them as the present level.
        int present = m_buildings.IsLocked(type) ? 0 : currentLevel;
        List<LevelColumn> columns = [.. GetColumns()];
        // Range throws on a negative count; with 0 the list is just empty.
        int levels = Math.Max(0, m_buildings.GetMaxLevel(type));      // -1 for a type that the server does not define
        var entries = Enumerable.Range(1, levels).Select(level => new UiModifierInfoViewModel(
            UiTextTools.FormatNumberValue(level), level == present, [.. columns.Select(column => column.TextOf(level))],
            UiTextTools.FormatValueWithDigitGrouping(m_buildings.GetAbsolutePower(type, level), asIncrement: true)));
        // Turns a level into a row index: level 5 selects row 4, and levels 1 and 0 both select
        // row 0.
        return new(UiTextTools.GetBuildingName(type), UiTextTools.GetBuildingDescription(type), columns, [.. entries], Math.Max(0, present - 1));
    }

    /// Only columns that have something to tell.
    IEnumerable<LevelColumn> GetColumns()
    {
        if (data.StartupDataModel.GetBonusType(type) is not UiModifierTarget.Invalid and var target) yield return new(Headline(EFFECT_HEADLINE_PREFIX), level => GetBonus(target, level));
        if (data.StartupDataModel.GetSupportedType(type) != UiSupportedType.INVALID)
            yield return new(Headline(type == UiBuildingType.Embassy ? EFFECT_HEADLINE_PREFIX : EFFECT_HEADLINE_2_PREFIX), level => Amount(m_buildings.GetSupportAmount(type, level, ModificationMode.NoModification)));
        // The two wide columns belong to different types, so a table has at most one. LevelCells
        // relies on this, as it has a single text for words.
        if (type == UiBuildingType.Watchtower) yield return new(Headline(EFFECT_HEADLINE_2_PREFIX), GetNews, IsWide: true);
        if (type == UiBuildingType.Palace) yield return new(Headline(EFFECT_HEADLINE_2_PREFIX), GetUnlockedBuildings, IsWide: true);
        if (m_buildings.IsProductionBuilding(type))
        {
            // The resource is looked up once, at level 1, and used for the whole column.
            var produced = m_buildings.GetProducedResource(type, 1, 0);
            yield return new(UiTextTools.Localize("base.buildingmodifierlist.production_headline"), level => Amount((long)m_buildings.GetProductionPerHour(type, level, produced, ModificationMode.NoModification)));
        }
        if (m_buildings.IsStorageBuilding(type))
        {
            var stored = m_buildings.GetFirstStorageCapacityResourceType(type, 1);
            yield return new(UiTextTools.Localize("base.buildingmodifierlist.storage_headline"), level => Amount(m_buildings.GetStorageCapacity(type, level, stored, ModificationMode.NoModification)));
        }
        if (m_buildings.IsCapacityBuilding(type))
            yield return new(UiTextTools.Localize("base.buildingmodifierlist.capacity_headline"), level => Amount(m_buildings.GetCapacity(type, level, ModificationMode.NoModification)));
    }

    /// <summary>
    /// Shares become percent: 0.05 is shown as 5. The trade fee has no sign in front, while other
    /// bonuses get a plus.
    /// </summary>
    string GetBonus(UiModifierTarget target, int level) => target == UiModifierTarget.TradeFee
        ? UiTextTools.FormatPercent(m_buildings.GetTradeFeePercent(level) * 100, 2, UiTextTools.UiValueForcePrefixType.NoPrefix, fixDigits: false)
        : UiTextTools.FormatPercent(m_buildings.GetBonus(type, level) * 100, 2, UiTextTools.UiValueForcePrefixType.Positive, fixDigits: false);

    /// What this level can and the one before could not.
    string GetNews(int level)
    {
        m_buildings.GetBuildingLevelImprovementTypes(type, level - 1, s_improvements);
        // Only the first entry counts, and only if its value at the level before is 0. An empty
        // list or another value gives an empty cell.
        return s_improvements is [{ value: 0 } news, ..] ? UiTextTools.GetBuildingImprovementType(news.type) : "";
    }

    string GetUnlockedBuildings(int palaceLevel) => string.Join(", ", PalaceUnlocks.At(m_buildings, palaceLevel).Select(more => UiTextTools.GetBuildingName(more.Type)));

    string Headline(string prefix) => UiTextTools.Localize($"{prefix}_{type}");
    static string Amount(long value) => UiTextTools.FormatResourceValue(value);
}
