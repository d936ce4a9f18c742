using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Outside;

/// Returns the address of the help page.
[GameService("support")]
sealed class SupportService(HelpDoor help)
{
    [Method("link")]
    Answer Link() => new Resp.SupportSession { link = help.HelpUrl, privacyManagement = help.PrivacyUrl };
}
