/*
 * Tells listeners that a slow request has started or stopped keeping the user waiting.
 */
namespace Tarvenor.Net.Channels;

public sealed class CommunicationWaitingForResponseEventArgs : EventArgs
{
    public string Url { get; init; } = "";
    public bool IsWaiting { get; init; }
}
