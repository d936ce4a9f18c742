using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Services;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Logging;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Tutorials.Searches;

/// <summary>Searches for an element in each frame until it exists, because its dialog may still be loading or the camera may be moving.
/// Parameter 0 names the element. If parameter 4 is true, the rest of the block is skipped when the element does not appear.</summary>
public abstract class SearchingAction : ITutorialAction
{
    public const float SECONDS_UNTIL_FAIL = 5;
    const string ALWAYS_CAN_TIMEOUT = "monster_attack_btn";

    Routine? m_failGracefully, m_highlight;
    /// <summary>The time at which the current count began; -1 before the first one.</summary>
    double m_startTime = -1;
    bool m_canTimeout;

    /// <summary>Raised with the element, the view, and the parameter at `AngleParameter`.</summary>
    public event Action<SceneObject, TutorialView, int>? OnFoundCallback;

    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }
    [Inject] public TutorialSkipBlockSignal SkipBlockSignal { get; set; }
    [Inject] public TrackTutorialStepFailedSignal TrackTutorialStepFailedSignal { get; set; }
    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    /// <summary>The position of the parameter with the arrow's angle, in degrees.</summary>
    protected virtual int AngleParameter => 1;

    public virtual void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        OnWholeStepCompleted();
        TutorialFinishAllActionsSignal.AddOnce(OnWholeStepCompleted);
        m_canTimeout = action.Flag(4) || action.Text(0).Equals(ALWAYS_CAN_TIMEOUT, StringComparison.OrdinalIgnoreCase);
        m_failGracefully = RoutineRunner.StartCoroutine(WaitAfterSceneLoad());
        m_highlight = RoutineRunner.StartCoroutine(Search(view, action));
    }

    /// <summary>Called once, before the first search.</summary>
    protected virtual void Prepare(Resp.TutorialAction action) { }

    /// <summary>Called in each frame until it returns the element.</summary>
    protected abstract SceneObject? SearchElement(TutorialView view, Resp.TutorialAction action);

    protected virtual void OnFound(SceneObject element, TutorialView view, int angle) => OnFoundCallback?.Invoke(element, view, angle);

    void OnWholeStepCompleted()
    {
        RoutineRunner.StopCoroutine(m_highlight);
        RoutineRunner.StopCoroutine(m_failGracefully);
    }

    IEnumerator Search(TutorialView view, Resp.TutorialAction action)
    {
        while (ApplicationModel.InSceneTransition) yield return null;
        if (!TryPrepare(action)) yield break;           // the watchdog goes on, as if the element did not appear
        SceneObject? element;
        while ((element = SearchElement(view, action)) == null) yield return null;
        RoutineRunner.StopCoroutine(m_failGracefully);
        OnFound(element, view, action.NumberOrZero(AngleParameter));
    }

    bool TryPrepare(Resp.TutorialAction action)
    {
        try
        {
            Prepare(action);
            return true;
        }
        catch (Exception e) when (e is ArgumentException or FormatException or OverflowException)
        {
            Logger.Exception(this, $"The tutorial cannot look for \"{action.Text(0)}\"", e);
            return false;
        }
    }

    IEnumerator WaitAfterSceneLoad()
    {
        m_startTime = -1;
        while (KeepWaiting()) yield return null;
        SkipBlockSignal.Dispatch();
    }

    /// <summary>The time that dialogs need for loading does not count.</summary>
    bool KeepWaiting()
    {
        bool isLoading = UiSceneLoader.LoadingCount > 0 || SceneManagerEx.IsSceneLoading || ApplicationModel.InSceneTransition;
        if (isLoading || m_startTime < 0) m_startTime = Time.Now;
        if (Time.Now - m_startTime < SECONDS_UNTIL_FAIL) return true;
        m_startTime = -1;
        if (!m_canTimeout) TrackTutorialStepFailedSignal.Dispatch();
        return !m_canTimeout;
    }
}
