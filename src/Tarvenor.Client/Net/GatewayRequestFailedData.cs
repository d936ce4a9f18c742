namespace Tarvenor.Net;

/// A request that failed.
public sealed record GatewayRequestFailedData
{
    public string Error { get; init; } = "";

    /// The status of HTTP, or 0 when there was no answer.
    public int ErrorCode { get; init; }
    public string Url { get; init; } = "";

    /// The form that was sent, or facts about the error that the master server tells.
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    public bool IsOfLogin => Url.Contains("/login");

    /// An answer came, but not the one that was asked for.
    public static GatewayRequestFailedData Useless(string url) => new() { Url = url, Error = "The answer is of no use" };
}
