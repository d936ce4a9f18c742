namespace Tarvenor.Net.Channels;

/// A queued or active request.
sealed class RequestData
{
    public string Url { get; set; } = "";

    /// A form (dictionary), a byte array or a string.
    public object Payload { get; set; } = "";
    public string ContentType { get; set; } = "";
    public string? AuthUser { get; set; }
    public string? AuthPassword { get; set; }
    public bool ShowLoadingIndicatorOnDelay { get; set; }

    /// Whether both requests can share one response. Forms are compared by reference.
    public bool IsSameAs(RequestData other) =>
        Url == other.Url && ContentType == other.ContentType && AuthUser == other.AuthUser && AuthPassword == other.AuthPassword &&
        IsSamePayload(Payload, other.Payload);

    public static bool IsSamePayload(object payload, object other) => (payload, other) switch
    {
        (byte[] a, byte[] b) => a.AsSpan().SequenceEqual(b),
        (string a, string b) => a == b,
        _ => ReferenceEquals(payload, other),
    };

    /// Also clears the sender's form, since it may contain a password.
    public void Reset()
    {
        (Payload as Dictionary<string, string>)?.Clear();
        Url = ContentType = "";
        Payload = "";
        AuthUser = AuthPassword = null;
    }
}
