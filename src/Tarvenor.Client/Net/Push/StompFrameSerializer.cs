/*
 * Turns frames into text for sending and received bytes back into frames, without keeping state
 * between calls. Deserialize consumes its span from the front: ReadLine cuts off the command and
 * then the headers up to the first empty line, and ReadBody gets what remains, so the order of
 * these calls matters.
 */
using System.Globalization;
using System.Text;

namespace Tarvenor.Net.Push;

/// <summary>Reads and writes STOMP 1.1 frames. Escape sequences are not supported, since neither side uses them.</summary>
static class StompFrameSerializer
{
    const string HEADER_CONTENT_LENGTH = "content-length";
    const char END_OF_MESSAGE = '\0';

    public static string Serialize(StompFrame frame)
    {
        var text = new StringBuilder(frame.Command).Append('\n');
        foreach (var (name, value) in frame.Headers) text.Append(name.ToLowerInvariant()).Append(':').Append(value).Append('\n');
        // The extra newline is the empty line that ends the headers: SEND with the header a:b and
        // the body x becomes "SEND\na:b\n\nx\0".
        return text.Append('\n').Append(Encoding.UTF8.GetString(frame.Body)).Append(END_OF_MESSAGE).ToString();
    }

    public static StompFrame Deserialize(ReadOnlySpan<byte> data)
    {
        string command = ReadLine(ref data);
        var headers = new Headers();
        // Running out of data also ends the loop, because ReadLine then returns an empty string.
        for (string line; (line = ReadLine(ref data)).Length > 0;) AddHeader(headers, line);
        return new(command) { Headers = headers, Body = ReadBody(command, headers, data) };
    }

    /// <summary>Ignores lines whose value contains a colon.</summary>
    static void AddHeader(Headers headers, string line)
    {
        string[] parts = line.Split(':');
        if (parts.Length == 2) headers[parts[0].Trim().ToLowerInvariant()] = parts[1].Trim();
    }

    /// <summary>The length must be declared, because the body may contain any byte.</summary>
    static byte[] ReadBody(string command, Headers headers, ReadOnlySpan<byte> data)
    {
        // Only MESSAGE insists on a length. Other commands without one, ERROR included, get an
        // empty body.
        if (!headers.TryGetValue(HEADER_CONTENT_LENGTH, out string? text) || text.Length == 0)
            return command == StompFrame.RESPONSE_COMMAND_MESSAGE ? throw new InvalidDataException("A message without content-length") : [];
        // NumberStyles.None admits digits only, so the length cannot be negative. With 5 bytes
        // left, "5" fits and "6" throws; bytes after the declared length, such as the closing NUL,
        // are ignored.
        bool isLength = int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int length) && length <= data.Length;
        return isLength ? data[..length].ToArray() : throw new InvalidDataException($"The content-length \"{text}\" does not fit");
    }

    static string ReadLine(ref ReadOnlySpan<byte> data)
    {
        int end = data.IndexOf((byte)'\n');
        var line = end < 0 ? data : data[..end];
        data = end < 0 ? [] : data[(end + 1)..];
        return Encoding.UTF8.GetString(line.EndsWith("\r"u8) ? line[..^1] : line);
    }
}
