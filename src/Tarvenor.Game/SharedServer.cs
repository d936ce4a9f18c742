using System.Text.RegularExpressions;
using Tarvenor.Frame;

namespace Tarvenor.Game;

/// <summary>Connects to a game server that is already running, on this machine or another one, instead of starting one.</summary>
static partial class SharedServer
{
    /// <summary>Returns the data folder to use. Each server has a separate one, because the stored login and definitions belong to its world.</summary>
    public static string Use(Uri server, string dataFolder)
    {
        string root = server.GetLeftPart(UriPartial.Authority);
        bool isExposed = server.Scheme == Uri.UriSchemeHttp && !server.IsLoopback;
        if (isExposed) EngineLog.Print($"Warning: the connection to {server.Host} is not encrypted. Use it only in a network that you trust.");
        ClientSettings.Current = ClientSettings.Current with
        {
            MasterUrl = $"{root}/master",
            NamedServer = root,
            SupportUrl = $"{root}/help",
            RemoteAssetUrl = $"{root}/AssetBundles",
            AllowPlainConnections = isExposed,
        };
        Device.HostIsLocal = server.IsLoopback;
        return Path.Combine(dataFolder, "servers", NotForFileNames.Replace($"{server.Host}_{server.Port}", "_"));
    }

    [GeneratedRegex("[^A-Za-z0-9.-]")]
    private static partial Regex NotForFileNames { get; }
}
