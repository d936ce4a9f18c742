/*
 * Lets a play answer from the master server start the game login, and a scene switch run the
 * restore notice.
 */
using Tarvenor.Frame.Application;

namespace Tarvenor.Frame.Master;

/// <summary>The server that knows the accounts.</summary>
public sealed class MasterBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<MasterServiceResponseSignal, MasterResponseReceivedCommand>();
        commands.Bind<SceneSwitchedSignal, ShowRestoreNoticeCommand>();
    }
}
