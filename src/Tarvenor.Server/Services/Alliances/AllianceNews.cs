using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Sends changes of an alliance to its members, and updates the map.</summary>
sealed class AllianceNews(AllianceBook alliances, PlayerBook players, BotRoster bots, MapBook map, MapChanges changes)
{
    public bool Exists(long person) => players.Exists(person) || bots.Find(person) != null;
    public Shr.PlayerInfo Info(long person) => bots.Find(person) is { } bot ? bots.Info(bot) : players.Info(person);

    /// <summary>Returns the members that are players.</summary>
    public List<long> PlayersOf(AllianceRow alliance) => [.. alliances.MembersOf(alliance.Id).Select(member => member.Owner).Where(players.Exists)];
    public List<long> PlayersWho(AllianceRow alliance, AllianceAction action) =>
        [.. PlayersOf(alliance).Where(player => AllianceRights.May(alliances.RankOf(player), action))];

    /// <param name="cause">The player who changed the rank; 0 for none.</param>
    public Resp.AllianceMembershipStatus Status(long person, AllianceRow alliance, long cause = 0) => new()
    {
        playerId = (int)person,
        allianceId = alliance.Id,
        rank = alliances.RankOf(person),
        lastAlteredBy = cause == 0 ? null : Info(cause),
    };

    /// <summary>Clients read their own membership from the player's own record, so that is sent first.</summary>
    public void TellOwn(long person, AllianceRow alliance, PushQueue push, long cause = 0)
    {
        if (!players.Exists(person)) return;
        push.Save(person, players.Info(person));
        push.Save(person, Status(person, alliance, cause));
    }

    /// <summary>Called when the name or tag has changed, which are part of each member's record and of the labels on the map.</summary>
    public void TellRenamed(AllianceRow alliance, PushQueue push)
    {
        foreach (long player in PlayersOf(alliance)) push.Save(player, players.Info(player));
        foreach (var member in alliances.MembersOf(alliance.Id)) ShowOnMap(member.Owner);
    }

    public void ShowOnMap(long person)
    {
        if (map.CityOf(person) is { } city) changes.Note(city.Tile.Square(1));
    }
}
