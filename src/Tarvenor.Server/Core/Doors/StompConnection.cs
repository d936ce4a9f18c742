using System.Net.WebSockets;
using System.Threading.Channels;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Base class for WebSockets with STOMP frames. Frames can be posted from any thread and are sent in that order.</summary>
abstract class StompConnection(WebSocket socket, WebSocketMessageType type)
{
    const int LARGEST_FRAME = 64 * 1024;
    /// <summary>The limit for queued bytes, beyond which the client is considered dead. Each frame also counts with a fixed overhead.</summary>
    const int MOST_WAITING_BYTES = 8 << 20, FRAME_OVERHEAD = 64;

    static readonly byte[] s_beat = [0x0A];

    readonly Channel<byte[]> _out = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly TaskCompletionSource _closing = new(TaskCreationOptions.RunContinuationsAsynchronously);
    int _received, _sent, _waitingBytes;
    bool _isGreeted;

    /// <summary>The number of processed and of sent frames.</summary>
    public (int Received, int Sent) Frames => (Volatile.Read(ref _received), Volatile.Read(ref _sent));

    /// <summary>The close code and its description.</summary>
    protected virtual (WebSocketCloseStatus Status, string Reason) Farewell => (WebSocketCloseStatus.NormalClosure, "");

    /// <summary>For developers: aborts the connection without a closing handshake.</summary>
    public void Cut() => socket.Abort();

    public void Beat()
    {
        if (Volatile.Read(ref _isGreeted)) Post(s_beat);
    }

    /// <summary>Closes the connection after sending the queued frames, if the client reads them soon.</summary>
    public void Close()
    {
        _out.Writer.TryComplete();
        _closing.TrySetResult();
    }

    /// <summary>Runs until one side closes the connection, or the client has been silent for too long.</summary>
    /// <param name="longestSilence">In real time. Clients send a heartbeat every ten seconds of their own time.</param>
    public async Task Run(TimeSpan longestSilence, CancellationToken stop)
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var writing = Write(end.Token);
        var reading = Read(longestSilence, end.Token);
        await Task.WhenAny(writing, reading, _closing.Task);
        _out.Writer.TryComplete();
        // Gives the client time to read the close frame, because aborting the connection would discard data in transit.
        await Task.WhenAny(Task.WhenAll(writing, reading), Task.Delay(1000, stop));
        await end.CancelAsync();
        await Task.WhenAll(writing, reading);
    }

    /// <summary>Handles a frame. Returns false if the client disconnects.</summary>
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

    async Task Read(TimeSpan longestSilence, CancellationToken stop)
    {
        byte[] buffer = new byte[LARGEST_FRAME];
        try
        {
            while (true)
            {
                using var silence = CancellationTokenSource.CreateLinkedTokenSource(stop);
                silence.CancelAfter(longestSilence);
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
