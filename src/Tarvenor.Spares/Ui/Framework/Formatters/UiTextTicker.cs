namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Scrolls a text endlessly along one axis. A copy on either side of it fills the gap when it wraps around.</summary>
public sealed class UiTextTicker : Component
{
    [Authored] public RectTransform m_text;
    [Authored] public bool m_vertical;
    /// <summary>Canvas units per second; negative moves left or down.</summary>
    [Authored] public float m_speed = -50;

    /// <summary>The position on the axis when the ticker started; null until the text has a size.</summary>
    float? m_startPos;

    Vector2 Axis => m_vertical ? Vector2.UnitY : Vector2.UnitX;

    protected override void OnFrame()
    {
        float size = Vector2.Dot(m_text.Size, Axis);
        if (size == 0) return;
        float position = Vector2.Dot(m_text.AnchoredPosition, Axis);
        float start = m_startPos ??= Initialize(position, size);
        float next = start + (position - start + Time.Delta * m_speed) % size;
        m_text.AnchoredPosition += Axis * (next - position);
    }

    float Initialize(float position, float size)
    {
        var before = Life.Clone(m_text.SceneObject, m_text.Parent).Rect!;
        var after = Life.Clone(m_text.SceneObject, m_text.Parent).Rect!;
        AddChild(before, -size);
        AddChild(after, size);
        return position;
    }

    void AddChild(RectTransform copy, float offset)
    {
        copy.SetParent(m_text, keepWorld: false);
        copy.Stretch();
        copy.AnchoredPosition = Axis * offset;
    }
}
