/*
 * Show and Hide queue their callback and start a movement, which OnFrame carries on until End
 * fixes the final scale and runs the callbacks. If there is nothing to animate, End is reached at
 * once, so the callback runs before Show or Hide returns.
 */
namespace Tarvenor.Core.Behaviours;

/// <summary>Opens and closes its object by scaling it along a curve. A change of direction goes on from the scale that was reached.</summary>
public sealed class SimpleOpenCloseAnimation : Component
{
    enum AnimationState { None, Open, Closed, Opening, Closing }

    const float START_SCALE = 0.1f;

    [Authored] public bool m_animateOnShowHide = true;
    /// <summary>The factor of the scale, from time 0 (closed) to 1 (open).</summary>
    [Authored] public Curve m_animationCurve = Curve.EaseInOut(0, 0, 1, 1);
    [Authored] public float m_animationDuration = 0.2f;
    /// <summary>Opens to m_initialScale instead of the scale that the object wakes with.</summary>
    [Authored] public bool m_useInitialScale;
    [Authored] public Vector3 m_initialScale;

    /// <summary>
    /// Each direction has its own queue. Callbacks of an opening that is turned round stay queued
    /// until the object next reaches its open state.
    /// </summary>
    Action? m_onMarkerOpenedCb, m_onMarkerClosedCb;
    AnimationState m_animationState;
    float m_durationLeft;
    Vector3 m_originalScale;

    public void Show(Action? onOpened)
    {
        m_onMarkerOpenedCb += onOpened;
        if (!Animate(AnimationState.Opening, AnimationState.Open)) ShowInstantly();
    }

    public void Hide(Action? onClosed)
    {
        m_onMarkerClosedCb += onClosed;
        if (!Animate(AnimationState.Closing, AnimationState.Closed)) HideInstantly();
    }

    public void ShowInstantly() => End(AnimationState.Open, 1, ref m_onMarkerOpenedCb);
    public void HideInstantly() => End(AnimationState.Closed, 0, ref m_onMarkerClosedCb);

    protected override void OnWake()
    {
        m_originalScale = m_useInitialScale ? m_initialScale : Transform.LocalScale;
        if (m_useInitialScale) Transform.LocalScale = new(START_SCALE);
    }

    protected override void OnFrame()
    {
        if (m_animationState is AnimationState.Open or AnimationState.Closed) return;
        m_durationLeft = MathF.Max(0, m_durationLeft - Time.Delta);
        // With a duration of zero the time left is zero too, and this test avoids dividing by it.
        var left = m_durationLeft > 0 ? m_durationLeft / m_animationDuration : 0;
        SetTime(m_animationState == AnimationState.Closing ? left : 1 - left);
        if (m_durationLeft > 0) return;
        if (m_animationState == AnimationState.Opening) ShowInstantly();
        else if (m_animationState == AnimationState.Closing) HideInstantly();
    }

    /// <summary>Returns false if there is nothing to animate.</summary>
    bool Animate(AnimationState moving, AnimationState end)
    {
        // Already under way in this direction: the movement goes on, and the new callback waits
        // for its end.
        if (m_animationState == moving) return true;
        if (m_animationState == end || !m_animateOnShowHide) return false;
        m_animationState = moving;
        // Turning round swaps the time left with the time used. With 0.05 of 0.2 s left to open,
        // closing gets 0.15 s and starts at 0.15 / 0.2 = 0.75, the point that was reached. From
        // rest nothing is left, so the full duration applies.
        m_durationLeft = m_animationDuration - m_durationLeft;
        return true;
    }

    void End(AnimationState state, float time, ref Action? waiting)
    {
        m_animationState = state;
        m_durationLeft = 0;
        SetTime(time);
        var callbacks = waiting;
        // Emptied before the call, so that a callback may use Show or Hide again without its new
        // entry being lost or old ones running twice.
        waiting = null;
        callbacks?.Invoke();
    }

    void SetTime(float time) => Transform.LocalScale = m_originalScale * m_animationCurve.Evaluate(time);
}
