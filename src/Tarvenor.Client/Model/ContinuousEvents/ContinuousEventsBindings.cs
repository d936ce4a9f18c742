namespace Tarvenor.Model.ContinuousEvents;

/// Events that come again and again.
public sealed class ContinuousEventsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<ContinuousEventsReponseReceivedSignal, ContinuousEventsResponseReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<ContinuousEventsModel>();
    public void MapServices(Binder binder) => binder.Single<IContinuousEventsService, ContinuousEventsService>();
}
