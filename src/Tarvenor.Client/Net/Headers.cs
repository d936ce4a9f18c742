namespace Tarvenor.Net;

/// The headers of a response or push. Names are case-insensitive.
public sealed class Headers : Dictionary<string, string>
{
    public Headers() : base(StringComparer.OrdinalIgnoreCase) { }
    public Headers(Headers other) : base(other, StringComparer.OrdinalIgnoreCase) { }
}
