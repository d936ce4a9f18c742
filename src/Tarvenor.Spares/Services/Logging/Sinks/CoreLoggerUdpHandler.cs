/*
 * Formats each entry as one line of `[Key]:value|` fields and sends it from a single socket, which
 * lives until `Dispose`. Exceptions become entries first and share that path.
 */
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Sends every message as a UDP datagram, regardless of the settings. Only loopback addresses are allowed.</summary>
public sealed class CoreLoggerUdpHandler : CoreLoggerSink, IDisposable
{
    readonly IPEndPoint m_endPoint;
    readonly UdpClient m_socket;

    /// <param name="ip">A numeric address such as "127.0.0.1".</param>
    public CoreLoggerUdpHandler(string ip, int port) : base(LoggerSettingsSO.Instance)
    {
        m_endPoint = new(IPAddress.Parse(ip), port);
        // Checked before the socket is created, so a rejected address leaves nothing to dispose.
        if (!IPAddress.IsLoopback(m_endPoint.Address)) throw new ArgumentException($"{ip} is not this machine", nameof(ip));
        m_socket = new(m_endPoint.AddressFamily);
    }

    public void Dispose() => m_socket.Dispose();

    protected override void Write(Entry entry)
    {
        var color = SettingsOf(entry.Tag)?.Color ?? Color.White;
        // The invariant culture keeps the decimal point; a decimal comma would blend with the
        // commas between the channels.
        string rgba = string.Create(CultureInfo.InvariantCulture, $"RGBA({color.R:F3}, {color.G:F3}, {color.B:F3}, {color.A:F3})");
        string head = $"[Level]:{entry.Level.ToString().ToLowerInvariant()}|[Category]:{entry.Tag}|[Tag]:{entry.Tag.GetType().FullName}|[Color]:{rgba}|";
        m_socket.Send(Encoding.UTF8.GetBytes($"{head}[Content]:{entry.Text}|[Stacktrace]:{Environment.StackTrace}|"), m_endPoint);
    }

    protected override void Write(Enum tag, Exception exception, object? context) => Write(new(Level.Exception, tag, exception.Message, null, context));
}
