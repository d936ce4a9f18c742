/*
 * Plays the server's end of a WebSocket for the tests. The constructor starts a background task
 * that puts the client's messages into a queue, while the test sends frames and takes messages out
 * on its own thread; the concurrent queue is what the two share.
 */
using System.Collections.Concurrent;
using System.Net.WebSockets;
using System.Text;

namespace Tarvenor.Client.Tests.Net;

/// <summary>The server's side of a push connection.</summary>
sealed class PushSocket
{
    readonly WebSocket _socket;

    public PushSocket(WebSocket socket)
    {
        _socket = socket;
        _ = Task.Run(Listen);
    }

    /// <summary>The client's messages as text, and "closed" at the end.</summary>
    public ConcurrentQueue<string> Received { get; } = new();

    public void Send(string head, byte[]? body = null)
    {
        // "ERROR|message:over" becomes two lines, an empty line and the closing zero byte. The
        // body is added after the replacement, so a "|" byte in it stays as it is.
        byte[] frame = [.. Encoding.UTF8.GetBytes(head.Replace("|", "\n") + "\n\n"), .. body ?? [], 0];
        _socket.SendAsync(frame, WebSocketMessageType.Binary, true, default).Wait();
    }

    /// <summary>
    /// Closes just the sending direction, so that Listen can still read the client's own close
    /// message.
    /// </summary>
    public void Close(int code) => _socket.CloseOutputAsync((WebSocketCloseStatus)code, "over", default).Wait();

    async Task Listen()
    {
        byte[] buffer = new byte[4096];
        try
        {
            for (WebSocketReceiveResult part; (part = await _socket.ReceiveAsync(buffer, default)).MessageType != WebSocketMessageType.Close;)
                Received.Enqueue(Encoding.UTF8.GetString(buffer, 0, part.Count));
        }
        catch (WebSocketException)
        {
            // treated like a closed socket
        }
        Received.Enqueue("closed");
    }
}
