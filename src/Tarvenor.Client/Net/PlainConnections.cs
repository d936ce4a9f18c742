using Tarvenor.Frame;

namespace Tarvenor.Net;

/// Decides which hosts may be reached without encryption.
static class PlainConnections
{
    /// Whether the URL of a game host starts with "http" or "ws": for local and development servers, and if the master server's URL does.
    public static bool IsPlainHost(string host) =>
        host.Contains("localhost", StringComparison.Ordinal) || host.Contains(":8080", StringComparison.Ordinal) || IsPlainMaster(host);

    /// <param name="authority">Host and port.</param>
    public static bool IsPlainMaster(string authority) =>
        Uri.TryCreate(ClientSettings.Current.MasterUrl, UriKind.Absolute, out var master) && master.Scheme == "http" && master.Authority == authority;

    /// Throws for an unencrypted connection to another machine, unless the settings allow it.
    public static void Check(Uri address)
    {
        if (address.Scheme is "https" or "wss" || address.IsLoopback || ClientSettings.Current.AllowPlainConnections) return;
        throw new InvalidOperationException($"No connection to {address.Host} without encryption");
    }
}
