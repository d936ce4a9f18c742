using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Mails;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Announces by mail who has taken the throne, who rules, and who has a title. Bots get no mails.</summary>
sealed class ThroneLetters(AllianceBook alliances, AllianceNews people, TitleBook titles, SystemMailBook mails)
{
    const string MAIL = "base.mail.throne_", TITLES = "base.title.KingTitlesMenu";
    const char ARGUMENT = '\u001F';

    /// <param name="loser">The alliance that has lost the throne; 0 for none.</param>
    public void TellConquest(int winner, int loser, PushQueue push)
    {
        if (alliances.Find(winner) is not { } alliance) return;
        foreach (long player in people.PlayersOf(alliance)) Add(player, MAIL + "taken_subject", "taken", push);
        if (alliances.Find(loser) is not { } former) return;
        foreach (long player in people.PlayersOf(former)) Add(player, MAIL + "lost_subject", "lost" + ARGUMENT + alliance.Name, push);
    }

    /// <summary>Call this at the end of a war.</summary>
    public void TellVictory(AllianceRow alliance, PushQueue push)
    {
        string ruler = people.Info(alliances.LeaderOf(alliance.Id).Owner).name;
        foreach (long player in people.PlayersOf(alliance)) Add(player, MAIL + "ruled_subject", "ruled" + ARGUMENT + ruler, push);
    }

    /// <summary>Call this after a player's title has changed.</summary>
    public void TellTitle(long player, PushQueue push)
    {
        string title = titles.Of(player);
        if (title == "") Add(player, TITLES, "title_lost", push);
        else Add(player, title, titles.IsRuler(player) ? "you_rule" : "title_given", push);
    }

    void Add(long player, string subject, string text, PushQueue push) =>
        mails.Add(player, SystemMailBook.Letter(subject, MAIL + text, rewards: []), push);
}
