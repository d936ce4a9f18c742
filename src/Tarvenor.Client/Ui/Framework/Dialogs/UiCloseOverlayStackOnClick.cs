/*
 * Makes each listed button pop the overlay stack on a click, with the callbacks set once on the
 * first frame.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Buttons that close the overlay in front.</summary>
public sealed class UiCloseOverlayStackOnClick : UiView
{
    /// <summary>
    /// Has to be filled before the first frame; later additions get no callback.
    /// </summary>
    [Authored] public List<UiButton> m_buttons = [];

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var button in m_buttons)
        {
            button.SetClickCallback(_ =>
            {
                OverlayStack?.Pop();
                return true;
            });
        }
    }
}
