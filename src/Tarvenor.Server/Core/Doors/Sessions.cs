using System.Collections.Concurrent;
using System.Security.Cryptography;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Doors;

/// <summary>The open sessions. They are kept in memory: after a restart, clients log in again automatically.</summary>
public sealed class Sessions
{
    readonly ConcurrentDictionary<string, Session> _byId = new();
    readonly ConcurrentDictionary<long, Session> _byPlayer = new();

    /// <summary>Ends an older session of the player. Returns the new session's id.</summary>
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

    /// <summary>Finds the session in a Cookie header. Clients may send several cookies, and even the attributes of a Set-Cookie header.</summary>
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

    /// <summary>Sends a heartbeat on all push connections.</summary>
    internal void Beat()
    {
        foreach (var session in _byPlayer.Values) session.Push?.Beat();
    }

    /// <summary>Pushes to players without a connection are dropped, because each new connection reloads the whole state.</summary>
    internal void Send(PushQueue push)
    {
        foreach (var (player, list) in push.Lists())
            if (_byPlayer.TryGetValue(player, out var session)) session.Push?.Send(list);
    }
}
