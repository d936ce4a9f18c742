using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Mails from those who run the game.
[GameService("systemmails")]
sealed class SystemMailService
{
    [Method("count")]
    Answer Count() => new Resp.SystemMailCount();
}
