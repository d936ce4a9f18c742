using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>Notifies players of changed titles.</summary>
sealed class TitleNews(World world, PlayerBook players, TitleBook titles, AllianceNews people, ThroneLetters letters)
{
    /// <summary>All titles with their holders, except those who have restarted the game.</summary>
    public Resp.PlayerTitleList List()
    {
        long[] holders = [.. titles.All.Values.Where(people.Exists)];
        return new()
        {
            assignedTitles = [.. holders.Select(person => new Resp.AssignedPlayerTitle { player = people.Info(person) })],
            isEmpty = holders.Length == 0,
        };
    }

    /// <summary>Sends the new list to everybody, because it may be open.</summary>
    /// <param name="changed">Whose own title has changed. Bots are ignored.</param>
    public void Tell(IEnumerable<long> changed, PushQueue push)
    {
        foreach (long player in changed.Distinct().Where(players.Exists))
        {
            players.Edit(player);       // lets the follow-ups update the modifiers
            push.Save(player, players.Info(player));
            letters.TellTitle(player, push);
        }
        var list = List();
        foreach (var player in world.Table<PlayerRow>().All) push.Save(player.Owner, list);
    }
}
