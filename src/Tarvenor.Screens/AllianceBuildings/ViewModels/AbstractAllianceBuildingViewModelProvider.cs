using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

/// <summary>Makes what a widget shows of a building. Every call returns a new view model.</summary>
public abstract class AbstractAllianceBuildingViewModelProvider<T>
{
    [Inject] public IUiLogicData Data { get; set; }

    /// <param name="uiState">The state in which the building is shown now.</param>
    public abstract T GetViewModel(AllianceBuildingFullData building, AllianceBuildingUiState uiState);
}
