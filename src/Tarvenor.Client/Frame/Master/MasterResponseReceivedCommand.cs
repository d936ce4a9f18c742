/*
 * Carries the player from the master server's answer to the login at the game server. Execute
 * first checks the address, then stores account and host in the preferences, and last dispatches
 * the login request. An unusable address ends it before anything is stored, with an error that
 * offers a retry.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;

namespace Tarvenor.Frame.Master;

/// <summary>Keeps what the master server gave, and logs in at the host that it named.</summary>
public sealed class MasterResponseReceivedCommand : Command
{
    [Inject] public MasterDirectPlayResponse MasterDirectPlayResponse { get; set; }
    [Inject] public RequestLoginSignal RequestLoginSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        var response = MasterDirectPlayResponse;
        if (!Uri.TryCreate(response.url, UriKind.Absolute, out var url) || url.Host.Length == 0)
        {
            GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.gameserver_login_request", true, true, "", GameErrorCallbackType.Retry));
            return;
        }
        // A market that is already set stays, unless this is the account's first login.
        if (GameConfig.GetMarket().Length == 0 || response.firstLogin) GameConfig.SetMarket(response.marketId);
        TvPlayerPrefs.UserName = response.name;
        TvPlayerPrefs.EncodedPassword = response.password;
        // The port is left out here but may be part of the login host: for localhost with port
        // 8080 the preferences keep "localhost", while the login goes to "localhost:8080".
        TvPlayerPrefs.HostName = url.Host;
        if (response.restoredFrom > 0) ShowRestoreNoticeCommand.Remember(response.restoredFrom);
        TvPlayerPrefs.Save();
        RequestLoginSignal.Dispatch(new(GetUrlForHost(url), response.name, response.password, response.guest));
    }

    /// <summary>Only a server on this machine, or the one that the player has named, keeps its port.</summary>
    internal static string GetUrlForHost(Uri url) =>
        url.Host.Contains("localhost") ? $"{url.Host}:{url.Port}" : PlainConnections.IsPlainMaster(url.Authority) ? url.Authority : url.Host;
}
