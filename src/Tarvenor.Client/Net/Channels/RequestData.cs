namespace Tarvenor.Net.Channels;

/// A request that waits in a queue or for its answer.
sealed class RequestData
{
    public string Url { get; set; } = "";

    /// A form, bytes or a text.
    public object Payload { get; set; } = "";
    public string ContentType { get; set; } = "";
    public string? AuthUser { get; set; }
    public string? AuthPassword { get; set; }
    public bool ShowLoadingIndicatorOnDelay { get; set; }

    /// Whether one answer serves both. Forms are the same only if they are one object.
    public bool IsSameAs(RequestData other) =>
        Url == other.Url && ContentType == other.ContentType && AuthUser == other.AuthUser && AuthPassword == other.AuthPassword &&
        IsSamePayload(Payload, other.Payload);

    public static bool IsSamePayload(object payload, object other) => (payload, other) switch
    {
        (byte[] a, byte[] b) => a.AsSpan().SequenceEqual(b),
        (string a, string b) => a == b,
        _ => ReferenceEquals(payload, other),
    };

    /// Empties the sender's form, too: it may hold a password.
    public void Reset()
    {
        (Payload as Dictionary<string, string>)?.Clear();
        Url = ContentType = "";
        Payload = "";
        AuthUser = AuthPassword = null;
    }
}
