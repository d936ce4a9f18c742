namespace Tarvenor.Net.Channels;

public sealed class CommunicationResponseEventArgs : ConnectionResponseEventArgs
{
    /// The tracked requests that this response belongs to. Set by the gateway.
    internal IReadOnlyList<AnswerWatch.Watched>? Requests { get; set; }
}
