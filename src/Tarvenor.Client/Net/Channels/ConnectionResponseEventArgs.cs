namespace Tarvenor.Net.Channels;

/// What came from a server.
public class ConnectionResponseEventArgs : EventArgs
{
    public byte[] Data { get; set; } = [];
    public Headers Headers { get; set; } = [];

    /// The address of the request, with its query. Empty for pushes.
    public string Url { get; set; } = "";

    /// The status of HTTP, where there is one.
    public int StatusCode { get; set; }
}
