/*
 * Binds the signal for a received event to the command that changes the model, and registers the
 * model and, under its interface, the service.
 */
namespace Tarvenor.Model.ContinuousEvents;

/// <summary>Events that come again and again.</summary>
public sealed class ContinuousEventsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ContinuousEventsReponseReceivedSignal, ContinuousEventsResponseReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<ContinuousEventsModel>();
    public void MapServices(Binder binder) => binder.Single<IContinuousEventsService, ContinuousEventsService>();
}
