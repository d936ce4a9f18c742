/*
 * Wires up the gear code. Each signal is tied to the command that handles it, and the commands get
 * the data model and the orders injected. Model, service and orders are bound with Single, because
 * the commands write into the same model that the rest of the client reads.
 */
namespace Tarvenor.Model.Gear;

/// <summary>The gear of the guardians.</summary>
public sealed class GuardianGearBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<GuardianGearCraftingProgressListReceivedSignal, UpdateGuardianGearCraftingProgressListCommand>();
        commands.Bind<GuardianGearClaimedMessageReceivedSignal, GuardianGearClaimedMessageReceivedCommand>();
        commands.Bind<GuardianGearListReceivedSignal, GuardianGearListReceivedCommand>();
        commands.Bind<GuardianGearChangedMessageReceivedSignal, GuardianGearChangedMessageReceivedCommand>();
        // Unlike the four signals above, this one is not dispatched by GuardianGearService; its
        // command sends a request only while the inventory is not loaded.
        commands.Bind<RequestGuardianGearUnequippedListSignal, RequestGuardianGearUnequippedListCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<GuardianGearDataModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IGuardianGearService, GuardianGearService>();
        binder.Single<GearOrders>();
    }
}
