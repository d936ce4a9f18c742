/*
 * Passes the language picked in the list to SwitchLocaleSignal, but only once the player has
 * confirmed it in a second dialog.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Widgets.Languages;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Lets the player choose the language. The game then restarts.</summary>
public sealed class UISelectLanguageMessageBox : UiSpecialMessageBox
{
    [Authored] public UiLanguageList m_languages;

    [Inject] public SwitchLocaleSignal SwitchLocaleSignal { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        m_languages.SelectionChanged += OnLanguagePicked;
    }

    void OnLanguagePicked(string language)
    {
        // The choice is not kept in this box: the lambda below carries it to Switch. If the player
        // declines, nothing is dispatched and this box stays closed.
        Close();
        Boxes.ShowDialog("base.language.confirm_change_dialog_title", "base.language.confirm_change_dialog_message",
            _ => Switch(language), null, negative: true);
    }

    bool Switch(string language)
    {
        SwitchLocaleSignal.Dispatch(language);
        return true;
    }
}
