/*
 * Routes what HelpRequestsService receives into the single HelpRequestsModel: a whole list goes
 * through HelpRequestsModelUpdateCommand, and a single request through
 * HelpRequestModelUpdateOneCommand. HelpOrders is the player's way to send help.
 */
namespace Tarvenor.Model.HelpRequests;

/// <summary>Help among members of an alliance.</summary>
public sealed class HelpRequestsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<HelpRequestsServiceChangedSignal, HelpRequestsModelUpdateCommand>();
        commands.Bind<HelpRequestServiceOneChangedSignal, HelpRequestModelUpdateOneCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<HelpRequestsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IHelpRequestsService, HelpRequestsService>();
        binder.Single<HelpOrders>();
    }
}
