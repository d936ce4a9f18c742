namespace Tarvenor.Net.Channels;

/// <summary>Describes a failed request or connection.</summary>
public class ConnectionFailureEventArgs : EventArgs
{
    /// <summary>An HTTP status, a web socket close code, −1 for a socket error, or 0 if there is none.</summary>
    public int ErrorCode { get; init; }
    public string Error { get; init; } = "";
    public string Url { get; init; } = "";

    /// <summary>The form or body that was sent.</summary>
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    /// <summary>The body of the response as text.</summary>
    public string Response { get; init; } = "";
}
