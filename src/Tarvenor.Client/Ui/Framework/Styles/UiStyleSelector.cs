namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Applies a style to the target skins for each state.</summary>
public sealed class UiStyleSelector : Component
{
    /// <summary>States without a style use the default. If several states are set, the first in this order wins.</summary>
    public record struct Styles(UiStyle? Default, UiStyle? Selected = null, UiStyle? Disabled = null, UiStyle? Boosted = null);

    [Authored] public Styles m_styles;
    [Authored] public UiSkin? m_target;
    [Authored] public UiSkin[] m_additionalTargets = [];
    [Authored] public UiStyleType m_type = UiStyleType.None;

    public void SetType(UiStyleType type)
    {
        if (type == m_type) return;
        m_type = type;
        UpdateStyle();
    }

    public UiStyle? GetStyleByType(UiStyleType type) =>
        ((type & UiStyleType.Selected) != 0 ? m_styles.Selected : null)
        ?? ((type & UiStyleType.Disabled) != 0 ? m_styles.Disabled : null)
        ?? ((type & UiStyleType.Boosted) != 0 ? m_styles.Boosted : null)
        ?? m_styles.Default;

    public void SetDefaultStyle(UiStyle? style) => SetStyle(UiStyleType.Default, style);
    public void SetSelectedStyle(UiStyle? style) => SetStyle(UiStyleType.Selected, style);
    public void SetBoostedStyle(UiStyle? style) => SetStyle(UiStyleType.Boosted, style);

    /// <summary>Sets the style of a single state. A style that the state already shows is not stored.</summary>
    public void SetStyle(UiStyleType styleType, UiStyle? style)
    {
        if (GetStyleByType(styleType) == style) return;
        m_styles = styleType switch
        {
            UiStyleType.Default => m_styles with { Default = style },
            UiStyleType.Selected => m_styles with { Selected = style },
            UiStyleType.Disabled => m_styles with { Disabled = style },
            UiStyleType.Boosted => m_styles with { Boosted = style },
            _ => m_styles,
        };
        if ((m_type & styleType) != 0) UpdateStyle();
    }

    public void UpdateStyle()
    {
        var style = GetStyleByType(m_type);
        m_target.OrNone()?.SetStyle(style);
        m_additionalTargets.SetStyle(style);
    }
}
