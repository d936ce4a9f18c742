/*
 * Uses the free speed-up item on each building slot whose remaining work time is within the free
 * limit. The signal does not carry the slot, so Execute passes it through shared state: the
 * inventory context once, and ItemTargetId anew before each dispatch.
 */
using System.Globalization;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Hud.Items;

namespace Tarvenor.Ui.Hud.Works;

/// <summary>Finishes all building work whose remaining time is free.</summary>
public sealed class FinishFreeFinishableTasksCommand : Command
{
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }
    [Inject] public IStartupDataProvider StartupDataProvider { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiUseItemSignal UseItemSignal { get; set; }

    public override void Execute()
    {
        // Copied into an array, since finishing work may change which slots are busy while the
        // loop runs.
        int[] slots = [.. BuildingDataProvider.GetNonIdleSlots()];
        if (slots.Length == 0) return;
        StateModel.InventoryContext = UiInventoryContext.SpeedUpBuilding;       // determines the target of the item
        // The filter runs lazily, so each slot is checked just before its turn.
        foreach (int slot in slots.Where(IsFree))
        {
            SelectionModel.ItemTargetId = slot.ToString(CultureInfo.InvariantCulture);
            UseItemSignal.Dispatch(UiUseItemCommand.NOT_OWNED, ItemsDataProvider.GetFreeSpeedUpId(), 0);
        }
        StateModel.InventoryContext = UiInventoryContext.Invalid;
    }

    /// <summary>
    /// The limit itself counts as free: at 300 seconds, 300 passes and 301 does not.
    /// </summary>
    bool IsFree(int slot) => BuildingProgressProvider.GetRemainingTime(slot) <= StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs();
}
