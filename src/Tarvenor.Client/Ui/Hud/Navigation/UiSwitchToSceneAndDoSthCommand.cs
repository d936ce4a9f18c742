using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;

namespace Tarvenor.Ui.Hud.Navigation;

/// Does something that needs a certain scene: at once if it is there, else soon after the next scene has come.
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

    /// The objects of the new scene have had their first frame by then.
    IEnumerator PerformAction()
    {
        yield return null;
        yield return null;
        OnSwitchedToScene();
        Release();
    }
}
