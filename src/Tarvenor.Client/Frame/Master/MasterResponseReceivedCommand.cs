using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Prefs;

namespace Tarvenor.Frame.Master;

/// Keeps what the master server gave, and logs in at the host that it named.
public sealed class MasterResponseReceivedCommand : Command
{
    [Inject] public MasterDirectPlayResponse MasterDirectPlayResponse { get; set; }
    [Inject] public RequestLoginSignal RequestLoginSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Execute()
    {
        var response = MasterDirectPlayResponse;
        var url = new Uri(response.url, UriKind.Absolute);
        if (GameConfig.GetMarket().Length == 0 || response.firstLogin) GameConfig.SetMarket(response.marketId);
        TvPlayerPrefs.UserName = response.name;
        TvPlayerPrefs.EncodedPassword = response.password;
        TvPlayerPrefs.HostName = url.Host;
        TvPlayerPrefs.Save();
        RequestLoginSignal.Dispatch(new(GetUrlForHost(url), response.name, response.password, response.guest));
    }

    /// Only a server on this machine has a port of its own.
    internal static string GetUrlForHost(Uri url) => url.Host.Contains("localhost") ? $"{url.Host}:{url.Port}" : url.Host;
}
