namespace Tarvenor.Net.Channels;

public sealed class CommunicationResponseEventArgs : ConnectionResponseEventArgs
{
    /// The watched requests that this is the answer to. The gateway notes them.
    internal IReadOnlyList<AnswerWatch.Watched>? Requests { get; set; }
}
