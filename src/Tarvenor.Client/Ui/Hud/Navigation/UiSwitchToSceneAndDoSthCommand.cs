using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// Does something that needs a certain scene: at once if it is there, else soon after the next scene has come.
/// Of a scene that is not part of the game yet, the player reads that it comes later.
public abstract class UiSwitchToSceneAndDoSthCommand(string targetScene) : Command
{
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.CurrentSceneName == targetScene) OnSwitchedToScene();
        else if (Scenes.Names.Contains(targetScene)) SwitchScene();
        else UiView.MessageBox?.ShowInfo($"base.title.{targetScene}", "base.ui.not_open_yet_description");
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
