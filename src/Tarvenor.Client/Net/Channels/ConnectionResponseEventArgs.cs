namespace Tarvenor.Net.Channels;

/// What came from a server.
public class ConnectionResponseEventArgs : EventArgs
{
    public byte[] Data { get; init; } = [];
    public Headers Headers { get; init; } = [];

    /// The address of the request, with its query. Empty for pushes.
    public string Url { get; init; } = "";

    /// The address for logs: the query names the device, by which an account is found.
    public string Path => Url.Split('?')[0];
    /// The status of HTTP, where there is one.
    public int StatusCode { get; init; }
}
