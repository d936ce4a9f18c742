using Tarvenor.Tutorial;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step at the end of the next click or touch, at any position, or when a key has pressed the speaker's button.</summary>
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
        view.m_tutorialDialogButton.SetActive(true);        // it takes no clicks itself, but shows that one leads on
    }

    void OnClickedAnywhere()
    {
        if (Time.Now >= m_since + TutorialClickCatcher.SECONDS_UNTIL_READY) TutorialStepCompletedSignal.Dispatch();
    }

    void RemoveListener() => m_tutorialView?.m_touchNotifier.OnClick -= OnClickedAnywhere;
}
