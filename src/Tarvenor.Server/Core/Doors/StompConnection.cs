using System.Net.WebSockets;
using System.Threading.Channels;

namespace Tarvenor.Server.Core.Doors;

/// A web socket that carries STOMP frames. Frames are sent in the order in which they were posted, from any thread.
abstract class StompConnection(WebSocket socket, WebSocketMessageType type)
{
    const int LARGEST_FRAME = 64 * 1024;
    /// A client that lets more than this wait is not reading. Each frame also counts with what it costs to keep it.
    const int MOST_WAITING_BYTES = 8 << 20, FRAME_OVERHEAD = 64;

    static readonly TimeSpan s_silence = TimeSpan.FromSeconds(40);
    static readonly byte[] s_beat = [0x0A];

    readonly Channel<byte[]> _out = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly TaskCompletionSource _closing = new(TaskCreationOptions.RunContinuationsAsynchronously);
    int _received, _sent, _waitingBytes;
    bool _isGreeted;

    /// Frames that have been dealt with, and frames that have been sent off.
    public (int Received, int Sent) Frames => (Volatile.Read(ref _received), Volatile.Read(ref _sent));

    /// The close code and its reason.
    protected virtual (WebSocketCloseStatus Status, string Reason) Farewell => (WebSocketCloseStatus.NormalClosure, "");

    /// For developers: breaks the socket without a closing handshake.
    public void Cut() => socket.Abort();

    public void Beat()
    {
        if (Volatile.Read(ref _isGreeted)) Post(s_beat);
    }

    /// Sends what is waiting, if the client takes it soon, and ends the connection.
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

    /// False when the client says goodbye.
    protected abstract ValueTask<bool> Answer(StompFrame frame);

    protected void Greet(string version)
    {
        Post(new StompFrame("CONNECTED", [("version", version), ("heart-beat", "10000,10000")]).ToBytes());
        Volatile.Write(ref _isGreeted, true);
    }

    protected void Post(byte[] frame)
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
                await socket.SendAsync(bytes, type, true, stop);
                Interlocked.Add(ref _waitingBytes, -(bytes.Length + FRAME_OVERHEAD));
            }
            await socket.CloseOutputAsync(Farewell.Status, Farewell.Reason, stop);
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
                if (part.MessageType == WebSocketMessageType.Close) return;
                if (StompFrame.Read(buffer.AsSpan(0, length)) is { } frame && !await Answer(frame)) return;
                Interlocked.Increment(ref _received);
            }
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
        }
    }
}
