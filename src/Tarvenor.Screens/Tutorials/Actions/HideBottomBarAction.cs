/*
 * Sets a flag on the bottom bar and clears it when the finish signal arrives. The bar is looked up
 * anew both times, and nothing happens if there is none.
 */
using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Hides the bottom bar until the step ends.</summary>
public sealed class HideBottomBarAction : ITutorialAction
{
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        TutorialFinishAllActionsSignal.AddOnce(OnStepFinished);
        TutorialView.Ingame?.BottomBar?.DisabledByTutorial = true;
    }

    void OnStepFinished() => TutorialView.Ingame?.BottomBar?.DisabledByTutorial = false;
}
