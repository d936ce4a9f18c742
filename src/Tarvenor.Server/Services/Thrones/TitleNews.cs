using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Thrones;

/// Tells players that their own title has changed.
sealed class TitleNews(PlayerBook players)
{
    /// Bots among them are left out.
    public void Tell(IEnumerable<long> people, PushQueue push)
    {
        foreach (long player in people.Distinct().Where(players.Exists))
        {
            players.Edit(player);       // lets the follow-ups find the new modifiers
            push.Save(player, players.Info(player));
        }
    }
}
