namespace Tarvenor.Net;

/// The headers of an answer or a push. Upper and lower case of their names are the same.
public sealed class Headers : Dictionary<string, string>
{
    public Headers() : base(StringComparer.OrdinalIgnoreCase) { }
    public Headers(Headers other) : base(other, StringComparer.OrdinalIgnoreCase) { }
}
