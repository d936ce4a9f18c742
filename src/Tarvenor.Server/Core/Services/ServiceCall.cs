using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Services;

/// <summary>The parts of a request: the player, the method and its arguments.</summary>
/// <param name="Host">The name and port by which the player has reached the server.</param>
public sealed record ServiceCall(
    long Player, string Method, ReadOnlyMemory<byte> Body, IReadOnlyDictionary<string, string> Form, IQueryCollection Query, HostString Host)
{
    /// <summary>The single byte that clients send instead of a message.</summary>
    const byte NOTHING = 0x10;

    /// <summary>An empty body is decoded as a message with default values, also if no message was sent.</summary>
    internal WireMessage ReadMessage(Type type)
    {
        var message = (WireMessage)Activator.CreateInstance(type)!;
        if (Body.Length != 1 || Body.Span[0] != NOTHING) message.Read(Body.Span);
        return message;
    }

    /// <summary>Some methods receive a plain number instead of a message.</summary>
    internal long ReadNumber()
    {
        if (Body.Length < 2 || Body.Span[0] != 0x08) throw Refusal.UnknownId();
        return (long)ReadVarint(Body.Span[1..]);
    }

    static ulong ReadVarint(ReadOnlySpan<byte> bytes)
    {
        ulong value = 0;
        for (int i = 0; i < bytes.Length && i < 10; i++)
        {
            value |= (ulong)(bytes[i] & 0x7F) << 7 * i;
            if (bytes[i] < 0x80) return value;
        }
        throw Refusal.UnknownId();
    }
}
