namespace Tarvenor.Model.Gear;

/// <summary>Fetches the inventory of gear, unless it is loaded.</summary>
public sealed class RequestGuardianGearUnequippedListCommand : Command
{
    [Inject] public GuardianGearDataModel Model { get; set; }
    [Inject] public GearOrders Orders { get; set; }

    public override void Execute()
    {
        Model.IsUnequippedGearWanted = true;
        if (!Model.IsUnequippedGearInitialized) Orders.LoadInventory();
    }
}
