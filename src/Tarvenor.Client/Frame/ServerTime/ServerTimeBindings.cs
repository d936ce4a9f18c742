/*
 * Routes an answer's time to UpdateServerTimeCommand and each second that ServerTimeModel ticks to
 * OneSecondPassedCommand, and registers that model for injection.
 */
namespace Tarvenor.Frame.ServerTime;

/// <summary>The server's clock.</summary>
public sealed class ServerTimeBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponseServerTimeUpdateSignal, UpdateServerTimeCommand>();
        commands.Bind<OneSecondPassedSignal, OneSecondPassedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<ServerTimeModel>();
}
