using System.Collections.Concurrent;
using System.Security.Cryptography;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Doors;

/// Who is logged in. Lives in memory: after a restart all clients log in again by themselves.
public sealed class Sessions
{
    readonly ConcurrentDictionary<string, Session> _byId = new();
    readonly ConcurrentDictionary<long, Session> _byPlayer = new();

    /// A new login of a player ends the old session. Answers the session's id.
    public string Open(long player)
    {
        Close(player);
        var session = new Session(Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16)), player);
        _byId[session.Id] = session;
        _byPlayer[player] = session;
        return session.Id;
    }

    public void Close(long player)
    {
        if (!_byPlayer.TryRemove(player, out var session)) return;
        _byId.TryRemove(session.Id, out _);
        session.End();
    }

    public void CloseAll()
    {
        foreach (long player in _byPlayer.Keys) Close(player);
    }

    /// Finds the session in cookies as careless clients write them: several, with attributes of a first answer among them.
    internal Session? Find(string? cookies)
    {
        foreach (string part in (cookies ?? "").Split(';', ','))
        {
            var pair = part.Trim();
            if (pair.StartsWith("SESSION=", StringComparison.OrdinalIgnoreCase) && _byId.TryGetValue(pair["SESSION=".Length..], out var session))
                return session;
        }
        return null;
    }

    internal PushConnection? ConnectionOf(long player) => _byPlayer.GetValueOrDefault(player)?.Push;

    /// Tells everybody who listens that the server is still there.
    internal void Beat()
    {
        foreach (var session in _byPlayer.Values) session.Push?.Beat();
    }

    /// Pushes for players without a connection are dropped: each new connection loads the whole state again.
    internal void Send(PushQueue push)
    {
        foreach (var (player, list) in push.Lists())
            if (_byPlayer.TryGetValue(player, out var session)) session.Push?.Send(list);
    }
}
