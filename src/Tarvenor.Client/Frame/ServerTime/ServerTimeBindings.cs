namespace Tarvenor.Frame.ServerTime;

/// The server's clock.
public sealed class ServerTimeBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponseServerTimeUpdateSignal, UpdateServerTimeCommand>();
        commands.Bind<OneSecondPassedSignal, OneSecondPassedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<ServerTimeModel>();
}
