using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Lets players into the chat, which does not exist yet.
[GameService("socketserver")]
sealed class SocketServerService
{
    // STAND-IN(chat): the token is always refused.
    /// Clients show no message for this one and ask again later.
    [Method("token")]
    Answer Token() => throw new Refusal(20, 2000);
}
