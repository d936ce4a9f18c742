/*
 * Wires up the rally feature: RallyService dispatches the response signals, and the commands bound
 * here write their payloads to RallyModel. The overview signal comes from the UI instead and only
 * marks rallies as seen.
 */
namespace Tarvenor.Model.Rallies;

/// <summary>Rallies of the alliance.</summary>
public sealed class RallyBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponseRallyInfoSignal, RallyModelUpdateCommand>();
        commands.Bind<ResponseRallyDetailListSignal, RallyDetailListUpdateCommand>();
        commands.Bind<ResponseRallyDetailSignal, RallyDetailUpdateCommand>();
        commands.Bind<RallyOverviewIsShownSignal, RallyDetailsIsShownCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<RallyModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IRallyService, RallyService>();
        binder.Single<RallyOrders>();
    }
}
