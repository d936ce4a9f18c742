/*
 * Follows one building's work and shows its time, its progress and whether the rest is free.
 * UpdateContent finds the slot and forces a full display; after that OnFrame keeps measuring while
 * the dialog is open. UpdateRemainingSeconds moves the bar, calls Show when the second has
 * changed, and closes the inventory once less than a second is left. UiInventoryUseMultipleItems
 * reads the two public counts to work out its proposal.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Inventories;

/// Shows the work that items shall speed up. Its last minutes are a gift: then a button ends it. When it is done, the inventory closes.
public sealed class UiInventoryProgress : UiServerDrivenView
{
    const long NOT_OWNED = -1;

    /// <summary>
    /// Found once in UpdateContent, only when the inventory was opened to speed up a building, and
    /// kept until the view is disabled.
    /// </summary>
    int m_slotId = UiSelectionModel.INVALID_SLOT_ID;

    [Inject] public UiGoToSlotSignal GoToSlot { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiUseItemSignal UseItemSignal { get; set; }

    [Authored] public UiDialog m_inventoryDialog;
    [Authored] public Text m_name, m_timeUntilFree;
    [Authored] public BarPart m_progressBar;
    [Authored] public UiButton m_btFree;
    [Authored] public SceneObject m_freeContainer, m_waitingForFreeContainer;

    /// -1 until it is measured.
    public int RemainingSecondsTotal { get; private set; } = -1;
    /// Below 1 when the rest is a gift.
    public int RemainingSecondsUntilFree { get; private set; } = -1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        // once found, the work stays the same: another one must not get what was meant for it
        if (m_slotId == UiSelectionModel.INVALID_SLOT_ID && Data.StateModel.InventoryContext == UiInventoryContext.SpeedUpBuilding)
            m_slotId = ItemTargets.GetBuildingSlot(SelectionModel, Data.BuildingProgressProvider);
        if (m_slotId != UiSelectionModel.INVALID_SLOT_ID) m_name.Value = UiTextTools.GetBuildingName(Data.BuildingDataProvider.GetType(m_slotId));
        // Resetting the total makes the comparison in UpdateRemainingSeconds fail for a running
        // work, so Show runs even if the second is the same. The free window may have changed
        // meanwhile.
        RemainingSecondsTotal = -1;
        UpdateRemainingSeconds();
        base.UpdateContent(updateType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btFree.SetClickCallback(OnBtFreeFinish);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.GuardianData);
    }

    protected override void OnDisabled()
    {
        // Forgetting the slot lets the next opening look for its own building.
        m_slotId = UiSelectionModel.INVALID_SLOT_ID;
        RemainingSecondsTotal = -1;
        base.OnDisabled();
    }

    /// Before the work is found, no time left does not mean that it is done.
    protected override void OnFrame()
    {
        if (RemainingSecondsTotal >= 0 && m_inventoryDialog.IsOpen) UpdateRemainingSeconds();
    }

    void UpdateRemainingSeconds()
    {
        bool isBuilding = m_slotId != UiSelectionModel.INVALID_SLOT_ID;
        int remaining = isBuilding ? (int)Data.BuildingProgressProvider.GetRemainingTime(m_slotId) : 0;
        m_progressBar.Value = isBuilding ? Data.BuildingProgressProvider.GetProgress(m_slotId) : 0;
        // The bar is set on each call, but texts and switches only when the whole second differs.
        if (remaining != RemainingSecondsTotal) Show(remaining, GetFreeWindow());
        if (remaining < 1 && m_inventoryDialog.IsOpen) CloseInventory();
    }

    void Show(int remaining, long freeWindow)
    {
        RemainingSecondsTotal = remaining;
        RemainingSecondsUntilFree = remaining - (int)freeWindow;
        // With 400 seconds left and a window of 300, 100 remain until free and the waiting line
        // shows. At 300 left the difference is 0 and the button takes its place. A window of 0
        // shows neither.
        bool isFree = freeWindow > 0 && RemainingSecondsUntilFree <= 0;
        m_freeContainer.SetActive(isFree);
        m_waitingForFreeContainer.SetActive(freeWindow > 0 && !isFree);
        m_progressBar.Caption!.Value = Time(remaining);
        // Time casts to uint, where a negative number would wrap around to a huge one, and this
        // count does go below zero inside the free window.
        m_timeUntilFree.Value = Time(Math.Max(0, RemainingSecondsUntilFree));
    }

    static string Time(int seconds) => UiTextTools.FormatRemainingTime((uint)seconds, twoParts: true);

    /// Seconds that the builders do for nothing.
    static long GetFreeWindow() =>
        Data.ItemsDataProvider.CanUseFreeSpeedup(Data.StateModel.InventoryContext) ? Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() : 0;

    void CloseInventory()
    {
        // Inside the city the player is led to the building whose work was shown; elsewhere, or
        // without a slot, the dialog just goes one step back.
        if (ApplicationModel.InsideCity && m_slotId != UiSelectionModel.INVALID_SLOT_ID) GoToSlot.Dispatch(m_slotId, UiActionButtonType.BuildingInfo);
        else DialogManager?.GoBack();
    }

    bool OnBtFreeFinish(UiButton button)
    {
        UseItemSignal.Dispatch(NOT_OWNED, Data.ItemsDataProvider.GetFreeSpeedUpId(), 0);
        return true;
    }
}
