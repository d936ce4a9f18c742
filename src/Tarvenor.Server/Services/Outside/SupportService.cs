using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Outside;

/// <summary>Returns the addresses of the help pages in the player's language.</summary>
[GameService("support")]
sealed class SupportService(HelpDoor help, PlayerBook players)
{
    [Method("link")]
    Answer Link(long player)
    {
        string locale = players.Get(player).Locale;
        return new Resp.SupportSession { link = help.HelpUrlIn(locale), privacyManagement = help.PrivacyUrlIn(locale) };
    }
}
