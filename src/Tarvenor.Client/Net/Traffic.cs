using System.Collections.Concurrent;

namespace Tarvenor.Net;

/// <summary>Counts pending network operations. Tests stop game time while there are any, so that a busy machine does not cause time-outs.</summary>
static class Traffic
{
    static readonly ConcurrentDictionary<Line, bool> s_lines = [];
    static int s_pending;
    static long s_downloadedBytes;

    /// <summary>Requests, handshakes and decodings whose result has not reached the main thread.</summary>
    public static int Pending => Volatile.Read(ref s_pending);

    /// <summary>The bytes of all responses so far, including incomplete ones.</summary>
    public static long DownloadedBytes => Interlocked.Read(ref s_downloadedBytes);

    /// <summary>The message counts of all open sockets. When the other side has the same counts, no message is in transit.</summary>
    public static IEnumerable<(int Sent, int Received)> Lines => s_lines.Select(line => (line.Key.Sent, line.Key.Received));

    public static void Begin() => Interlocked.Increment(ref s_pending);
    public static void End() => Interlocked.Decrement(ref s_pending);
    public static void NoteDownload(int bytes) => Interlocked.Add(ref s_downloadedBytes, bytes);

    /// <summary>The message counts of one socket. Each count is written by a single thread.</summary>
    public sealed class Line
    {
        public volatile int Sent, Received;

        public void Open() => s_lines[this] = true;
        public void Close() => s_lines.TryRemove(this, out _);
    }
}
