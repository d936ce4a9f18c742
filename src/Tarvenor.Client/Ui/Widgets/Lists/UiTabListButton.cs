/*
 * Routes a tab's button straight to the list's selection and mirrors the selected state in two
 * optional style components.
 */
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>One tab. A click on one of its child buttons reopens its page, even if it is selected.</summary>
public class UiTabListButton : UiListEntry
{
    [Authored] public UiButton m_button;
    [Authored] public UiTextFormatter m_text;
    [Authored] public UiStyleSelector? m_fontStyleSelector;
    [Authored] public UiStyleSwitcher? m_selectedStyleSwitcher;

    /// <summary>
    /// Skips the list's own OnClick, which drops a click on the selected index, so the selection
    /// hooks run again.
    /// </summary>
    public new bool OnClick(UiButton button) => List.SetSelectedEntry(Index, notify: true);

    protected override void OnSelectedStateChanged(bool selected)
    {
        if (m_selectedStyleSwitcher.Exists()) m_selectedStyleSwitcher!.Disabled = !selected;
        m_fontStyleSelector.OrNone()?.SetType(selected ? UiStyleType.Selected : UiStyleType.Default);
        base.OnSelectedStateChanged(selected);
    }

    protected override void OnFirstFrame()
    {
        // Comes before the base call, which gives the inherited handler to a button on this object
        // that has no callback yet.
        m_button.SetClickCallback(OnClick);
        base.OnFirstFrame();
    }
}
