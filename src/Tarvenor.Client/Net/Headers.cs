namespace Tarvenor.Net;

/// <summary>The headers of a response or push. Names are case-insensitive.</summary>
public sealed class Headers : Dictionary<string, string>
{
    public Headers() : base(StringComparer.OrdinalIgnoreCase) { }
    public Headers(Headers other) : base(other, StringComparer.OrdinalIgnoreCase) { }
}
