/*
 * Shows the order that the selected building is working on and keeps its bar moving between data
 * updates. UpdateContent takes the type from UiBarracks, stores it, and fills the slot, the amount
 * and the two buttons with it. OnFrame then refreshes only the bar, for the stored type. The
 * cancel button asks for confirmation first and sends the order through TroopOrders.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The running order of the barracks or the stronghold, with the buttons that speed it up and cancel it.</summary>
public sealed class UiBarracksProgress : UiServerDrivenView
{
    UiTroopId m_troopType;

    [Inject] public TroopOrders Orders { get; set; }

    [Authored] public UiTroopSlot3 m_troop;
    [Authored] public Text m_amount;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public UiSpeedUpButton m_btSpeedUp;
    [Authored] public UiButton m_btCancel;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var type = UiBarracks.TypeInProduction;
        // In its last moment an order no longer counts as running; it stays on display until the server reports its end.
        if (type == UiTroopId.INVALID) return;
        m_troopType = type;
        m_troop.SetTroopType(type, 0);
        m_amount.Value = UiTextTools.FormatProducedAmount(Data.TroopProgressProvider.GetProducedAmount(type));
        m_btSpeedUp.SetInventoryContext(UiInventoryContext.SpeedUpTrain, UiSelectionModel.INVALID_SLOT_ID, troopId: type);
        m_btSpeedUp.SetTargetTime(Data.TroopProgressProvider.GetFinishedTime(type));
        m_btCancel.SetOrder(TroopOrders.KeyOf(type));
        UpdateBar();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btCancel.SetClickCallback(OnBtCancel);
        UpdateEventType(UiLogicEventType.TroopData);
    }

    protected override void OnFrame() => UpdateBar();

    protected override void OnDisabled()
    {
        // Forgets the order, so a panel that is shown again does not start from the type of an
        // earlier one.
        m_troopType = UiTroopId.INVALID;
        base.OnDisabled();
    }

    void UpdateBar()
    {
        var progress = Data.TroopProgressProvider;
        float rest = progress.GetRemainingSeconds(m_troopType);
        // A negative rest leaves the bar as it was last drawn, while 0 is still drawn. The cast
        // drops the fraction, so 12.9 seconds are passed on as 12.
        if (rest >= 0) m_progressBar.ShowWork((long)rest, progress.GetProgress(m_troopType));
    }

    bool OnBtCancel(UiButton button)
    {
        // The player answers later, when the field may already hold another type, so the callback
        // keeps its own copy. It also asks again whether that type is still in production, and
        // sends nothing if the order ended while the box was open.
        var type = m_troopType;
        MessageBox?.ShowDialog("base.ui.confirm_canceltroopproduction_headline", "base.ui.confirm_cancetroopproduction_message",
            _ => Data.TroopProgressProvider.IsProducing(type) && Orders.CancelTraining(type), null, negative: true);
        return true;
    }
}
