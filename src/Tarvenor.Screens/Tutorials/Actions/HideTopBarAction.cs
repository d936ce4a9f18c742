using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Hides the top bar until the step ends.
public sealed class HideTopBarAction : ITutorialAction
{
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        TutorialFinishAllActionsSignal.AddOnce(OnStepFinished);
        TutorialView.TopBar?.DisabledByTutorial = true;
    }

    void OnStepFinished() => TutorialView.TopBar?.DisabledByTutorial = false;
}
