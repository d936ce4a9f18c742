namespace Tarvenor.Net;

/// <summary>Describes a failed request.</summary>
public sealed record GatewayRequestFailedData
{
    public string Error { get; init; } = "";

    /// <summary>The HTTP status, or 0 if the server has not answered.</summary>
    public int ErrorCode { get; init; }
    public string Url { get; init; } = "";

    /// <summary>The form that was sent, or details of the master server's error.</summary>
    public Dictionary<string, string>? Arguments { get; init; }
    public byte[]? Message { get; init; }

    public bool IsOfLogin => Url.Contains("/login");

    /// <summary>For a response that does not contain what was requested.</summary>
    public static GatewayRequestFailedData Useless(string url) => new() { Url = url, Error = "The answer is of no use" };
}
