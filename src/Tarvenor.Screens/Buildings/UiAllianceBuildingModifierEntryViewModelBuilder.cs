/*
 * Makes one table row per level of an alliance building, with its power, construction points and
 * capacity, and adds the name, description and headlines. Everything is read when GetViewModel is
 * called, so each call gives a fresh table.
 */
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the view model of an alliance building's level table.</summary>
public sealed class UiAllianceBuildingModifierEntryViewModelBuilder(IAllianceBuildingsDataProvider buildings, AllianceBuildingTypeIdData building)
    : IUiModifierInfoViewModelBuilder
{
    const string EFFECT_HEADLINE_CONSTRUCTION_POINTS = "base.alliance_buildings_modifierlist.construction_points";
    const string PRODUCTION_HEADLINE_TROOPS_CAPACITY = "base.alliance_buildings_modifierlist.troops_capacity_headline";
    const string PRODUCTION_HEADLINE_CAPACITY = "base.alliance_buildings_modifierlist.resources_capacity_headline";

    public UiModifierListDialogViewModel GetViewModel()
    {
        var type = building.Type;
        // Decides both the capacity value of the rows and the headline above them; the two choices
        // have to agree.
        bool isCitadel = type == AllianceBuildingType.Citadel;
        // Without a standing instance the level is 0. Rows start at 1, so none is marked as
        // present then.
        int present = buildings.GetBuildingFullData(type, building.Id) is { HasBuildingInstance: true } standing ? standing.LevelData.Level : 0;
        List<UiModifierInfoViewModel> entries = [];
        for (int level = 1; level <= buildings.GetBuildingLevelCount(type); level++)
        {
            // A level without data is left out, so the table can have fewer rows than the level
            // count.
            if (buildings.GetBuildingLevelData(type, level) is not { } data) continue;
            entries.Add(new(UiTextTools.FormatNumberValue(level), level == present,
                UiTextTools.FormatValueWithDigitGrouping(data.AlliancePower, asIncrement: true))
            {
                Effect1Text = UiTextTools.FormatResourceValue(data.ConstructionPoints),
                ProductionText = UiTextTools.FormatResourceValue(isCitadel ? data.MaxTroopsCapacity : data.ResourcesTotal),
            });
        }
        // The enum member's name completes the text key, so renaming Citadel would also need a new
        // key ending in Citadel.
        return new(UiTextTools.GetAllianceBuildingName(type), UiTextTools.Localize($"enums.AllianceBuildingDescription.{type}"), entries)
        {
            Effect1Headline = UiTextTools.Localize(EFFECT_HEADLINE_CONSTRUCTION_POINTS),
            ProductionHeadline = UiTextTools.Localize(isCitadel ? PRODUCTION_HEADLINE_TROOPS_CAPACITY : PRODUCTION_HEADLINE_CAPACITY),
        };
    }
}
