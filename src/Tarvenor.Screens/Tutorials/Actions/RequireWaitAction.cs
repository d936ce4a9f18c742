/*
 * Blocks input and lets a coroutine wait before it dispatches the completion signal. The finish
 * signal stops the coroutine, so a step that ends early is not followed by a late completion.
 */
using System.Collections;
using Tarvenor.Services;
using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step after a delay. Parameter 0 is its length in seconds. All input is blocked until then.</summary>
public sealed class RequireWaitAction : ITutorialAction
{
    Routine? m_waiting;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public TutorialStepCompletedSignal StepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal FinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        // Read first, so that an invalid number throws before input is blocked or anything is
        // registered.
        float seconds = action.Fraction(0);
        view.BlockAllInput(showClickCatcherWithColor: false);
        // Ends the wait of an earlier call, so that only one timer can complete the step.
        Stop();
        FinishAllActionsSignal.AddOnce(Stop);
        m_waiting = RoutineRunner.StartCoroutine(CompleteStep(seconds));
    }

    IEnumerator CompleteStep(float seconds)
    {
        yield return new WaitSeconds(seconds);
        StepCompletedSignal.Dispatch();
    }

    void Stop() => RoutineRunner.StopCoroutine(m_waiting);
}
