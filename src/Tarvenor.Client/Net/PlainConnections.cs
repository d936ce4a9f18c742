using Tarvenor.Frame;

namespace Tarvenor.Net;

/// Keeps passwords and sessions from travelling in the clear.
static class PlainConnections
{
    /// Whether a game host is addressed without encryption: a local one, a development server, or the one whose master was named with "http".
    public static bool IsPlainHost(string host) =>
        host.Contains("localhost", StringComparison.Ordinal) || host.Contains(":8080", StringComparison.Ordinal) || IsPlainMaster(host);

    /// <param name="authority">Host and port.</param>
    public static bool IsPlainMaster(string authority) =>
        Uri.TryCreate(ClientSettings.Current.MasterUrl, UriKind.Absolute, out var master) && master.Scheme == "http" && master.Authority == authority;

    /// Throws if nothing may be sent there: without encryption only this machine is near enough.
    public static void Check(Uri address)
    {
        if (address.Scheme is "https" or "wss" || address.IsLoopback || ClientSettings.Current.AllowPlainConnections) return;
        throw new InvalidOperationException($"No connection to {address.Host} without encryption");
    }
}
