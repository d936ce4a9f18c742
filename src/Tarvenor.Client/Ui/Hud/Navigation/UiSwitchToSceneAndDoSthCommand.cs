using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Base class for actions that need a certain scene. If another one is shown, it requests the switch and runs the action two frames after the next
/// scene switch.</summary>
public abstract class UiSwitchToSceneAndDoSthCommand(string targetScene) : Command
{
    /// <summary>The objects of the new scene have had their first frame then.</summary>
    public const int FRAMES_BEFORE_ACTION = 2;

    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.CurrentSceneName == targetScene) OnSwitchedToScene();
        else SwitchScene();
    }

    protected abstract void OnSwitchedToScene();

    void SwitchScene()
    {
        Retain();
        // The switch clears these selections, but they say what the player is led to.
        var (building, power, arrow) = (SelectionModel.WantedBuildingType, SelectionModel.SelectedDivinePowerId, SelectionModel.HelperArrowDivinePowerId);
        SceneSwitchedSignal.AddOnce(() => TvCoroutineProvider.Instance!.StartCoroutine(PerformAction(() =>
            (SelectionModel.WantedBuildingType, SelectionModel.SelectedDivinePowerId, SelectionModel.HelperArrowDivinePowerId) = (building, power, arrow))));
        SwitchSceneSignal.Dispatch(targetScene);
    }

    IEnumerator PerformAction(Action restoreSelection)
    {
        for (int frame = 0; frame < FRAMES_BEFORE_ACTION; frame++) yield return null;
        if (ApplicationModel.CurrentSceneName == targetScene)           // the switch may have failed
        {
            restoreSelection();
            OnSwitchedToScene();
        }
        Release();
    }
}
