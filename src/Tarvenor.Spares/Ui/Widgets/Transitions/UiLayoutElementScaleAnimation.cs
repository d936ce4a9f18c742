namespace Tarvenor.Ui.Widgets.Transitions;

/// <summary>Expands and collapses an element of a layout by animating its preferred height.</summary>
public sealed class UiLayoutElementScaleAnimation : Component
{
    /// <summary>Its authored preferred height is the expanded height.</summary>
    [Authored] public LayoutElement m_layoutElement;
    [Authored] public float m_minHeight;
    /// <summary>The fraction of the animation that passes per second.</summary>
    [Authored] public float m_speedInv = 4;
    [Authored] public Curve m_animationCurveExpand = Curve.EaseInOut(0, 0, 1, 1), m_animationCurveCollapse = Curve.EaseInOut(0, 0, 1, 1);

    bool m_expand;
    float m_finalHeight, m_animationValue, m_lastProgress = -1;

    /// <summary>Raised each frame while it expands.</summary>
    public event Action? OnExpandUpdate;

    public bool Collapsing => !m_expand;

    public void ToggleExpand() => Expand(!m_expand);

    public void Expand(bool expand)
    {
        if (expand == m_expand) return;
        m_expand = expand;
        if (expand) SceneObject.SetActive(true);
    }

    /// <summary>Returns true when the animation has ended.</summary>
    public bool Process(float dt)
    {
        m_animationValue += m_expand ? m_speedInv * dt : -m_speedInv * dt;
        if (m_expand ? m_animationValue >= 1 : m_animationValue <= 0)
        {
            CompleteImmediately();
            return true;
        }
        if (m_expand) OnExpandUpdate?.Invoke();
        SetAnimationState(m_animationValue);
        return false;
    }

    public void CompleteImmediately()
    {
        m_animationValue = m_expand ? 1 : 0;
        SetAnimationState(m_animationValue);
        if (!m_expand && m_minHeight == 0) SceneObject.SetActive(false);
    }

    public void SetAnimationState(float progress)
    {
        if (progress == m_lastProgress) return;
        m_lastProgress = progress;
        SetHeight(m_minHeight + (m_finalHeight - m_minHeight) * (m_expand ? m_animationCurveExpand : m_animationCurveCollapse).Evaluate(progress));
    }

    protected override void OnWake()
    {
        m_finalHeight = m_layoutElement.PreferredHeight;
        SetHeight(m_minHeight);
        if (m_minHeight == 0) SceneObject.SetActive(false);
    }

    protected override void OnFrame() => Process(Time.Delta);

    /// <summary>The minimum height follows, because a column that is too short would otherwise show the element collapsed.</summary>
    void SetHeight(float height)
    {
        m_layoutElement.PreferredHeight = height;
        if (m_layoutElement.MinHeight >= 0) m_layoutElement.MinHeight = height;
    }
}
