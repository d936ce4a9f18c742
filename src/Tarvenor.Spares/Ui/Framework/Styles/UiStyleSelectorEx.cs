using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Applies one of several styles, selected by its index.</summary>
public sealed class UiStyleSelectorEx : UiSelectorBase
{
    [Authored] public UiStyle?[] m_styles = [];
    [Authored] public UiSkin? m_target;
    [Authored] public UiSkin[] m_additionalTargets = [];

    /// <summary>An index out of range selects the first style.</summary>
    public UiStyle? GetStyleByType(int type) => m_styles.Length == 0 ? null : m_styles[type >= 0 && type < m_styles.Length ? type : 0];

    protected override void OnTypeUpdated()
    {
        if (GetStyleByType(m_type) is not { } style) return;
        m_target.OrNone()?.SetStyle(style);
        m_additionalTargets.SetStyle(style);
    }
}
