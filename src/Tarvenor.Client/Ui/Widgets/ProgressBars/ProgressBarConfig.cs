using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// What a bar of the game is for: its colour, its picture and what it writes.
public record struct ProgressBarConfig()
{
    public UiGenericProgressBar.ProgressAppearanceType m_fixedAppearanceType;
    public UiGenericProgressBar.Color m_barColor;
    public UiIcon.DataType m_icon;
    /// In place of the icon.
    public Sprite? m_optionalIcon;
    public UiGenericProgressBar.ValueType m_valueType;
    /// The less is left, the fuller.
    public bool m_reduceMode;
    /// 0 is 1.
    public float m_iconScale;
    public bool m_hideHighlight;
}
