using System.Diagnostics;

namespace Tarvenor.Server.Core.Services;

/// One number that is no member of its enumeration costs a client the whole message. While developing, the step that makes one fails instead.
static class Readable
{
    [Conditional("DEBUG")]
    public static void Check(WireMessage? message)
    {
        if (message != null) MessageRegistry.Create(message.WireName)?.Read(message.ToBytes());
    }
}
