using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Chats;
using Tarvenor.Net;

namespace Tarvenor.Frame.Application;

/// <summary>Notes when the player left, and lets go of all servers.</summary>
public sealed class GameQuitCommand : Command
{
    [Inject] public IServerGateway ServerGateway { get; set; }
    [Inject(ServerGatewayTypes.MASTER)] public IServerGateway MasterServerGateway { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        if (LoginModel.IsLoggedInCompletedAndDynamicDataRecieved) TvPlayerPrefs.PausedServerTime = ServerTimeModel.CurrentTime;
        MainThreadQueue.Instance?.Pause(pause: true, blocked: true);        // an answer that comes now has nobody to go to
        ServerGateway.Destroy();
        MasterServerGateway.Destroy();
        ChatConnectionManager.Destroy();
    }
}
