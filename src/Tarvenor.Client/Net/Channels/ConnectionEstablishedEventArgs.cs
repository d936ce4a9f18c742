/*
 * Carries the URL of a connection that a provider reports as established.
 */
namespace Tarvenor.Net.Channels;

public sealed class ConnectionEstablishedEventArgs : EventArgs
{
    public string Url { get; init; } = "";
}
