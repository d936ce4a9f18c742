using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;

namespace Tarvenor.Ui.Hud.Navigation;

/// Base class for actions that need a certain scene. If another one is shown, it requests the switch and runs the action two frames after the next
/// scene switch.
public abstract class UiSwitchToSceneAndDoSthCommand(string targetScene) : Command
{
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.CurrentSceneName == targetScene) OnSwitchedToScene();
        else SwitchScene();
    }

    protected abstract void OnSwitchedToScene();

    void SwitchScene()
    {
        Retain();
        SceneSwitchedSignal.AddOnce(WaitAndPerformAction);
        SwitchSceneSignal.Dispatch(targetScene);
    }

    void WaitAndPerformAction() => TvCoroutineProvider.Instance!.StartCoroutine(PerformAction());

    /// Waits until the objects of the new scene have had their first frame.
    IEnumerator PerformAction()
    {
        yield return null;
        yield return null;
        if (ApplicationModel.CurrentSceneName == targetScene) OnSwitchedToScene();      // the switch may have failed
        Release();
    }
}
