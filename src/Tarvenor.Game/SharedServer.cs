using System.Text.RegularExpressions;
using Tarvenor.Frame;
using Tarvenor.Server.Core.Storage;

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

    /// <summary>Fails with a message for the player if the game already runs with this folder. Both have the same login, so each would end the other's
    /// session.</summary>
    public static void KeepSecondGameOut(string folder)
    {
        try
        {
            var held = FolderLock.Take(folder, "game.lock");
            AppDomain.CurrentDomain.ProcessExit += (_, _) => held.Dispose();
        }
        catch (Exception e) when (e is (IOException and not StorageException) or UnauthorizedAccessException)
        {
            // The folder cannot be written. The game can still be played.
        }
    }

    [GeneratedRegex("[^A-Za-z0-9.-]")]
    private static partial Regex NotForFileNames { get; }
}
