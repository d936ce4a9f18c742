/*
 * Waits in a coroutine until a control exists, then listens for its click and dispatches the
 * completion signal. Finish undoes both stages, whichever was reached: it stops the wait and
 * removes the click handler. It runs before each new wait, on the finish signal and on the click
 * itself, so that no more than one handler is attached.
 */
using System.Collections;
using Tarvenor.Services;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step once the player has clicked the control that parameter 0 names.</summary>
public sealed class RequireButtonClickAction : ITutorialAction
{
    Button? m_requiredButton;
    Routine? m_getButtonCo;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        if (view.AlreadyCompleted(action.Text(0)))
        {
            TutorialStepCompletedSignal.Dispatch();
            return;
        }
        Finish();
        TutorialFinishAllActionsSignal.AddOnce(Finish);
        m_getButtonCo = RoutineRunner.StartCoroutine(DoRequireButtonClick(view, action.@params));
    }

    /// <summary>A submit button ignores clicks while another answer is pending, so such a click must not complete the step.</summary>
    IEnumerator DoRequireButtonClick(TutorialView view, List<string> parameters)
    {
        Button? button;
        while ((button = view.GetButton(parameters)?.GetInChildren<Button>()) == null) yield return null;
        bool isSubmitButton = button.Get<UiButton>() is { m_isSubmitButton: true };
        while (isSubmitButton && TutorialView.UiManager.WaitingForServiceResponse) yield return null;
        // Kept so that Finish can detach the handler. Until this point the field is null, and
        // Finish only has the coroutine to stop.
        m_requiredButton = button;
        button.Clicked += OnRequiredButtonClicked;
    }

    void OnRequiredButtonClicked()
    {
        // Detaches before dispatching, so that another click on the same button cannot complete
        // the step that follows.
        Finish();
        TutorialStepCompletedSignal.Dispatch();
    }

    void Finish()
    {
        RoutineRunner.StopCoroutine(m_getButtonCo);
        if (m_requiredButton != null) m_requiredButton.Clicked -= OnRequiredButtonClicked;
        m_requiredButton = null;
    }
}
