/*
 * Moves its own object between two anchored positions. The places are fixed by `Initialize`, which
 * is tried on waking and then each frame until the awaited dialog is open. A request only sets the
 * state and the start of the movement; the frame update advances the time, places the object along
 * the curve and, when the duration has passed, puts it exactly on the goal and raises the matching
 * callback.
 */
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Slides an object between two positions. It can be reversed on the way.</summary>
public sealed class UiSimpleTranslationAnimation : Component
{
    /// <summary>
    /// The order counts: `InAnimation` takes the values from `MovingToPrimaryPosition` up as
    /// moving.
    /// </summary>
    public enum AnimationState
    {
        PrimaryPosition = 0,
        SecondaryPosition = 1,
        MovingToPrimaryPosition = 2,
        MovingToSecondaryPosition = 3,
    }

    public delegate void PrimaryPositionReachedDelegate();
    public delegate void SecondaryPositionReachedDelegate();

    /// <summary>The offset from the primary to the secondary position.</summary>
    [Authored] public Vector2 m_targetTranslation;
    [Authored] public Curve m_animationCurve = Curve.EaseInOut(0, 0, 1, 1);
    [Authored] public float m_animationDuration = 0.3f;
    /// <summary>The primary position is read once this dialog is open, because the object may still move with it.</summary>
    [Authored] public UiWmDialog? m_waitForDialog;
    /// <summary>Uses `m_startPosition` instead of the current position as the primary one.</summary>
    [Authored] public bool m_forceStartPosition;
    [Authored] public Vector3 m_startPosition;

    Vector3 m_primaryPosition, m_secondaryPosition, m_animationStartPos, m_translationVector;
    float m_animationTimeElapsed;
    bool m_fullyInitialized;

    public PrimaryPositionReachedDelegate? CbOnPrimaryPositionReached { get; set; }
    public SecondaryPositionReachedDelegate? CbOnSecondaryPositionReached { get; set; }


    public AnimationState State { get; private set; }
    public bool InAnimation => State >= AnimationState.MovingToPrimaryPosition;

    /// <summary>
    /// A value set before `Initialize` succeeds is overwritten by it.
    /// </summary>
    public Vector3 PrimaryPosition { get => m_primaryPosition; set => MoveGoal(ref m_primaryPosition, value, AnimationState.MovingToPrimaryPosition); }
    public Vector3 SecondaryPosition { get => m_secondaryPosition; set => MoveGoal(ref m_secondaryPosition, value, AnimationState.MovingToSecondaryPosition); }

    RectTransform Part => SceneObject.Rect!;

    /// <summary>
    /// Returns false and changes nothing while the dialog is not open. Without a dialog, or with a
    /// forced start position, it succeeds at once.
    /// </summary>
    public bool Initialize()
    {
        if (!m_forceStartPosition && m_waitForDialog.OrNone() is { State: not UiOpenCloseAnimator.DialogState.Open }) return false;
        m_primaryPosition = m_forceStartPosition ? m_startPosition : Part.AnchoredPosition3D;
        m_secondaryPosition = m_primaryPosition + new Vector3(m_targetTranslation, 0);
        // asked for before the places were known
        if (InAnimation) Start(State, State == AnimationState.MovingToPrimaryPosition ? m_primaryPosition : m_secondaryPosition);
        return m_fullyInitialized = true;
    }

    /// <summary>
    /// Already there, it calls back at once; already on the way there, it changes nothing and the
    /// callback follows on arrival.
    /// </summary>
    public void AnimateToPrimaryPosition()
    {
        if (State == AnimationState.PrimaryPosition) CbOnPrimaryPositionReached?.Invoke();
        else if (State != AnimationState.MovingToPrimaryPosition) Start(AnimationState.MovingToPrimaryPosition, m_primaryPosition);
    }

    public void AnimateToSecondaryPosition()
    {
        if (State == AnimationState.SecondaryPosition) CbOnSecondaryPositionReached?.Invoke();
        else if (State != AnimationState.MovingToSecondaryPosition) Start(AnimationState.MovingToSecondaryPosition, m_secondaryPosition);
    }

    protected override void OnWake() => Initialize();

    protected override void OnFrame()
    {
        // Until the places are known, a requested movement stays pending and no time passes for
        // it.
        if (!m_fullyInitialized && !Initialize() || !InAnimation) return;
        m_animationTimeElapsed += Time.Delta;
        if (m_animationTimeElapsed > m_animationDuration) Arrive();
        else Part.AnchoredPosition3D = m_animationStartPos
            + m_animationCurve.Evaluate(Maths.Clamp01(m_animationTimeElapsed / m_animationDuration)) * m_translationVector;
    }

    void Start(AnimationState state, Vector3 goal)
    {
        State = state;
        m_animationStartPos = Part.AnchoredPosition3D;
        // Measured from the current place, so a reversal on the way starts without a jump, but
        // takes the full duration for the shorter way.
        m_translationVector = goal - m_animationStartPos;
        m_animationTimeElapsed = 0;
    }

    void Arrive()
    {
        bool first = State == AnimationState.MovingToPrimaryPosition;
        // The state changes before the callback, so that a callback can already start the way
        // back.
        State = first ? AnimationState.PrimaryPosition : AnimationState.SecondaryPosition;
        Part.AnchoredPosition3D = first ? m_primaryPosition : m_secondaryPosition;
        if (first) CbOnPrimaryPositionReached?.Invoke();
        else CbOnSecondaryPositionReached?.Invoke();
    }

    void MoveGoal(ref Vector3 goal, Vector3 value, AnimationState onTheWay)
    {
        if (value == goal) return;
        goal = value;
        // Start and elapsed time stay: with the curve at 0.5 and the start at 0, a goal moved from
        // 100 to 200 shifts the object from 50 to 100. An object at rest is not moved.
        if (State == onTheWay) m_translationVector = value - m_animationStartPos;
    }
}
