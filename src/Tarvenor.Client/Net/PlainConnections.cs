using Tarvenor.Frame;

namespace Tarvenor.Net;

/// Keeps passwords and sessions from travelling in the clear.
static class PlainConnections
{
    /// Throws if nothing may be sent there: without encryption only this machine is near enough.
    public static void Check(Uri address)
    {
        if (address.Scheme is "https" or "wss" || address.IsLoopback || ClientSettings.Current.AllowPlainConnections) return;
        throw new InvalidOperationException($"No connection to {address.Host} without encryption");
    }
}
