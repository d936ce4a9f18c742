namespace Tarvenor.Net.Channels;

/// What went wrong with a request or a connection.
public class ConnectionFailureEventArgs : EventArgs
{
    /// A status of HTTP, a close code of a web socket, −1 for a broken socket, or 0 if there is none.
    public int ErrorCode { get; init; }
    public string Error { get; init; } = "";
    public string Url { get; init; } = "";

    /// The form or the body that was sent.
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    /// The body of the answer as text.
    public string Response { get; init; } = "";
}
