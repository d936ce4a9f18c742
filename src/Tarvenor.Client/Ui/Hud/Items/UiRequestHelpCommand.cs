using Tarvenor.Model.Buildings;
using Tarvenor.Model.Troops;

namespace Tarvenor.Ui.Hud.Items;

/// Asks the alliance for help with a work.
public sealed class UiRequestHelpCommand : Command
{
    [Inject] public UiInventoryContext InventoryContext { get; set; }
    [Inject] public int BuildingSlot { get; set; }
    [Inject] public IBuildingsService BuildingsService { get; set; }
    [Inject] public ITroopService TroopService { get; set; }

    public override void Execute()
    {
        if (InventoryContext == UiInventoryContext.SpeedUpBuilding) BuildingsService.RequestHelp(BuildingSlot);
        else if (InventoryContext == UiInventoryContext.SpeedUpHeal) TroopService.RequestHealingHelp();
    }
}
