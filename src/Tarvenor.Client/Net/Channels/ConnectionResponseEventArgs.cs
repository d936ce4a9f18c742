namespace Tarvenor.Net.Channels;

/// <summary>A response or push as it was received.</summary>
public class ConnectionResponseEventArgs : EventArgs
{
    public byte[] Data { get; init; } = [];
    public Headers Headers { get; init; } = [];

    /// <summary>The request's URL with its query. Empty for pushes.</summary>
    public string Url { get; init; } = "";

    /// <summary>The URL without its query, for logs: the query contains the device id, which identifies the account.</summary>
    public string Path => Url.Split('?')[0];
    /// <summary>The HTTP status, or 0 for a push.</summary>
    public int StatusCode { get; init; }
}
