/*
 * Looks a building's state up in the cache first and asks the factory only on a miss, then stores
 * the answer for buildings on the map. The factory is made on first use. Stored states are
 * returned until the cache is reset.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Answers in which state a building is shown.</summary>
public sealed class AllianceBuildingUiStateProvider
{
    AllianceBuildingUiStateFactory? m_allianceBuildingUiStateFactory;

    [Inject] public AllianceBuildingsUiStateCache ViewCache { get; set; }
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    [Inject] public Binder InjectionBinder { get; set; }

    public void Init()
    {
        m_allianceBuildingUiStateFactory = new();
        InjectionBinder.Inject(m_allianceBuildingUiStateFactory);
    }

    public AllianceBuildingUiState GetBuildingState(AllianceBuildingInfo info) =>
        AllianceBuildingsDataProvider.GetBuildingFullData(info) is { } building ? GetBuildingState(building) : AllianceBuildingUiState.Unknown;

    public AllianceBuildingUiState GetBuildingState(AllianceBuildingFullData building)
    {
        var state = ViewCache.GetBuildingState(building);
        // Unknown means a miss here, so a building whose computed state is Unknown is worked out
        // again on every call.
        if (state != AllianceBuildingUiState.Unknown) return state;
        if (m_allianceBuildingUiStateFactory == null) Init();
        state = m_allianceBuildingUiStateFactory!.GetState(building);
        // Types without an instance are left out, since the cache is keyed by building id and
        // returns Unknown for them anyway.
        if (building.HasBuildingInstance) ViewCache.SetBuildingState(building.BuildingId, state);
        return state;
    }

    /// <summary>True as soon as the research has begun.</summary>
    public bool IsResearched(AllianceBuildingFullData building) =>
        GetBuildingState(building) is not (AllianceBuildingUiState.LockedByResearch or AllianceBuildingUiState.NotResearched);
}
