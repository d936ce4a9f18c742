using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Mails from those who run the game.
[GameService("systemmails")]
sealed class SystemMailService
{
    // STAND-IN(mail): the count is always zero, and there is no list.
    [Method("count")]
    Answer Count() => new Resp.SystemMailCount();
}
