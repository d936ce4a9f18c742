using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>The settings of a progress bar: its colour, icon and kind of value.</summary>
public record struct ProgressBarConfig()
{
    public UiGenericProgressBar.ProgressAppearanceType m_fixedAppearanceType;
    public UiGenericProgressBar.Color m_barColor;
    public UiIcon.DataType m_icon;
    /// <summary>Replaces the icon.</summary>
    public Sprite? m_optionalIcon;
    public UiGenericProgressBar.ValueType m_valueType;
    /// <summary>The bar fills up as the remaining amount falls.</summary>
    public bool m_reduceMode;
    /// <summary>0 counts as 1.</summary>
    public float m_iconScale;
    public bool m_hideHighlight;
}
