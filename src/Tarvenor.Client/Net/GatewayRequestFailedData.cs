namespace Tarvenor.Net;

/// Describes a failed request.
public sealed record GatewayRequestFailedData
{
    public string Error { get; init; } = "";

    /// The HTTP status, or 0 if the server has not answered.
    public int ErrorCode { get; init; }
    public string Url { get; init; } = "";

    /// The form that was sent, or details of the master server's error.
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    public bool IsOfLogin => Url.Contains("/login");

    /// For a response that does not contain what was requested.
    public static GatewayRequestFailedData Useless(string url) => new() { Url = url, Error = "The answer is of no use" };
}
