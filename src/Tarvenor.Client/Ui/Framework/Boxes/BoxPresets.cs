/*
 * Extends UiMessageBoxManager with ready-made questions. The texts are localised and filled here,
 * hence localize: false in the calls to ShowDialog.
 */
using Tarvenor.Ui.Framework.Wording;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// Questions that several screens ask in the same words.
public static class BoxPresets
{
    /// <summary>
    /// No cancel callback is passed, so the caller hears only of a confirmation.
    /// </summary>
    public static void ShowSpendAnkhsConfirmation(this UiMessageBoxManager boxes, int amount, Callback onConfirm) => boxes.ShowDialog(
        UiTextTools.Localize("base.ui.spendankhs_confirm_headline"), UiTextTools.Fill("base.ui.spendankhs_confirm_message", UiTextTools.FormatResourceValue(amount)),
        "", "", onConfirm, null, negative: false, localize: false);

    /// <summary>
    /// The building's name is both the headline and the word filled into the question.
    /// </summary>
    public static void ShowDestroySelectedBuilding(this UiMessageBoxManager boxes, UiBuildingType type, Callback onConfirm, Callback onCancel)
    {
        string name = UiTextTools.GetBuildingName(type);
        boxes.ShowDialog(name, UiTextTools.Fill("base.buildings.deconstructquestion", name), "", "", onConfirm, onCancel, negative: true, localize: false);
    }
}
