using System.Collections;
using System.Runtime.CompilerServices;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Opens and closes a part of the interface and reports when it has finished. Without an animator it finishes at the end of the frame.</summary>
public class UiOpenCloseAnimator : UiBehaviour, IClickMeaning
{
    public enum DialogState
    {
        Closed = 0,
        Open = 1,
        Closing = 2,
        Opening = 3,
        WaitingForClose = 4,
        WaitingForOpen = 5,
    }

    public delegate void CbEnableListener(UiOpenCloseAnimator animator);
    public delegate void CbOpenListener(UiOpenCloseAnimator animator);
    public delegate void CbDisableListener(UiOpenCloseAnimator animator);
    public delegate void CbCloseListener(UiOpenCloseAnimator animator);

    public const string TRIGGER_FADE_IN = "FadeIn", TRIGGER_FADE_OUT = "FadeOut", TRIGGER_NORMAL = "Normal";
    public const string NORMAL_STATE = "Normal", HIDDEN_STATE = "Hidden";

    static readonly int s_triggerFadeInHash = Animator.Hash(TRIGGER_FADE_IN), s_triggerFadeOutHash = Animator.Hash(TRIGGER_FADE_OUT);
    static readonly int s_triggerNormalHash = Animator.Hash(TRIGGER_NORMAL);
    static readonly int s_hiddenStateHash = Animator.Hash(HIDDEN_STATE), s_normalStateHash = Animator.Hash(NORMAL_STATE);
    static readonly WaitEndOfFrame s_waitForEndOfFrame = new();

    /// <summary>True if the window covers the whole screen, so that the 3D scene need not be rendered.</summary>
    [Authored] public bool m_disableSceneRendering;
    [Authored] bool m_disableScenode = true;

    Animator? m_animator;
    Routine? m_notifyFadeOutAnimationFinishedCo, m_notifyFadeInAnimationFinishedCo;
    bool m_jumps;
    int m_timesOpened;

    static UiOpenCloseAnimator() => Statics.OnReset(() => EnableUiAnimations = true);

    public event CbEnableListener? FadeInStartedListeners;
    public event CbOpenListener? FadeInFinishedListeners;
    public event CbDisableListener? FadeOutStartedListeners;
    public event CbCloseListener? FadeOutFinishedListeners;

    /// <summary>Set by the quality level. All present levels are animated.</summary>
    public static bool EnableUiAnimations { get; set; } = true;

    public DialogState State { get; set; } = DialogState.WaitingForOpen;
    public bool IsOpen => State is DialogState.Open or DialogState.Opening;
    public bool IsClosed => State is DialogState.Closed or DialogState.Closing;
    public bool IsFullscreen => m_disableSceneRendering;
    /// <summary>Whether the object is deactivated once it has closed.</summary>
    public bool DisableScenode { get => m_disableScenode; set => m_disableScenode = value; }
    /// <summary>The context that it was opened with.</summary>
    public IDialogContext? LocalContext { get; set; }
    /// <summary>The unscaled time of the last opening.</summary>
    public double OpenedAt { get; private set; }
    public bool IsAnimatorValid => m_animator.OrNone()?.Controller != null;

    /// <summary>The controls of a window that is closing, or was opened again, are not the ones that the player saw.</summary>
    int IClickMeaning.ClickMeaning => HashCode.Combine(RuntimeHelpers.GetHashCode(this), m_timesOpened, IsOpen);

    /// <summary>An inactive object's animator does not run, and would never report the end.</summary>
    bool IsAnimated => IsAnimatorValid && EnableUiAnimations && SceneObject.ActiveInHierarchy;

    /// <summary>If it is open already, only the context is replaced. A delayed opening is cancelled by any other call in the meantime.</summary>
    public void Open(IDialogContext? context = null, float delay = -1, bool immediate = false)
    {
        LocalContext = context;
        if (delay > 0)
        {
            StartCoroutineInRoutineRunner(OpenLater(delay, immediate));
            return;
        }
        SceneObject.SetActive(true);
        if (!IsOpen) OnOpen(immediate);
    }

    public void Close(bool immediate = false, float delay = -1)
    {
        if (delay > 0) StartCoroutineInRoutineRunner(CloseLater(delay));
        else if (!IsClosed) OnClose(immediate);
    }

    public virtual void OnOpen(bool immediate)
    {
        m_timesOpened++;
        OpenedAt = Time.UnscaledNow;
        PrepareAnimator();
        if (State == DialogState.Closing) OnFadeOutFinished();
        SceneObject.SetActive(true);
        if (IsAnimatorValid) m_animator!.Enabled = true;
        FadeInStartedListeners?.Invoke(this);
        UpdateSceneRendering(enabled: false, visible: true);
        State = DialogState.Opening;
        if (!immediate && IsAnimated)
        {
            SetAnimationTrigger(s_triggerFadeInHash);
            return;
        }
        Jump(s_normalStateHash);
        m_notifyFadeInAnimationFinishedCo = StartCoroutineInRoutineRunner(FinishOpening());
    }

