namespace Tarvenor.Net.Channels;

/// Describes a failed request or connection.
public class ConnectionFailureEventArgs : EventArgs
{
    /// An HTTP status, a web socket close code, −1 for a socket error, or 0 if there is none.
    public int ErrorCode { get; init; }
    public string Error { get; init; } = "";
    public string Url { get; init; } = "";

    /// The form or body that was sent.
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    /// The body of the response as text.
    public string Response { get; init; } = "";
}
