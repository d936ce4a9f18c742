/*
 * Opens the dialog of m_dialogType on a click, closing the others, and returns the manager's
 * result, or false without a manager.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>A floater that opens a dialog.</summary>
public class UiOpenDialogFloater : UiFloater
{
    [Authored] public DialogType m_dialogType = DialogType.DailyLoginRewards;

    public override bool OnClick(UiButton button)
    {
        // Comes before the base call, so an Invalid type does not deselect the map entity either.
        if (m_dialogType == DialogType.Invalid) return false;
        base.OnClick(button);
        return DialogManager?.OpenByType(m_dialogType, closeOthers: true, overrideAddToHistory: false) ?? false;
    }
}
