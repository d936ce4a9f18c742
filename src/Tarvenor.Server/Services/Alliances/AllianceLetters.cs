using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Mails;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Sends mails to players who have lost their alliance, so that they learn the reason at their next login.</summary>
sealed class AllianceLetters(AllianceNews news, PlayerBook players, SystemMailBook gameMails, MailBook mails)
{
    const char ARGUMENT = '\u001F';

    /// <param name="words">The text of the player who dismissed the member; may be empty.</param>
    public void TellDismissed(long member, AllianceRow alliance, long dismisser, string words, PushQueue push)
    {
        if (!players.Exists(member)) return;
        Send(member, "dismissed", alliance, push);
        if (words.Length == 0) return;
        var header = new Shr.MessageHeader
        {
            type = Shr.MessageType.MAIL,
            sender = players.Info(dismisser),
            recipients = [players.Get(member).Name],
            subject = alliance.Name,
        };
        mails.Add(member, new() { header = header, body = words }, push);
    }

    /// <summary>Call this while the alliance still has its members.</summary>
    public void TellDisbanded(AllianceRow alliance, long leader, PushQueue push)
    {
        foreach (long member in news.PlayersOf(alliance).Where(member => member != leader)) Send(member, "disbanded", alliance, push);
    }

    void Send(long player, string cause, AllianceRow alliance, PushQueue push) => gameMails.Add(player,
        SystemMailBook.Letter($"base.mail.alliance_{cause}_subject{ARGUMENT}{alliance.Name}", $"base.mail.alliance_{cause}_body", []), push);
}
