namespace Tarvenor.Net.Channels;

public sealed class CommunicationResponseEventArgs : ConnectionResponseEventArgs
{
    /// <summary>The tracked requests that this response belongs to. Set by the gateway.</summary>
    internal IReadOnlyList<AnswerWatch.Watched>? Requests { get; set; }

    /// <summary>A later question has made the content useless. Set by the gateway.</summary>
    internal bool IsOvertaken { get; set; }
}
