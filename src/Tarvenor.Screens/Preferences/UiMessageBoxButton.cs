/*
 * Passes the view's message box manager to the authored action m_show on a click; without a
 * manager nothing opens, but the click still returns true.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Preferences;

/// <summary>A button that opens a message box.</summary>
public sealed class UiMessageBoxButton : UiView
{
    [Authored] public UiButton m_button;
    [Authored] public Action<UiMessageBoxManager> m_show;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ =>
        {
            if (MessageBox is { } boxes) m_show(boxes);
            return true;
        });
    }
}
