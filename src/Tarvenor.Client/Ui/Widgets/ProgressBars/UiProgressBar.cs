using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>Fills an image horizontally or vertically. An optional tip follows the edge of the fill.</summary>
public class UiProgressBar : UiBehaviour
{
    /// <summary>Must be of the filled type, in the same direction.</summary>
    [Authored] public Image m_fill;
    [Authored] public RectTransform? m_tip;
    [Authored] public bool m_vertical, m_reduceMode;
    [Authored] public float m_fillAmount = 0.5f;

    public void SetFillAmount(int value, int maximum) => SetFillAmount(Share.Of(value, maximum));

    public void SetFillAmount(float amount)
    {
        m_fillAmount = amount;
        Place();
    }

    /// <summary>Moves the right anchor of an object to this fraction of its parent.</summary>
    public static void SetAnchorProgress(RectTransform part, float progress) => part.AnchorMax = part.AnchorMax with { X = progress };

    protected override void OnEnabled() => Place();
    protected override void OnRectChanged() => Place();

    void Place()
    {
        m_fill.FillAmount = m_reduceMode ? 1 - m_fillAmount : m_fillAmount;
        if (!m_tip.Exists()) return;
        float left = m_reduceMode ? m_fillAmount : 1 - m_fillAmount;
        var (room, at) = (SceneObject.Rect!.Size, m_tip!.AnchoredPosition);
        m_tip.AnchoredPosition = m_vertical ? at with { Y = -room.Y * left } : at with { X = -room.X * left };
    }
}
