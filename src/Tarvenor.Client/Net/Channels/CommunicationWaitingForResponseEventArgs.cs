namespace Tarvenor.Net.Channels;

public sealed class CommunicationWaitingForResponseEventArgs : EventArgs
{
    public string Url { get; set; } = "";
    public bool IsWaiting { get; set; }
}
