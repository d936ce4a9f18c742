/*
 * Hooks its button on the first frame, so that a click opens the language choice; without a
 * message box the click does nothing.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Preferences;

/// Leads to the languages of the game.
public sealed class UiLanguageButton : UiView
{
    [Authored] public UiButton m_button;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ =>
        {
            MessageBox?.ShowSelectLanguageMessageBox();
            return true;
        });
    }
}
