/*
 * Clears the view, stores the task in the shared task manager model and then either starts it or
 * switches to the world map scene.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Runs tasks on the world map. Closes what covers the map, and switches to it first if necessary.</summary>
public sealed class MapJump
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }

    public void Run(WmAutomatedTaskBase task)
    {
        if (ApplicationModel.OnStrategicMap) EnableStrategicMapSignal.Dispatch(new(m_enable: false, m_instant: true));
        // Without a dialog manager this step is skipped and the task still goes ahead.
        UiView.DialogManager?.CloseAll(immediate: false);
        // Must come before either signal, because neither carries the task. After a scene switch
        // it can only be taken from the model.
        AutomatedTaskManagerModel.Task = task;
        if (ApplicationModel.OnMap) RunAutomatedTasksSignal.Dispatch();
        else SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
    }
}
