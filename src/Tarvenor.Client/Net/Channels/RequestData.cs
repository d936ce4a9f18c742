namespace Tarvenor.Net.Channels;

/// <summary>A queued or active request.</summary>
sealed class RequestData
{
    public string Url { get; set; } = "";

    /// <summary>A form (dictionary), a byte array or a string.</summary>
    public object Payload { get; set; } = "";
    public string ContentType { get; set; } = "";
    public string? AuthUser { get; set; }
    public string? AuthPassword { get; set; }
    public bool ShowLoadingIndicatorOnDelay { get; set; }

    /// <summary>Whether both requests can share one response. Forms are compared by reference.</summary>
    public bool IsSameAs(RequestData other) =>
        Url == other.Url && ContentType == other.ContentType && AuthUser == other.AuthUser && AuthPassword == other.AuthPassword &&
        IsSamePayload(Payload, other.Payload);

    public static bool IsSamePayload(object payload, object other) => (payload, other) switch
    {
        (byte[] a, byte[] b) => a.AsSpan().SequenceEqual(b),
        (string a, string b) => a == b,
        _ => ReferenceEquals(payload, other),
    };

    /// <summary>Also clears the sender's form, since it may contain a password.</summary>
    public void Reset()
    {
        (Payload as Dictionary<string, string>)?.Clear();
        Url = ContentType = "";
        Payload = "";
        AuthUser = AuthPassword = null;
    }
}
