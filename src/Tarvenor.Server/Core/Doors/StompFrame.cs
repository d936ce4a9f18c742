/*
 * Converts between STOMP frames and the bytes of one WebSocket message.
 */
using System.Text;

namespace Tarvenor.Server.Core.Doors;

/// <summary>A STOMP frame: a command, headers and a body.</summary>
sealed record StompFrame(string Command, IReadOnlyList<(string Name, string Value)> Headers, ReadOnlyMemory<byte> Body = default)
{
    /// <summary>
    /// The first of several equal names counts. If none matches, the default tuple's Value gives
    /// null.
    /// </summary>
    public string? Header(string name) => Headers.FirstOrDefault(h => h.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    public byte[] ToBytes()
    {
        var head = new StringBuilder(Command).Append('\n');
        foreach (var (name, value) in Headers) head.Append(name).Append(':').Append(value).Append('\n');
        // An empty line ends the headers and a zero byte ends the frame.
        return [.. Encoding.UTF8.GetBytes(head.Append('\n').ToString()), .. Body.Span, 0];
    }

    /// <summary>Returns null for a heartbeat, which consists of line ends only.</summary>
    public static StompFrame? Read(ReadOnlySpan<byte> bytes)
    {
        string text = Encoding.UTF8.GetString(bytes).TrimStart('\n', '\r').TrimEnd('\0', '\n', '\r');
        if (text.Length == 0) return null;
        // Without an empty line the whole text is command and headers, and the body is empty.
        int end = text.IndexOf("\n\n", StringComparison.Ordinal);
        string[] lines = (end < 0 ? text : text[..end]).Split('\n');
        // Splits at the first colon only, so "message:a:b" gives "message" and "a:b". Lines
        // without a colon are dropped.
        var headers = lines.Skip(1).Select(l => l.TrimEnd('\r').Split(':', 2)).Where(p => p.Length == 2).Select(p => (p[0], p[1]));
        return new(lines[0].TrimEnd('\r'), [.. headers], end < 0 ? default : Encoding.UTF8.GetBytes(text[(end + 2)..]));
    }
}
