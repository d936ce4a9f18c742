using System.Diagnostics;

namespace Tarvenor.Server.Core.Services;

/// <summary>Decodes outgoing messages again, because a single undefined enum value makes clients discard a whole message.
/// In debug builds the step then fails.</summary>
static class Readable
{
    [Conditional("DEBUG")]
    public static void Check(WireMessage? message)
    {
        if (message != null) MessageRegistry.Create(message.WireName)?.Read(message.ToBytes());
    }
}
