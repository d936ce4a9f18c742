using Tarvenor.Frame;

namespace Tarvenor.Net;

/// <summary>Decides which hosts may be reached without encryption.</summary>
static class PlainConnections
{
    /// <summary>Whether the URL of a game host starts with "http" or "ws": for local and development servers, and if the master server's URL does.</summary>
    public static bool IsPlainHost(string host) =>
        host.Contains("localhost", StringComparison.Ordinal) || host.Contains(":8080", StringComparison.Ordinal) || IsPlainMaster(host);

    /// <param name="authority">Host and port.</param>
    public static bool IsPlainMaster(string authority) =>
        Uri.TryCreate(ClientSettings.Current.MasterUrl, UriKind.Absolute, out var master) && master.Scheme == "http" && master.Authority == authority;

    /// <summary>Throws for an unencrypted connection to another machine, unless the settings allow it.</summary>
    public static void Check(Uri address)
    {
        if (address.Scheme is "https" or "wss" || address.IsLoopback || ClientSettings.Current.AllowPlainConnections) return;
        throw new InvalidOperationException($"No connection to {address.Host} without encryption");
    }
}
