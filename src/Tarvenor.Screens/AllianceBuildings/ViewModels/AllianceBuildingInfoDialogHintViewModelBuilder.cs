using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>The hint on the card of a building.</summary>
public sealed class AllianceBuildingInfoDialogHintViewModelBuilder : AbstractAllianceBuildingViewModelProvider<string>
{
    public override string GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState) =>
        UiTextTools.AddHintPrefix(UiTextTools.Localize("base.alliance_buildings.hint_info_dialog_default"));
}
