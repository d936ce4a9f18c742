/*
 * Gives tests a second player who acts by calling the server's services directly. The constructor
 * fetches his account, moves his city near that of the rig's player and enters him into the same
 * alliance; Join and CallRally then send his marches. The rig's player must already have a city on
 * the map and an alliance, because the constructor relies on both. Work on the services runs
 * inside PlayRig.Let, which supplies the push they need.
 */
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;

namespace Tarvenor.Play.Tests;

/// <summary>Another player of the same world and alliance, who lives near by and has the troops of a new city.
/// He acts on the server, without a client.</summary>
public sealed class Friend
{
    const int HOUR = 3600;

    readonly PlayRig _play;

    public Friend(PlayRig play)
    {
        _play = play;
        long player = play.PlayerId;
        play.Let(push =>
        {
            var map = Get<MapBook>();
            Id = Get<AccountBook>().OfDevice("friend").Account.Player;
            // Picks a free tile from those within 20 around the player's city, and throws if there
            // is none.
            map.MoveCity(Id, map.RandomFreeTile(map.CityOf(player)!.Value.Tile.Around(20))!.Value);
            Get<Membership>().Enter(Id, Get<AllianceBook>().Of(player)!, Shr.AllianceRank.AllianceRank_RANK_1, push);
        });
    }

    public long Id { get; private set; }

    /// <summary>
    /// Builds a new army at each read, so two marches do not share one object.
    /// </summary>
    static Shr.Army TenSpears => new() { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 10 }] };

    /// <summary>
    /// Blocks until the server has run the command, so a caller can rely on its effect in the next
    /// statement.
    /// </summary>
    public void Command(string command, params (string Key, object Value)[] fields) =>
        _play.Server.Developer.Run(Id, command, fields).GetAwaiter().GetResult();

    public void Join(long rally) => _play.Let(push => Get<MarchOrders>().Send(Id, Shr.MarchType.MarchType_RALLY_SUPPORT, new()
    {
        rallyId = rally,
        targetType = Shr.TargetType.TargetType_DUNGEON,
        army = TenSpears,
    }, push));

    /// <summary>Calls a rally that sets out in an hour, and returns its id.</summary>
    public long CallRally(Shr.TargetType type, long target, long apostate = 0)
    {
        long rally = 0;
        Command("city/max_city");
        _play.Let(push =>
        {
            var march = Get<MarchOrders>().Send(Id, Shr.MarchType.MarchType_RALLY_ATTACK, new()
            {
                targetType = type,
                targetObjectId = target,
                targetChildId = apostate,
                confirmedShieldLoss = true,
                startDelay = HOUR,
                army = TenSpears,
            }, push);
            // The rally is called on a march that already exists, hence the order. Both get the
            // same delay of 3600 seconds, so that march and rally set out together.
            rally = Get<RallyCourse>().Call(march, Get<AllianceBook>().Of(Id)!.Id, HOUR, push).Id;
        });
        return rally;
    }

    T Get<T>() where T : class => _play.Server.Get<T>();
}
