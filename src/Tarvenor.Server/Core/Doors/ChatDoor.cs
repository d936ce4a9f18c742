/*
 * Keeps the set of open chat connections and runs each one for as long as its request lasts. Open
 * accepts the socket, registers a ChatConnection and waits in its Run; afterwards it unregisters
 * the connection and takes it out of the room. The world loop's BeatDue event sends heartbeats to
 * the registered connections, and Cut aborts them.
 */
using System.Collections.Concurrent;
using Microsoft.AspNetCore.Http;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Chats;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Accepts the chat's WebSockets. They need no session: the token in their first frame identifies the player.</summary>
sealed class ChatDoor
{
    public const string PATH = "/chat";

    readonly WorldLoop _loop;
    readonly ChatRoom _room;
    readonly ChatTokens _tokens;
    readonly Action<Exception> _log;
    readonly TimeSpan _longestSilence;
    readonly CancellationToken _stop;
    /// <summary>
    /// Used as a set: the values mean nothing. It is concurrent because requests change it while
    /// ForEach and Lines read it.
    /// </summary>
    readonly ConcurrentDictionary<ChatConnection, bool> _open = [];

    public ChatDoor(WorldLoop loop, ChatRoom room, ChatTokens tokens, Action<Exception> log, TimeSpan longestSilence, CancellationToken stop)
    {
        (_loop, _room, _tokens, _log, _longestSilence, _stop) = (loop, room, tokens, log, longestSilence, stop);
        loop.BeatDue += () => ForEach(connection => connection.Beat());
    }

    public IEnumerable<(int Received, int Sent)> Lines => _open.Select(line => line.Key.Frames);

    public void Cut() => ForEach(connection => connection.Cut());

    public async Task Open(HttpContext http)
    {
        if (!http.WebSockets.IsWebSocketRequest)
        {
            http.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }
        using var socket = await http.WebSockets.AcceptWebSocketAsync();
        var connection = new ChatConnection(socket, _loop, _room, _tokens, _log);
        _open[connection] = true;
        try
        {
            await connection.Run(_longestSilence, _stop);
        }
        finally
        {
            _open.TryRemove(connection, out _);
            // Leave runs on the world loop, as the connection's other calls on the room do. Once
            // the stop token is cancelled, this step is skipped.
            if (!_stop.IsCancellationRequested) await _loop.Run(_ => _room.Leave(connection));
        }
    }

    void ForEach(Action<ChatConnection> action)
    {
        // Keys is a snapshot, so connections may come and go during the loop.
        foreach (var connection in _open.Keys) action(connection);
    }
}
