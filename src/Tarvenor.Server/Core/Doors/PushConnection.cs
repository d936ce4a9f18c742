using System.Net.WebSockets;
using System.Threading.Channels;

namespace Tarvenor.Server.Core.Doors;

/// The socket over which one player hears of changes.
sealed class PushConnection(WebSocket socket)
{
    const int LARGEST_FRAME = 64 * 1024;

    static readonly TimeSpan s_heartBeat = TimeSpan.FromSeconds(8), s_silence = TimeSpan.FromSeconds(40);
    static readonly byte[] s_beat = [0x0A];

    readonly Channel<byte[]> _out = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    string? _subscription;
    int _counter;
    bool _sessionEnded;

    public void Send(Resp.NotificationList list)
    {
        if (Volatile.Read(ref _subscription) is not { } subscription) return;
        byte[] body = list.ToBytes();
        int counter = Interlocked.Increment(ref _counter);
        _out.Writer.TryWrite(new StompFrame("MESSAGE",
        [
            ("subscription", subscription),
            ("_msg_type_name_", list.WireName),
            ("message-counter", $"{counter}"),
            ("content-length", $"{body.Length}"),
        ], body).ToBytes());
    }

    public void EndSession()
    {
        _sessionEnded = true;
        _out.Writer.TryWrite(new StompFrame("ERROR", [("message", "Session closed")]).ToBytes());
        _out.Writer.TryComplete();
    }

    /// Until one side ends it.
    public async Task Run(CancellationToken stop)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var writing = Write(end.Token);
        var reading = Read(end.Token);
        await Task.WhenAny(writing, reading);
        _out.Writer.TryComplete();
        // The other side gets time to read the goodbye: a line that is cut off loses what is still on its way.
        await Task.WhenAny(Task.WhenAll(writing, reading), Task.Delay(1000, stop));
        await end.CancelAsync();
        await Task.WhenAll(writing, reading);
    }

    async Task Write(CancellationToken stop)
    {
        try
        {
            while (await Next(stop) is { } bytes) await socket.SendAsync(bytes, WebSocketMessageType.Binary, true, stop);
            // After the first of these, clients log in again.
            await (_sessionEnded ? socket.CloseOutputAsync(WebSocketCloseStatus.PolicyViolation, "Session closed", stop) : socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "", stop));
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
        }
    }

    /// The next frame, or a heart-beat when there is none for a while; nothing at the end.
    async Task<byte[]?> Next(CancellationToken stop)
    {
        using var wait = CancellationTokenSource.CreateLinkedTokenSource(stop);
        wait.CancelAfter(s_heartBeat);
        try
        {
            return await _out.Reader.WaitToReadAsync(wait.Token) && _out.Reader.TryRead(out var bytes) ? bytes : null;
        }
        catch (OperationCanceledException) when (!stop.IsCancellationRequested)
        {
            return s_beat;
        }
    }

    async Task Read(CancellationToken stop)
    {
        byte[] buffer = new byte[LARGEST_FRAME];
        try
        {
            while (true)
            {
                using var silence = CancellationTokenSource.CreateLinkedTokenSource(stop);
                silence.CancelAfter(s_silence);
                int length = 0;
                ValueWebSocketReceiveResult part;
                do
                {
                    if (length == buffer.Length) return;
                    part = await socket.ReceiveAsync(buffer.AsMemory(length), silence.Token);
                    length += part.Count;
                }
                while (!part.EndOfMessage);
                if (part.MessageType == WebSocketMessageType.Close || StompFrame.Read(buffer.AsSpan(0, length)) is { } frame && !Answer(frame)) return;
            }
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
        }
    }

    /// False when the client says goodbye.
    bool Answer(StompFrame frame)
    {
        switch (frame.Command)
        {
            case "CONNECT" or "STOMP":
                _out.Writer.TryWrite(new StompFrame("CONNECTED", [("version", "1.1"), ("heart-beat", "10000,10000")]).ToBytes());
                break;
            case "SUBSCRIBE":
                Volatile.Write(ref _subscription, frame.Header("id") ?? "0");
                break;
        }
        if (frame.Header("receipt") is { } receipt) _out.Writer.TryWrite(new StompFrame("RECEIPT", [("receipt-id", receipt)]).ToBytes());
        return frame.Command != "DISCONNECT";
    }
}
