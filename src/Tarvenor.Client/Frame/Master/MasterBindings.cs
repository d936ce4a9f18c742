using Tarvenor.Frame.Application;

namespace Tarvenor.Frame.Master;

/// The server that knows the accounts.
public sealed class MasterBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<MasterServiceResponseSignal, MasterResponseReceivedCommand>();
        commands.Bind<SceneSwitchedSignal, ShowRestoreNoticeCommand>();
    }
}
