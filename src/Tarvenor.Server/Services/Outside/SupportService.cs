using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Returns the addresses of the help pages in the player's language.</summary>
[GameService("support")]
sealed class SupportService(PlayerBook players)
{
    [Method("link")]
    Answer Link(ServiceCall call)
    {
        string locale = players.Get(call.Player).Locale;
        return new Resp.SupportSession { link = HelpDoor.HelpUrlIn(locale, call.Host), privacyManagement = HelpDoor.PrivacyUrlIn(locale, call.Host) };
    }
}
