/*
 * Hosts the alliance dialogs in one shared frame with a title, an error line, a cancel button and
 * a plain and a priced confirm button. On waking, it hands itself and the matching entry to the
 * dialogs; when listeners are added, it wires the buttons and opens the type held in the selection
 * model. Clicks go to m_currentDialog, whose answer is returned to the button. The dialogs in turn
 * call SetErrorText, SetCost, SetOrder and Close on this frame.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>The frame around the small dialogs about alliances: create, search, edit, disband, and those about a member.
/// The selection model determines which one is shown.</summary>
public sealed class UiAllianceOverlay : UiServerDrivenView
{
    [Authored] public Text m_title, m_errorText;
    [Authored] public UiButton m_cancelButton, m_confirmButton;
    [Authored] public ButtonPart m_confirmLook;
    [Authored] public UiInstantButton m_confirmWithCostButton;
    [Authored] public AllianceOverlayEntry[] m_allianceOverlayEntries = [];
    [Authored] public Animator[] m_buttonFlashAnimators = [];

    /// <summary>
    /// Null until a type has been found among the entries; until then, clicks are answered with
    /// false.
    /// </summary>
    UiAllianceOverlayDialog? m_currentDialog;

    public void OpenOverlayByType(AllianceOverlayType type)
    {
        // The reset comes before the wanted dialog is activated at the end, so that it cannot wipe
        // out the hint or price that the dialog sets itself.
        SetErrorText("");
        SetCost(0);
        foreach (var entry in m_allianceOverlayEntries) entry.m_overlayDialog.SceneObject.SetActive(false);
        if (Array.Find(m_allianceOverlayEntries, entry => entry.m_overlayType == type) is not { } wanted) return;
        m_currentDialog = wanted.m_overlayDialog;
        m_title.Value = UiTextTools.Localize(wanted.m_titleLocakey);
        m_title.Color = wanted.m_negativeTitle ? Theme.Negative : Theme.Title.Color;
        m_confirmLook.Caption!.Value = UiTextTools.Localize(wanted.m_confirmBtnKey == "" ? "base.ui.confirm" : wanted.m_confirmBtnKey);
        m_confirmLook.Kind = wanted.m_negativeTitle ? ButtonKind.Red : ButtonKind.Green;
        m_currentDialog.SceneObject.SetActive(true);
    }

    /// <summary>Sets the line for hints, warnings and errors.</summary>
    public void SetErrorText(string text)
    {
        m_errorText.Value = text;
        m_errorText.SceneObject.SetActive(text != "");
    }

    /// <summary>Replaces the plain confirm button by one with a price.</summary>
    public void SetCost(int cost)
    {
        // A cost of 0 or less leaves the plain button active, 1 or more the priced one, so one of
        // the two remains after each call.
        if (cost > 0) m_confirmWithCostButton.SetCost(cost, seconds: 0, includeRequiredResources: false);
        m_confirmWithCostButton.SceneObject.SetActive(cost > 0);
        m_confirmButton.SceneObject.SetActive(cost < 1);
    }

    /// <summary>Shows the confirm button as busy while this order is pending.</summary>
    public void SetOrder(OrderKey? key)
    {
        // Both buttons get the key, whichever is visible, so a later SetCost can swap them without
        // losing the pending order.
        m_confirmButton.SetOrder(key);
        m_confirmWithCostButton.m_button.SetOrder(key);
    }

    public void Close() => OverlayStack?.Close(OverlayType.AllianceInfo, immediate: false);

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var entry in m_allianceOverlayEntries)
        {
            (entry.m_overlayDialog.AllianceOverlay, entry.m_overlayDialog.AllianceOverlayStaticData) = (this, entry);
            // Confirming in a text field acts like the confirm button. Inactive objects are
            // included because a dialog that is not shown is inactive.
            List<InputField> fields = [];
            entry.m_overlayDialog.GetAllInChildren(fields, inactive: true);
            fields.ConfirmWith(PressConfirm);
        }
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_cancelButton.SetClickCallback(OnCancel);
        m_confirmButton.SetClickCallback(OnConfirm);
        // The priced button also gets the current dialog's CheckInput, so that input can be
        // refused before the price is dealt with.
        m_confirmWithCostButton.SetSuccessClickCallback(
            OnConfirm, () => UiTextTools.Localize("base.alliances.overlay_title_create"), () => m_currentDialog?.CheckInput() ?? false);
        m_confirmWithCostButton.SetFailureClickCallback(OnCancel);
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.AddFlashAnimator(animator);
        OpenOverlayByType(SelectionModel.AllianceOverlayData.m_overlayToOpen);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    void PressConfirm()
    {
        // The priced button gets the click only if the plain one does not take it.
        if (!m_confirmButton.PerformClick()) m_confirmWithCostButton.m_button.PerformClick();
    }

    bool OnConfirm(UiButton button) => m_currentDialog?.OnConfirmClicked(button) ?? false;
    bool OnCancel(UiButton button) => m_currentDialog?.OnCancelClicked(button) ?? false;
}
