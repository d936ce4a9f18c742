using Tarvenor.Services.Logging;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Banners;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>The tutorial's layer above the other screens: the speaker, the arrow, and the areas that block clicks.
/// It performs the actions of each step, and ends what they left running when the step is completed.</summary>
public sealed partial class TutorialView : UiView
{
    [Inject] public TutorialViewIsReadySignal TutorialViewIsReadySignal { get; set; }
    [Inject] public TutorialStepFinishedSignal TutorialStepFinishedSignal { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }
    [Inject] public TutorialActionSignal TutorialActionSignal { get; set; }
    [Inject] public TutorialShowLocksAndChestSignal ShowLocksAndChestSignal { get; set; }
    [Inject] public FinishFreeFinishableTasksSignal FinishFreeFinishableTasksSignal { get; set; }
    [Inject] public TutorialActionsMapping TutorialActionsMapping { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }

    /// <summary>The whole layer.</summary>
    [Authored] public CanvasGroup m_group;
    [Authored] public TouchNotifier m_touchNotifier;
    [Authored] public TutorialClickCatcher m_clickCatcher;
    [Authored] public TutorialCharacterDialog m_tutorialDialog;
    /// <summary>Shown while a click continues the tutorial.</summary>
    [Authored] public SceneObject m_tutorialDialogButton;
    [Authored] public Text m_tutorialDialogText;
    [Authored] public RectTransform m_tutorialTextBox;
    [Authored] public Text m_tutorialText;
    [Authored] public TutorialIndicatorArrow m_tutorialIndicator;
    [Authored] public UiScrollToListObject m_scrollToObject;
    [Authored] public UiScenePicker m_scenePicker;
    /// <summary>Null outside the city.</summary>
    [Authored] public UiOverlay3DView? m_overlay3D;
    [Authored] public UiNotificationManager? m_news;

    /// <summary>Cannot be scrolled by the player until the step ends.</summary>
    ScrollView? m_currentScrollRect;

    public override void PostConstruct()
    {
        base.PostConstruct();
        TutorialActionSignal.AddListener(PerformTutorialAction);
        TutorialStepCompletedSignal.AddListener(OnStepCompleted);
        ShowLocksAndChestSignal.AddListener(HideInterferingUi);
        m_clickCatcher.LetsThrough = IsOtherWay;
        m_clickCatcher.Missed += OnMissed;
    }

    public void BlockAllInput(bool showClickCatcherWithColor)
    {
        m_clickCatcher.UseColor(showClickCatcherWithColor);
        m_clickCatcher.SceneObject.SetActive(true);
    }

    public void BlockAllInputExcept(SceneObject exception, bool isUi, bool showClickCatcherWithColor)
    {
        m_clickCatcher.UseColor(showClickCatcherWithColor);
        AllowClickOnlyFor(exception, isUi);
    }

    public void AllowClickOnlyFor(SceneObject target, bool isUi)
    {
        m_clickCatcher.SetTarget(target, isUi);
        m_clickCatcher.SceneObject.SetActive(true);
    }

    /// <param name="angle">See `TutorialIndicatorArrow.Indicate`.</param>
    public void Highlight(SceneObject target, bool isUi, int angle)
    {
        m_tutorialIndicator.Indicate(target.Transform, isUi ? null : UiManager.GetSceneCamera(), angle);
        DarkenBehindSpeaker();
    }

    public void ShowDialog(string text, bool updateOnlyText)
    {
        m_tutorialDialogText.Value = text;
        DarkenBehindSpeaker();
        if (updateOnlyText) m_tutorialDialog.FadeInText();
        else m_tutorialDialog.FadeIn();
    }

    public void OpenScreen(DialogType type, IDialogContext? context = null) => type.OpenDialog(context, closeOthers: true);

    /// <summary>Scrolls a list to the entry and keeps it there until the step ends.</summary>
    /// <returns>The entry.</returns>
    public SceneObject? ScrollTo(SceneObject? entry)
    {
        if (entry?.GetInParents<ScrollView>() is not { } scrollView) return entry;
        m_scrollToObject.m_scrollRect = m_currentScrollRect = scrollView;
        m_scrollToObject.ScrollTo(entry.Rect!);
        scrollView.Enabled = false;
        return entry;
    }

    /// <summary>Ends everything that the running step has started, without finishing the step.</summary>
    public void EndActions()
    {
        FollowOtherWay(null);
        m_currentScrollRect.OrNone()?.Enabled = true;
        m_currentScrollRect = null;
        TutorialFinishAllActionsSignal.Dispatch();
        TutorialFinishAllActionsSignal.RemoveAllListeners();
        m_tutorialTextBox.SceneObject.SetActive(false);
        m_tutorialDialog.Disable();
        m_tutorialDialogButton.SetActive(false);
        m_tutorialIndicator.Disable();
        m_touchNotifier.SceneObject.SetActive(false);
        m_clickCatcher.Disable();
    }

    protected override void PreDestruct()
    {
        TutorialActionSignal.RemoveListener(PerformTutorialAction);
        TutorialStepCompletedSignal.RemoveListener(OnStepCompleted);
        ShowLocksAndChestSignal.RemoveListener(HideInterferingUi);
        base.PreDestruct();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TutorialViewIsReadySignal.Dispatch();
    }

    /// <summary>In a step that leaves the player free, he can open a window in front of what the speaker talks about.</summary>
    protected override void OnLateFrame()
    {
        bool isShown = m_tutorialDialog.m_tutorialDialog.ActiveSelf || m_tutorialIndicator.SceneObject.ActiveSelf;
        bool isFree = !m_clickCatcher.IsActiveAndEnabled && !m_touchNotifier.IsActiveAndEnabled;
        bool isBehindWindow = isShown && isFree && (OverlayStack is { IsEmpty: false } || DialogManager?.GetCurrentDialog()?.Dialog?.InnerWindow != null);
        (m_group.Alpha, m_group.BlocksPointer) = (isBehindWindow ? 0 : 1, !isBehindWindow);
    }

    /// <summary>Skips actions that are unknown or lack parameters.
    /// If the player would have had to do something, completes the step, because nothing else would end it.</summary>
    void PerformTutorialAction(Resp.TutorialAction action)
    {
        try
        {
            TutorialActionsMapping.GetAction(Enum.Parse<TutorialActionEnum>(action.action, ignoreCase: true))?.PerformAction(this, action);
        }
        catch (Exception e) when (e is ArgumentException or FormatException or OverflowException)
        {
            Logger.Exception(this, $"Tutorial action {action.action}", e);
            if (TutorialModel.GetCurrentStep()?.userAction == action) TutorialStepCompletedSignal.Dispatch();
        }
    }

    void OnStepCompleted()
    {
        EndActions();
        TutorialStepFinishedSignal.Dispatch();
    }

    /// <summary>Not while the arrow is shown, because its target would be darkened, too.</summary>
    void DarkenBehindSpeaker() => m_tutorialDialog.m_background.SceneObject.SetActive(!m_tutorialIndicator.SceneObject.ActiveSelf);

    /// <summary>Hides lock symbols, which would distract from a step. News overlays wait for the end of a step by themselves.</summary>
    void HideInterferingUi(bool show) => m_overlay3D?.ShowLocks(show);
}
