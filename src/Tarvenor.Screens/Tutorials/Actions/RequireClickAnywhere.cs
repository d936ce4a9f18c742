using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step at the end of the next click or touch, at any position, or of Enter.</summary>
public sealed class RequireClickAnywhere : ITutorialAction
{
    TutorialView? m_tutorialView;
    double m_since;

    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        RemoveListener();
        (m_tutorialView, m_since) = (view, Time.Now);
        TutorialFinishAllActionsSignal.AddOnce(RemoveListener);
        view.m_touchNotifier.OnClick += OnClickedAnywhere;
        view.m_touchNotifier.SceneObject.SetActive(true);
        view.m_tutorialDialogButton.SetActive(true);
        view.m_tutorialDialogButton.Get<Button>()!.Clicked += OnClickedAnywhere;
    }

    void OnClickedAnywhere()
    {
        if (Time.Now < m_since + TutorialClickCatcher.SECONDS_UNTIL_READY) return;
        m_since = Time.Now;             // a click on the speaker's button is told twice
        TutorialStepCompletedSignal.Dispatch();
    }

    void RemoveListener()
    {
        if (m_tutorialView.OrNone() is not { } view) return;
        view.m_touchNotifier.OnClick -= OnClickedAnywhere;
        view.m_tutorialDialogButton.Get<Button>()!.Clicked -= OnClickedAnywhere;
    }
}
