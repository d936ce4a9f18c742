using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Selection;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Lets the player choose the place of an alliance building. The search for one begins at a tile.</summary>
public sealed class WmAutomatedEnterBuildModeTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedEnterBuildModeTask)
{
    const int FIRST_LEVEL = 1;

    AllianceBuildingType m_type;
    AllianceBuildingData m_buildingData = new();
    AllianceBuildingLevelData m_buildingLevelData = new();
    IntVector2 m_coordinate;

    [Inject] public WmBuildModeModel WmBuildModeModel { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public WmInteractionModeChange WmInteractionModeChange { get; set; }

    public void Initialize(AllianceBuildingType type, AllianceBuildingData buildingData, AllianceBuildingLevelData buildingLevelData, IntVector2 coordinate)
    {
        m_type = type;
        m_buildingData = buildingData;
        m_buildingLevelData = buildingLevelData;
        m_coordinate = coordinate;
    }

    public override void PerformTask()
    {
        if (!ViewModel.ViewIsFullyLoaded) return;       // on ground that is not loaded, every place seems free
        WmBuildModeModel.SetEntityForBuild(m_type, FIRST_LEVEL, m_coordinate, m_buildingData, m_buildingLevelData);
        WmInteractionModeChange.Dispatch(WmInteractionMode.Build);
        Succeed();
    }
}
