/*
 * Moves a clone under `m_parent`, so the source itself stays where it is. Starting creates the
 * clone and its canvas group, each frame advances a progress from 0 to 1 and poses the clone from
 * it, and passing 1 destroys it. A new start, a stop or disabling the component destroys the
 * current clone.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Flies a clone of an object to a target while it fades.</summary>
public sealed class UiMoveToAnimation : UiBehaviour
{
    [Authored] public RectTransform m_source, m_target, m_parent;
    /// <summary>The duration in seconds.</summary>
    [Authored] public float m_speed = 1;
    /// <summary>From the target to the source.</summary>
    [Authored] public bool m_reverse;
    [Authored] public float m_alphaStart = 1, m_alphaEnd;
    /// <summary>0 keeps the sorting order of the parent.</summary>
    [Authored] public int m_canvasSortingOrder;

    RectTransform? m_currentObject;
    CanvasGroup? m_group;
    float m_animationValue;

    public void StartAnimation()
    {
        StopAnimation();
        var copy = Life.Clone(m_source.SceneObject, m_parent);
        copy.SetActive(true);
        m_currentObject = copy.Rect;
        m_group = copy.GetOrAdd<CanvasGroup>();
        if (m_canvasSortingOrder != 0)
        {
            var canvas = copy.GetOrAdd<Canvas>();
            (canvas.OverrideSorting, canvas.SortingOrder) = (true, m_canvasSortingOrder);
        }
        // Without frame updates nothing would move or remove the clone, so the run ends here.
        if (IsActiveAndEnabled) SetAnimationState(0);
        else CompleteImmediately();
    }

    public void StopAnimation()
    {
        if (m_currentObject == null) return;
        Life.Destroy(m_currentObject.SceneObject);
        (m_currentObject, m_animationValue) = (null, 0);
    }

    public void CompleteImmediately()
    {
        SetAnimationState(1);
        StopAnimation();
    }

    public void Process() => Process(Time.Delta);

    public void Process(float dt)
    {
        if (m_currentObject == null) return;
        // Dividing by the duration gives this frame's share of the flight; for a duration of 0 or
        // less, adding 2 passes the limit and ends it at once.
        m_animationValue += m_speed > 0 ? dt / m_speed : 2;
        if (m_animationValue > 1) CompleteImmediately();
        else SetAnimationState(m_animationValue);
    }

    /// <summary>Eases out in both directions.</summary>
    public void SetAnimationState(float progress)
    {
        if (!m_currentObject.Exists()) return;
        // At progress 0.5, `way` is 0.75 forwards and 0.25 in reverse, so either flight has
        // covered three quarters.
        float left = 1 - progress, way = m_reverse ? left * left : 1 - left * left;
        m_currentObject!.Position = Maths.Lerp(m_source.Position, m_target.Position, way);
        m_group!.Alpha = Maths.Lerp(m_alphaStart, m_alphaEnd, m_reverse ? left : progress);
    }

    protected override void OnFrame() => Process();
    protected override void OnDisabled() => StopAnimation();
}
