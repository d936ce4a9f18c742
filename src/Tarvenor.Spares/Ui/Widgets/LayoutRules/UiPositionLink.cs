/*
 * Measures the offset from the source rectangle's minimum to its own anchored position once, then
 * applies it each frame on the chosen axes.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Keeps its distance to the lower left corner of another object.</summary>
public sealed class UiPositionLink : UiBehaviour
{
    [Authored] public RectTransform m_source;
    [Authored] public bool m_horizontal = true, m_vertical = true;

    Vector2 m_sourceToDestOffset;

    /// <summary>
    /// Never measured again, so a later move of this object on a linked axis is overwritten.
    /// </summary>
    protected override void OnFirstFrame() => m_sourceToDestOffset = SceneObject.Rect!.AnchoredPosition - m_source.Rect.Min;

    protected override void OnFrame()
    {
        var own = SceneObject.Rect!;
        var (wanted, now) = (m_source.Rect.Min + m_sourceToDestOffset, own.AnchoredPosition);
        own.AnchoredPosition = new(m_horizontal ? wanted.X : now.X, m_vertical ? wanted.Y : now.Y);
    }
}
