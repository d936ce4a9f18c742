namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Applies the style that is listed for the current state to the target skins.</summary>
public sealed class UiExtensibleStyleSelector : Component
{
    public readonly record struct Style(UiStyleType Type, UiStyle Value);

    /// <summary>The last entry also applies to states that are not listed.</summary>
    [Authored] public Style[] m_styles = [];
    [Authored] public UiSkin[] m_targets = [];
    [Authored] public UiStyleType m_currentStyle;

    public void SetType(UiStyleType type)
    {
        if (type == m_currentStyle) return;
        m_currentStyle = type;
        UpdateStyle();
    }

    public UiStyle? GetStyleByType(UiStyleType type)
    {
        foreach (var style in m_styles)
            if (style.Type == type) return style.Value;
        return m_styles is [.., var last] ? last.Value : null;
    }

    public void UpdateStyle() => m_targets.SetStyle(GetStyleByType(m_currentStyle));
}
