using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Thrones;

/// Notifies players of changes to their own title.
sealed class TitleNews(PlayerBook players, ThroneLetters letters)
{
    /// Ignores bots.
    public void Tell(IEnumerable<long> people, PushQueue push)
    {
        foreach (long player in people.Distinct().Where(players.Exists))
        {
            players.Edit(player);       // lets the follow-ups update the modifiers
            push.Save(player, players.Info(player));
            letters.TellTitle(player, push);
        }
    }
}
