using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Enlarges what lies in the middle of a strip, and tilts what lies beside it.</summary>
public sealed class UiZoomScroller : UiBehaviour
{
    [Authored] public float m_minScale = 0.5f, m_maxScale = 2;
    [Authored] public float m_power = 1.5f;
    /// <summary>Degrees at the ends.</summary>
    [Authored] public float m_rotation = 10;
    [Authored] public float m_range = 1;
    [Authored] public RectTransform m_container;

    readonly List<RectTransform> m_children = [];
    int m_directChildren = -1;

    /// <summary>What they hold grows along with them.</summary>
    public void CollectChildren()
    {
        if (m_container.ChildCount == m_directChildren) return;
        m_directChildren = m_container.ChildCount;
        m_children.Clear();
        for (int i = 0; i < m_directChildren; i++)
            if (m_container.Child(i) is RectTransform child) m_children.Add(child);
    }

    public void UpdateChildren()
    {
        foreach (var child in m_children)
            if (child.Exists()) UpdateChild(child);
    }

    public void UpdateChild(RectTransform child)
    {
        float distance = GetCenterDistance(child);
        float scale = m_maxScale + MathF.Pow(Maths.Clamp01(MathF.Abs(distance)), m_power) * (m_minScale - m_maxScale);
        child.LocalScale = new(scale, scale, 1);
        child.LocalAngles = new(m_rotation * Math.Clamp(distance, -1, 1), 0, 0);
    }

    /// <summary>0 in the middle, ±1 at the ends of the range.</summary>
    public float GetCenterDistance(RectTransform source)
    {
        var own = SceneObject.Rect!;
        return (own.ToLocal(source.Position).Y - own.Rect.Center.Y) / own.Rect.Height / m_range * 2;
    }

    protected override void OnFrame()
    {
        CollectChildren();
        UpdateChildren();
    }
}
