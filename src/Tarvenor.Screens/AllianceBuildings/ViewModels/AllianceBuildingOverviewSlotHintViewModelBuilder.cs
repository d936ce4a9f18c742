using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The short hint on a building of the overview.</summary>
public sealed class AllianceBuildingOverviewSlotHintViewModelBuilder : AbstractAllianceBuildingViewModelProvider<UiAllianceBuildingOverviewSlotHint>
{
    public override UiAllianceBuildingOverviewSlotHint GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) => new(uiState switch
    {
        ResearchingInProgress => Hint("base.alliance_buildings.hint_small_research_in_progress"),
        WaitingForPlacement => Hint("base.alliance_buildings.hint_small_place_building"),
        _ => "",
    });

    static string Hint(string key) => UiTextTools.AddHintPrefix(UiTextTools.Localize(key));
}
