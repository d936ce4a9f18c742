/*
 * Forwards each change of its index to an optional visibility selector and then to the listed
 * selectors, which can be further switchers of this type.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Passes an index to several selectors.</summary>
public sealed class UiStyleSwitcherEx : UiSelectorBase
{
    [Authored] public UiVisibilitySelector? m_visibilitySelector;
    [Authored] public UiSelectorBase[] m_styleSelectors = [];

    protected override void OnTypeUpdated()
    {
        m_visibilitySelector?.SetType(m_type);
        foreach (var selector in m_styleSelectors) selector.SetType(m_type);
    }
}
