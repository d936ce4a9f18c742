using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// Dresses parts of the screen with one of several styles, chosen by a number. A number without a style takes the first.
public sealed class UiStyleSelectorEx : UiSelectorBase
{
    [Authored] public UiStyle[] m_styles = [];
    [Authored] public Graphic[] m_targets = [];

    protected override void OnTypeUpdated()
    {
        if (m_styles.Length == 0) return;
        var style = m_styles[m_type >= 0 && m_type < m_styles.Length ? m_type : 0];
        foreach (var target in m_targets) style.ApplyTo(target);
    }
}
