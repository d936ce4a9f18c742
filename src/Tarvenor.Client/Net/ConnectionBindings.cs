using Tarvenor.Net.Push;

namespace Tarvenor.Net;

/// The way to the game server. The gateway gets its address and its channel when the player logs in.
public sealed class ConnectionBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<PauseIncomingNotificationsSignal, PauseIncomingNotificationsCommand>();

    public void MapServices(Binder binder)
    {
        binder.Single<ResponseObjectPoolManager>();
        binder.Single<IGameDataFactory>(b => new ProtobufGameDataFactory(b.Get<ResponseObjectPoolManager>()));
        binder.Single<IServerGateway>(b => new ProtobufServerGateway(b.Get<IGameDataFactory>()));
        binder.Single<AnswerWatch>();
        binder.Single<NotificationConnectionManager>();
        binder.Value<CreateWebSocket>(url => new QuickwireWebSocket(url));
    }
}
