using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Remembers the states in which buildings on the map are shown, until something changes that they depend on.</summary>
public sealed class AllianceBuildingsUiStateCache
{
    readonly Dictionary<long, AllianceBuildingUiState> m_placedBuildingUiStatesStates = [];

    [Inject] public AllianceBuildingUiStateChangedSignal AllianceBuildingUiStateChangedSignal { get; set; }

    public void SetBuildingState(long buildingId, AllianceBuildingUiState state) => m_placedBuildingUiStatesStates[buildingId] = state;

    /// <summary>`Unknown` if nothing is stored, and for a type that is not placed.</summary>
    public AllianceBuildingUiState GetBuildingState(AllianceBuildingFullData building) =>
        building.HasBuildingInstance ? m_placedBuildingUiStatesStates.GetValueOrDefault(building.BuildingId, AllianceBuildingUiState.Unknown)
            : AllianceBuildingUiState.Unknown;

    public void ResetCachedStates()
    {
        m_placedBuildingUiStatesStates.Clear();
        AllianceBuildingUiStateChangedSignal.Dispatch();
    }
}
