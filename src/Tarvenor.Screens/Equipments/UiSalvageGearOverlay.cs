/*
 * Asks before a piece is salvaged and lists its yield. Show takes the selection mark off the slot
 * and fills the popup from the piece's definition; Cancel closes it and restores the mark.
 * Confirming sends the order through GearOrders, and its callback starts the flight of the
 * materials and closes the inspector.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Asks for confirmation before a piece is destroyed, and shows the materials that it gives back. They fly away once the server has agreed.</summary>
public sealed class UiSalvageGearOverlay : GearPopup
{
    GuardianGear? m_gear;
    Action? m_closeInspector;

    [Inject] public GearOrders Orders { get; set; }
    [Inject] public GuardianGearSlotDisplaySelectionDecorationsSignal DisplayDecorationsSignal { get; set; }

    [Authored] public UiButton m_cancelButton, m_salvageButton;
    [Authored] public GearInfoComponent m_gearInfo;
    [Authored] public Text m_statusLabel;
    [Authored] public UiRewardList m_yield;

    public void Show(GuardianGear piece, Action closeInspector)
    {
        // Checked before anything is stored or dispatched, so a piece without a definition changes
        // nothing.
        if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is not { } plan) return;
        (m_gear, m_closeInspector) = (piece, closeInspector);
        DisplayDecorationsSignal.Dispatch(piece, false);
        Open();
        m_gearInfo.UpdateContent(piece.Modifiers, piece.GuardianId, plan, showBoundState: true);
        m_yield.SetRewards([.. plan.SalvageAmounts.Select(yield =>
            new Resp.Reward { category = "RESOURCE", type = UiEnumHelper.ConvertToString(yield.Resource), amount = (int)yield.Amount })]);
        m_statusLabel.Value = UiTextTools.Localize(piece.State == UiGuardianGearState.Equipped ? "base.guardians.equipped" : "base.guardians.selected");
        m_salvageButton.SetOrder(GearOrders.KeyOf(piece));
    }

    /// <summary>Returns to the inspector, and marks the slot of the piece again. Returns false if the question was closed already.</summary>
    public bool Cancel()
    {
        // The mark is restored only by the call that really closed the popup.
        if (!ClosePopup()) return false;
        if (m_gear is { } piece) DisplayDecorationsSignal.Dispatch(piece, true);
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_cancelButton.SetClickCallback(_ => Cancel());
        m_salvageButton.SetClickCallback(OnSalvageClicked);
    }

    bool OnSalvageClicked(UiButton button)
    {
        if (m_gear is not { } piece) return false;
        // Copied now, because Show may store another piece's callback before the server answers.
        // The order must close the inspector that it was started from.
        var closeInspector = m_closeInspector;
        return Orders.Salvage(piece, done: () =>
        {
            // If the popup has been closed or shows another piece by now, m_yield no longer
            // belongs to this order, so nothing flies. The inspector is closed in either case.
            if (IsOpen && piece == m_gear) m_yield.AnimatedToInventory();
            closeInspector?.Invoke();
        });
    }
}
