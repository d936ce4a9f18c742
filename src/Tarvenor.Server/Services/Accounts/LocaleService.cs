/*
 * Checks the form of a language code and stores it in the player's row.
 */
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Stores the language of each player.</summary>
[GameService("locale")]
sealed class LocaleService(PlayerBook players)
{
    const int LONGEST = 10;

    [Method("switch")]
    Answer Switch(long player, Req.LocaleChange request)
    {
        // Accepts 1 to 10 ASCII letters or underscores: "pt_BR" passes, "pt-BR" is refused.
        if (request.locale.Length is 0 or > LONGEST || !request.locale.All(c => char.IsAsciiLetter(c) || c == '_')) throw Refusal.BadText();
        players.Edit(player).Locale = request.locale;
        return Answer.Ack;
    }
}
