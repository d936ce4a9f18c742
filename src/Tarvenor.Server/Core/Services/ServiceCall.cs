using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Services;

/// One request, taken apart: who asks, and with what.
public sealed record ServiceCall(long Player, string Method, ReadOnlyMemory<byte> Body, IReadOnlyDictionary<string, string> Form, IQueryCollection Query)
{
    /// The single byte that stands for "no message".
    const byte NOTHING = 0x10;

    /// An empty body is a message with all defaults; the same holds where a message is expected and none was sent.
    internal WireMessage ReadMessage(Type type)
    {
        var message = (WireMessage)Activator.CreateInstance(type)!;
        if (Body.Length != 1 || Body.Span[0] != NOTHING) message.Read(Body.Span);
        return message;
    }

    /// Some methods send a number without a message around it.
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
