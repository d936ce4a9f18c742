/*
 * Carries the URL of a connection that a provider reports as closed.
 */
namespace Tarvenor.Net.Channels;

public sealed class ConnectionClosedEventArgs : EventArgs
{
    public string Url { get; init; } = "";
}
