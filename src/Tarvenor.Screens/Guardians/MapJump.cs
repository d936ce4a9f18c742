using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// Runs tasks on the world map. Switches to the map first if necessary.
public sealed class MapJump
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }

    public void Run(WmAutomatedTaskBase task)
    {
        AutomatedTaskManagerModel.Task = task;
        if (ApplicationModel.OnMap) RunAutomatedTasksSignal.Dispatch();
        else SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
    }
}
