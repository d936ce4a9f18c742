using Tarvenor.Model.Buildings;

namespace Tarvenor.Ui.Hud.Items;

/// Asks the alliance for help with a work.
public sealed class UiRequestHelpCommand : Command
{
    [Inject] public UiInventoryContext InventoryContext { get; set; }
    [Inject] public int BuildingSlot { get; set; }
    [Inject] public IBuildingsService BuildingsService { get; set; }

    public override void Execute()
    {
        if (InventoryContext == UiInventoryContext.SpeedUpBuilding) BuildingsService.RequestHelp(BuildingSlot);
    }
}