    /// <summary>What is typed while it fades is not meant for its text fields.</summary>
    public virtual void OnClose(bool immediate)
    {
        if (EventSystem.Current is { Selected: { } field } events && field.GetInParents<UiOpenCloseAnimator>() == this) events.Selected = null;
        if (State == DialogState.Opening) OnFadeInFinished();
        FadeOutStartedListeners?.Invoke(this);
        if (State != DialogState.WaitingForOpen) UpdateSceneRendering(enabled: true, visible: true);
        State = DialogState.Closing;
        // A window that closes in the frame of its opening is still hidden, and no animation would report its end.
        if (!immediate && IsAnimated && m_animator!.CurrentState != s_hiddenStateHash)
        {
            SetAnimationTrigger(s_triggerFadeOutHash);
            return;
        }
        Jump(s_hiddenStateHash);
        m_notifyFadeOutAnimationFinishedCo = StartCoroutineInRoutineRunner(FinishClosing());
    }

    /// <summary>Connects the animator's states to this object. Called at each opening.</summary>
    protected virtual void SetupStateCallbacks(Animator animator)
    {
        List<DispatchNormalStateReached> shown = [];
        List<DispatchHiddenStateReached> hidden = [];
        animator.Behaviours(shown);
        animator.Behaviours(hidden);
        foreach (var state in shown) state.OnNormalStateEnter = () => Reach(OnFadeInFinished);
        foreach (var state in hidden) state.OnHiddenStateEnter = () => Reach(OnFadeOutFinished);
    }

    /// <summary>An immediate transition reaches its state at once, but reports it at the end of the frame.</summary>
    protected void Reach(Action finished)
    {
        if (!m_jumps) finished();
    }

    protected virtual void OnFadeInFinished()
    {
        if (State != DialogState.Opening) return;
        UpdateSceneRendering(enabled: false, visible: false);
        State = DialogState.Open;
        FadeInFinishedListeners?.Invoke(this);
    }

    protected virtual void OnFadeOutFinished()
    {
        if (State != DialogState.Closing) return;
        State = DialogState.Closed;
        if (!this.Exists()) return;
        if (m_disableScenode) SceneObject.SetActive(false);
        if (IsAnimatorValid) m_animator!.Enabled = false;
        FadeOutFinishedListeners?.Invoke(this);
    }

    protected override void OnWake() => m_animator = Get<Animator>();

    /// <summary>An animator begins again with "hidden" when its object was inactive, so it is told that the window is open.</summary>
    protected override void OnEnabled()
    {
        if (State == DialogState.Open) Jump(s_normalStateHash);
    }

    /// <summary>An inactive animator would never report the end of a transition.</summary>
    protected override void OnDisabled()
    {
        if (State == DialogState.Opening) OnFadeInFinished();
        else if (State == DialogState.Closing) OnFadeOutFinished();
    }

    /// <summary>Completes a running transition, so that its listeners are not left waiting.</summary>
    protected override void OnDestroyed()
    {
        if (m_notifyFadeOutAnimationFinishedCo != null)
        {
            StopCoroutineInRoutineRunner(m_notifyFadeOutAnimationFinishedCo);
            OnFadeOutFinished();
        }
        if (m_notifyFadeInAnimationFinishedCo == null) return;
        StopCoroutineInRoutineRunner(m_notifyFadeInAnimationFinishedCo);
        OnFadeInFinished();
    }

    IEnumerator OpenLater(float delay, bool immediate)
    {
        if (IsOpen || State == DialogState.WaitingForOpen) yield break;
        State = DialogState.WaitingForOpen;
        yield return new WaitSeconds(delay);
        if (this.Exists() && State == DialogState.WaitingForOpen) Open(LocalContext, immediate: immediate);
    }

    IEnumerator CloseLater(float delay)
    {
        if (!IsOpen) yield break;
        State = DialogState.WaitingForClose;
        yield return new WaitSeconds(delay);
        if (this.Exists() && State == DialogState.WaitingForClose) OnClose(immediate: false);
    }

    IEnumerator FinishOpening()
    {
        yield return s_waitForEndOfFrame;
        if (State != DialogState.Opening) yield break;
        m_notifyFadeInAnimationFinishedCo = null;
        OnFadeInFinished();
    }

    IEnumerator FinishClosing()
    {
        yield return s_waitForEndOfFrame;
        if (State != DialogState.Closing) yield break;
        m_notifyFadeOutAnimationFinishedCo = null;
        OnFadeOutFinished();
    }

    void PrepareAnimator()
    {
        if (!m_animator.Exists()) return;
        if (EnableUiAnimations) ResetTriggers();
        else SetAnimationTrigger(s_triggerNormalHash);
        SetupStateCallbacks(m_animator!);
    }

    void Jump(int state)
    {
        if (!m_animator.Exists()) return;
        ResetTriggers();
        m_jumps = true;
        m_animator!.Play(state);
        m_jumps = false;
    }

    void SetAnimationTrigger(int trigger)
    {
        ResetTriggers();
        m_animator!.SetTrigger(trigger);
        if (m_notifyFadeOutAnimationFinishedCo != null && trigger != s_triggerFadeOutHash) StopCoroutineInRoutineRunner(m_notifyFadeOutAnimationFinishedCo);
        else if (m_notifyFadeInAnimationFinishedCo != null && trigger != s_triggerFadeInHash) StopCoroutineInRoutineRunner(m_notifyFadeInAnimationFinishedCo);
    }

    void ResetTriggers()
    {
        m_animator!.ResetTrigger(s_triggerFadeInHash);
        m_animator.ResetTrigger(s_triggerFadeOutHash);
        m_animator.ResetTrigger(s_triggerNormalHash);
    }

    void UpdateSceneRendering(bool enabled, bool visible)
    {
        if (m_disableSceneRendering && UiManager.InstanceExists) UiManager.EnableSceneRendering(enabled, visible);
    }
}
