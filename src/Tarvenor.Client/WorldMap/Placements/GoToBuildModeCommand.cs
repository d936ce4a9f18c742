using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Takes the player to the place where he starts to place an alliance building, from the city or over the map.</summary>
public sealed class GoToBuildModeCommand : Command
{
    [Inject] public AllianceBuildingType BuildingType { get; set; }
    [Inject] public AllianceBuildingData BuildingData { get; set; }
    [Inject] public AllianceBuildingLevelData AllianceBuildingLevelData { get; set; }
    [Inject] public IntVector2 Coords { get; set; }

    [Inject] public WmAutomatedTaskManagerModel WmAutomatedTaskManagerModel { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public SwitchSceneSignal SceneSwitchedSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.OnStrategicMap) EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: true));
        var tasks = WmAutomatedTaskManagerModel;
        if (ApplicationModel.InsideCity)
        {
            tasks.Task = tasks.CreateJumpToBuildModeInstantSequence(BuildingType, BuildingData, AllianceBuildingLevelData, Coords);
            SceneSwitchedSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
        }
        else
        {
            tasks.Task = tasks.CreateJumpToBuildModeAnimatedSequence(BuildingType, BuildingData, AllianceBuildingLevelData, Coords);
            RunAutomatedTasksSignal.Dispatch();
        }
        UiView.DialogManager?.CloseAll(immediate: false);
    }
}
