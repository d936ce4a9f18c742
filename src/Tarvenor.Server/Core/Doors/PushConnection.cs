using System.Net.WebSockets;
using System.Threading.Channels;

namespace Tarvenor.Server.Core.Doors;

/// The socket over which one player hears of changes.
sealed class PushConnection(WebSocket socket)
{
    const int LARGEST_FRAME = 64 * 1024, MOST_EARLY = 1000;
    /// A client that lets more than this wait is not reading. Each frame also counts with what it costs to keep it.
    const int MOST_WAITING_BYTES = 8 << 20, FRAME_OVERHEAD = 64;

    static readonly TimeSpan s_silence = TimeSpan.FromSeconds(40);
    static readonly byte[] s_beat = [0x0A];

    readonly Channel<byte[]> _out = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly TaskCompletionSource _closing = new(TaskCreationOptions.RunContinuationsAsynchronously);
    readonly Lock _gate = new();
    /// A client asks for its state and subscribes at the same time: what happens between the two must not get lost.
    readonly List<Resp.NotificationList> _early = [];
    StompFrame? _subscription;
    int _counter, _received, _sent, _waitingBytes;
    bool _isGreeted, _sessionEnded;

    /// Frames that have been dealt with, and frames that have been sent off.
    public (int Received, int Sent) Frames => (Volatile.Read(ref _received), Volatile.Read(ref _sent));

    public void Send(Resp.NotificationList list)
    {
        lock (_gate)
        {
            if (_subscription != null) Post(Message(list, _subscription, ++_counter).ToBytes());
            else if (_early.Count < MOST_EARLY) _early.Add(list);
            else Close();
        }
    }

    /// For developers: the client sees a gap, as if one push had been lost.
    public void SkipCounter()
    {
        lock (_gate) _counter++;
    }

    /// For developers: breaks the socket without a closing handshake.
    public void Cut() => socket.Abort();

    public void Beat()
    {
        if (Volatile.Read(ref _isGreeted)) Post(s_beat);
    }

    public void EndSession()
    {
        _sessionEnded = true;
        Post(new StompFrame("ERROR", [("message", "Session closed")]).ToBytes());
        Close();
    }

    /// Sends what is waiting, if the client takes it soon, and ends the connection. A client that connects again loads its whole state.
    public void Close()
    {
        _out.Writer.TryComplete();
        _closing.TrySetResult();
    }

    /// Until one side ends it.
    public async Task Run(CancellationToken stop)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var writing = Write(end.Token);
        var reading = Read(end.Token);
        await Task.WhenAny(writing, reading, _closing.Task);
        _out.Writer.TryComplete();
        // The other side gets time to read the goodbye: a line that is cut off loses what is still on its way.
        await Task.WhenAny(Task.WhenAll(writing, reading), Task.Delay(1000, stop));
        await end.CancelAsync();
        await Task.WhenAll(writing, reading);
    }

    void Post(byte[] frame)
    {
        if (!_out.Writer.TryWrite(frame)) return;
        Interlocked.Increment(ref _sent);
        if (Interlocked.Add(ref _waitingBytes, frame.Length + FRAME_OVERHEAD) > MOST_WAITING_BYTES) Close();
    }

    async Task Write(CancellationToken stop)
    {
        try
        {
            await foreach (byte[] bytes in _out.Reader.ReadAllAsync(stop))
            {
                await socket.SendAsync(bytes, WebSocketMessageType.Binary, true, stop);
                Interlocked.Add(ref _waitingBytes, -(bytes.Length + FRAME_OVERHEAD));
            }
            // After the first of these, clients log in again.
            var (status, reason) = _sessionEnded ? (WebSocketCloseStatus.PolicyViolation, "Session closed") : (WebSocketCloseStatus.NormalClosure, "");
            await socket.CloseOutputAsync(status, reason, stop);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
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
                Interlocked.Increment(ref _received);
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
                Post(new StompFrame("CONNECTED", [("version", "1.1"), ("heart-beat", "10000,10000")]).ToBytes());
                Volatile.Write(ref _isGreeted, true);
                break;
            case "SUBSCRIBE":
                Subscribe(frame);
                break;
        }
        if (frame.Header("receipt") is { } receipt) Post(new StompFrame("RECEIPT", [("receipt-id", receipt)]).ToBytes());
        return frame.Command != "DISCONNECT";
    }

    void Subscribe(StompFrame subscription)
    {
        lock (_gate)
        {
            _subscription = subscription;
            foreach (var list in _early) Send(list);
            _early.Clear();
        }
    }

    static StompFrame Message(Resp.NotificationList list, StompFrame subscription, int counter)
    {
        byte[] body = list.ToBytes();
        return new("MESSAGE",
        [
            ("subscription", subscription.Header("id") ?? "0"),
            ("destination", subscription.Header("destination") ?? ""),
            ("message-id", $"{counter}"),
            ("_msg_type_name_", list.WireName),
            ("message-counter", $"{counter}"),
            ("content-length", $"{body.Length}"),
        ], body);
    }
}
