using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// The settings of a progress bar: its colour, icon and kind of value.
public record struct ProgressBarConfig()
{
    public UiGenericProgressBar.ProgressAppearanceType m_fixedAppearanceType;
    public UiGenericProgressBar.Color m_barColor;
    public UiIcon.DataType m_icon;
    /// Replaces the icon.
    public Sprite? m_optionalIcon;
    public UiGenericProgressBar.ValueType m_valueType;
    /// The bar fills up as the remaining amount falls.
    public bool m_reduceMode;
    /// 0 counts as 1.
    public float m_iconScale;
    public bool m_hideHighlight;
}
