/*
 * Builds and parses frames: a command line, one "name:value" line per header, an empty line, the
 * body and a closing NUL. `FromMessage` fills a frame from received text and `ToString` writes one
 * for sending. No header is added automatically, so the sender sets what the command needs.
 */
using System.Text;

namespace Tarvenor.Net.Sockets;

/// <summary>A STOMP 1.2 frame as text. Headers are written in insertion order and are not escaped.</summary>
public class StompMessage(string command, string body = "") : IStompMessage
{
    readonly List<KeyValuePair<string, string>> m_headers = [];

    public string Command => command;
    public string Body { get; protected set; } = body;

    public string? this[string header] => TryGetHeader(header, out string value) ? value : null;

    public static StompMessage FromMessage(string text)
    {
        var lines = new StringReader(text);
        var frame = new StompMessage(lines.ReadLine() ?? "");
        // The empty line ends the headers. Splitting at the first colon only keeps later ones in
        // the value: "destination:/a:b" gives "/a:b". Of repeated headers the first counts, as
        // STOMP demands.
        while (lines.ReadLine() is { Length: > 0 } line)
            if (line.Split(':', 2) is [var name, var value] && !frame.HasHeader(name)) frame.SetHeader(name, value);
        string rest = lines.ReadToEnd();
        // The body ends at the first NUL, which drops line breaks sent after the frame. Without a
        // NUL the whole rest is the body.
        int end = rest.IndexOf('\0');
        frame.Body = end < 0 ? rest : rest[..end];
        return frame;
    }

    public bool HasHeader(string name) => TryGetHeader(name, out _);

    public bool TryGetHeader(string name, out string value)
    {
        int index = m_headers.FindIndex(header => header.Key == name);
        value = index < 0 ? "" : m_headers[index].Value;
        return index >= 0;
    }

    /// <summary>Throws if the name or value contains a line break or NUL.</summary>
    public void SetHeader(string name, string value)
    {
        if (name.AsSpan().ContainsAny('\r', '\n', '\0') || value.AsSpan().ContainsAny('\r', '\n', '\0'))
            throw new ArgumentException($"The header {name} would break the frame", nameof(value));
        int index = m_headers.FindIndex(header => header.Key == name);
        if (index < 0) m_headers.Add(new(name, value));
        else m_headers[index] = new(name, value);
    }

    public sealed override string ToString()
    {
        var text = new StringBuilder(Command).Append('\n');
        foreach (var (name, value) in m_headers) text.Append(name).Append(':').Append(value).Append('\n');
        // A NUL inside the body would end the frame early for the receiver, so "a\0b" is sent as
        // "ab".
        return text.Append('\n').Append(Body.Replace("\0", "")).Append('\0').ToString();
    }
}
