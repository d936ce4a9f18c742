/*
 * Switches the action bar off again in each frame from a coroutine, and switches it back on when
 * the finish signal arrives. Both halves work on the object that PerformAction has stored, so the
 * bar that was hidden is the one that is shown again.
 */
using System.Collections;
using Tarvenor.Services;
using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Hides the buttons of the bottom bar until the step ends, although other screens show them again.</summary>
public sealed class DisableActionBarAction : ITutorialAction
{
    SceneObject? m_actionBar;
    Routine? m_disabling;

    [Inject] public TutorialFinishAllActionsSignal FinishAllActions { get; set; }
    [Inject] public ICoroutineService RoutineRunner { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        // Ends a run left over from an earlier call, whose coroutine could no longer be stopped
        // once m_disabling is overwritten.
        EnableBottomBar();
        FinishAllActions.AddOnce(EnableBottomBar);
        m_actionBar = TutorialView.ActionBar?.SceneObject;
        m_disabling = RoutineRunner.StartCoroutine(KeepDisablingActionBar());
    }

    IEnumerator KeepDisablingActionBar()
    {
        while (m_actionBar.Exists())
        {
            m_actionBar!.SetActive(false);
            yield return null;
        }
    }

    void EnableBottomBar()
    {
        // The coroutine has to stop as well, or it would hide the bar again.
        RoutineRunner.StopCoroutine(m_disabling);
        m_actionBar.OrNone()?.SetActive(true);
    }
}
