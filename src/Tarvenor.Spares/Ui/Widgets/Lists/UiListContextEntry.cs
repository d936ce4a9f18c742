/*
 * Ties a list row to one enum value. A click reports the row's index to the list, and
 * OnSelectedStateChanged keeps the style switcher active only while the row is selected.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>An entry that stands for one value, such as a channel of the chat.</summary>
public class UiListContextEntry<T> : UiListEntry where T : struct, Enum
{
    [Authored] public UiStyleSwitcher? m_selectedStyleSwitcher;
    [Authored] public UiButton m_button;

    T m_context;

    public virtual void Initialize(T context) => m_context = context;
    public T GetContext() => m_context;

    protected override void OnSelectedStateChanged(bool selected)
    {
        if (m_selectedStyleSwitcher.Exists()) m_selectedStyleSwitcher!.Disabled = !selected;
        base.OnSelectedStateChanged(selected);
    }

    protected override void OnFirstFrame()
    {
        // Index is read at the click and not here, so a row whose index has changed since still
        // selects itself.
        m_button.SetClickCallback(_ => List.SetSelectedEntry(Index, notify: true));
        base.OnFirstFrame();
    }
}
