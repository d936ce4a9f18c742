using System.Collections.Concurrent;

namespace Tarvenor.Net;

/// What the network has in hand on other threads. Tests let game time stand meanwhile, so that a busy machine does not look like a slow server.
static class Traffic
{
    static readonly ConcurrentDictionary<Line, bool> s_lines = [];
    static int s_pending;
    static long s_downloadedBytes;

    /// Requests, handshakes and decodings whose result has not been handed to the main thread yet.
    public static int Pending => Volatile.Read(ref s_pending);

    /// Of all answers so far, also of those that are still coming.
    public static long DownloadedBytes => Interlocked.Read(ref s_downloadedBytes);

    /// The open sockets with their messages so far. When the other end counts the same, none is on its way.
    public static IEnumerable<(int Sent, int Received)> Lines => s_lines.Select(line => (line.Key.Sent, line.Key.Received));

    public static void Begin() => Interlocked.Increment(ref s_pending);
    public static void End() => Interlocked.Decrement(ref s_pending);
    public static void NoteDownload(int bytes) => Interlocked.Add(ref s_downloadedBytes, bytes);

    /// The messages of one socket. Each number is counted by one thread.
    public sealed class Line
    {
        public volatile int Sent, Received;

        public void Open() => s_lines[this] = true;
        public void Close() => s_lines.TryRemove(this, out _);
    }
}
