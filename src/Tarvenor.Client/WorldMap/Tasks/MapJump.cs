/*
 * Clears dialogs and the selection off the map, then hands a chain of tasks to the task manager
 * through its model. On the map the run signal starts the chain at once; elsewhere only the scene
 * switch is dispatched, and the chain waits in the model.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Runs tasks on the world map. Closes what covers the map, and switches to it first if necessary.</summary>
public sealed class MapJump
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public WmUnselectEntitySignal UnselectEntitySignal { get; set; }

    public void Run(WmAutomatedTaskBase task)
    {
        if (ApplicationModel.OnStrategicMap) EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: true));
        UiView.DialogManager?.CloseAll(immediate: false);
        UnselectEntitySignal.Dispatch();
        // Stored before either signal goes out, because the run handler builds a jump to the
        // player's city when it finds no task.
        AutomatedTaskManagerModel.Task = task;
        if (ApplicationModel.OnMap) RunAutomatedTasksSignal.Dispatch();
        else SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
    }
}
