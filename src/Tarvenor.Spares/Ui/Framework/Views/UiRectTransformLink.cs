namespace Tarvenor.Ui.Framework.Views;

/// <summary>Keeps its object at the position of another one.</summary>
public sealed class UiRectTransformLink : Component
{
    [Authored] public RectTransform? m_rectTransform;
    [Authored] public bool m_linkPosition = true;
    [Authored] public Vector3 m_offset;
    /// <summary>If false, it only updates after being enabled or given a new target.</summary>
    [Authored] public bool m_alwaysUpdate;

    bool m_dirty = true;

    public void SetParent(RectTransform rectTransform) => (m_rectTransform, m_dirty) = (rectTransform, true);

    protected override void OnEnabled() => m_dirty = true;

    protected override void OnFrame()
    {
        if (!m_dirty && !m_alwaysUpdate) return;
        if (m_linkPosition && m_rectTransform.Exists()) Transform.Position = m_rectTransform!.Position + m_offset;
        m_dirty = false;
    }
}
