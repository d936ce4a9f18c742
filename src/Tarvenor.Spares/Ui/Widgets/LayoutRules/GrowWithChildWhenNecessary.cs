/*
 * Takes its size on the first frame as the minimum and, when the child changes, uses the larger of
 * that and the child's size plus spacing, axis by axis.
 */
namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Grows with its content, but never below its initial size.</summary>
public sealed class GrowWithChildWhenNecessary : Component
{
    [Authored] public RectTransform? m_child;
    [Authored] public float m_xSpacing, m_ySpacing;

    Vector2 m_preferred;

    protected override void OnFirstFrame() => m_preferred = SceneObject.Rect!.Size;

    protected override void OnFrame()
    {
        if (m_child.OrNone() is { Changed: true } child) SceneObject.Rect!.SetSize(Vector2.Max(m_preferred, child.Size + new Vector2(m_xSpacing, m_ySpacing)));
    }
}
