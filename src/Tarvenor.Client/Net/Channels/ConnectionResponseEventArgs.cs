namespace Tarvenor.Net.Channels;

/// A response or push as it was received.
public class ConnectionResponseEventArgs : EventArgs
{
    public byte[] Data { get; init; } = [];
    public Headers Headers { get; init; } = [];

    /// The request's URL with its query. Empty for pushes.
    public string Url { get; init; } = "";

    /// The URL without its query, for logs: the query contains the device id, which identifies the account.
    public string Path => Url.Split('?')[0];
    /// The HTTP status, or 0 for a push.
    public int StatusCode { get; init; }
}
