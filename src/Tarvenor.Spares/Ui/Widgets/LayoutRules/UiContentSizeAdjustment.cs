/*
 * Records how far the target's size delta differs from its own and restores that difference each
 * frame on the chosen axes.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Resizes another object together with this one.</summary>
public sealed class UiContentSizeAdjustment : UiBehaviour
{
    [Authored] public RectTransform m_target;
    [Authored] public bool m_horizontal, m_vertical;

    Vector2 m_deltaSize;

    RectTransform Source => SceneObject.Rect!;

    /// <summary>
    /// Measured again at each enabling, so a size given to the target while this was disabled is
    /// kept.
    /// </summary>
    protected override void OnEnabled() => m_deltaSize = m_target.SizeDelta - Source.SizeDelta;

    protected override void OnFrame()
    {
        if (!m_horizontal && !m_vertical) return;
        var (wanted, now) = (Source.SizeDelta + m_deltaSize, m_target.SizeDelta);
        m_target.SizeDelta = new(m_horizontal ? wanted.X : now.X, m_vertical ? wanted.Y : now.Y);
    }
}
