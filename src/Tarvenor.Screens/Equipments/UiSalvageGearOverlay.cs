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

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_cancelButton.SetClickCallback(OnCancelClicked);
        m_salvageButton.SetClickCallback(OnSalvageClicked);
    }

    bool OnCancelClicked(UiButton button)
    {
        ClosePopup();
        if (m_gear is { } piece) DisplayDecorationsSignal.Dispatch(piece, true);
        return true;
    }

    bool OnSalvageClicked(UiButton button) => m_gear is { } piece && Orders.Salvage(piece, done: () => ShowSalvaged(piece));

    /// <summary>By the time of the answer, the player may have left or selected another piece.</summary>
    void ShowSalvaged(GuardianGear piece)
    {
        if (!IsOpen || piece != m_gear) return;
        m_yield.AnimatedToInventory();
        m_closeInspector?.Invoke();
    }
}
