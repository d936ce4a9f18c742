/*
 * Passes a request for help to the building or the troop orders, depending on what the inventory
 * was opened for. The slot matters only for buildings; in other contexts than these two nothing is
 * sent.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Troops;

namespace Tarvenor.Ui.Hud.Items;

/// <summary>Asks the alliance for help with a work.</summary>
public sealed class UiRequestHelpCommand : Command
{
    [Inject] public UiInventoryContext InventoryContext { get; set; }
    [Inject] public int BuildingSlot { get; set; }
    [Inject] public BuildingOrders BuildingOrders { get; set; }
    [Inject] public TroopOrders TroopOrders { get; set; }

    public override void Execute()
    {
        if (InventoryContext == UiInventoryContext.SpeedUpBuilding) BuildingOrders.RequestHelp(BuildingSlot);
        else if (InventoryContext == UiInventoryContext.SpeedUpHeal) TroopOrders.RequestHealingHelp();
    }
}
