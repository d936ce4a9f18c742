/*
 * Ties each push socket to the session named by the request's cookie. Open accepts the socket,
 * attaches a PushConnection to the session and waits in its Run until the connection ends, then
 * undoes both registrations. Other code reaches the connection through the session; the set kept
 * here only serves the frame counts in Lines.
 */
using System.Collections.Concurrent;
using System.Net.WebSockets;
using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Accepts the WebSockets on which clients receive pushes.</summary>
sealed class PushDoor(Sessions sessions, TimeSpan longestSilence, CancellationToken stop)
{
    public const string Path = "/tarvenor/notification-ws/websocket";

    static readonly TimeSpan s_closeTimeout = TimeSpan.FromSeconds(10);

    readonly ConcurrentDictionary<PushConnection, bool> _open = [];

    public IEnumerable<(int Received, int Sent)> Lines => _open.Select(line => line.Key.Frames);

    public async Task Open(HttpContext http)
    {
        if (!http.WebSockets.IsWebSocketRequest)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        // Checked only after the handshake, because a close code can be sent only on an accepted
        // socket.
        if (sessions.Find(http.Request.Headers.Cookie) is not { } session)
        {
            await SendToLogin(socket);
            return;
        }
        var connection = new PushConnection(socket);
        // Attach closes the session's previous connection. If the session has ended since Find, it
        // ends the new one too, and Run then only sends the queued farewell.
        session.Attach(connection);
        _open[connection] = true;
        try
        {
            await connection.Run(longestSilence, stop);
        }
        finally
        {
            _open.TryRemove(connection, out _);
            // Does nothing if a newer connection has already taken this one's place in the
            // session.
            session.Detach(connection);
        }
    }

    /// <summary>Clients would retry after a refused handshake. This close code makes them log in again.</summary>
    async Task SendToLogin(WebSocket socket)
    {
        // Waits for the client's side of the close for ten seconds at most, or until the server
        // stops. A timeout or a lost connection is then ignored, as nothing is left to do for this
        // socket.
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(stop);
        patience.CancelAfter(s_closeTimeout);
        await socket.CloseAsync(WebSocketCloseStatus.PolicyViolation, "Session closed", patience.Token)
            .ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    }
}
