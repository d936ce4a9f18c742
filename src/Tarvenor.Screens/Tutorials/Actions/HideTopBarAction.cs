/*
 * Sets a flag on the top bar and clears it on the finish signal. No reference is kept, so a bar
 * that is missing at either moment is passed over.
 */
using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Hides the top bar until the step ends.</summary>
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
