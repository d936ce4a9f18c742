using Tarvenor.Model.Chats;
using Tarvenor.Net;

namespace Tarvenor.Frame.Application;

/// Lets go of all servers.
public sealed class GameQuitCommand : Command
{
    [Inject] public IServerGateway ServerGateway { get; set; }
    [Inject(ServerGatewayTypes.MASTER)] public IServerGateway MasterServerGateway { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }

    public override void Execute()
    {
        MainThreadQueue.Instance?.Pause(pause: true, blocked: true);        // an answer that comes now has nobody to go to
        ServerGateway.Destroy();
        MasterServerGateway.Destroy();
        ChatConnectionManager.Destroy();
    }
}
