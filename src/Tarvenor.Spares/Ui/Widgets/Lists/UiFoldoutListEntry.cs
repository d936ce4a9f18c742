/*
 * Sets the style switcher, where there is one, to unselected at each selection change, without
 * calling the base handler.
 */
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>An entry that never looks selected.</summary>
public class UiFoldoutListEntry : UiListEntry
{
    [Authored] public UiStyleSwitcher? m_styleSwitcher;

    protected override void OnSelectedStateChanged(bool selected)
    {
        if (m_styleSwitcher.Exists()) m_styleSwitcher!.Selected = false;
    }
}
