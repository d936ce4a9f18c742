/*
 * Checks what membership changes outside the alliance itself: spying, mail, teleports and the
 * place that counts as the alliance's home. Most tests found an alliance of two and act as one
 * member towards the other. The last one works directly on the server's own objects, since it has
 * to remove a bot's city from the map.
 */
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Tests the effects of an alliance on other features.</summary>
public sealed class AllyTests : AllianceTest
{
    const string TELEPORT = "ITEM_SPECIAL_ALLIANCE_TELEPORT";

    [Fact]
    public async Task Allies_cannot_be_attacked_or_spied_on()
    {
        var home = (await Friend.Ask<Resp.DynamicStartupData>("load/current")).city!;
        var order = new Req.March { targetObjectId = home.city!.id, targetType = Shr.TargetType.TargetType_CITY, confirmedShieldLoss = true };
        // Without the shield, it can't be the reason for a refusal, which leaves only the
        // alliance.
        await Change(world => world.Table<CityRow>().Edit(FRIEND_ID)!.ShieldUntil = 0);
        await FoundWithFriend();
        await Refused(TARGET_IS_ALLY, "march/spy", order);
        await Friend.Ask("alliance/membership/leave");
        // Spying may still fail for some other reason, so the test only demands that this one is
        // gone.
        Assert.NotEqual(TARGET_IS_ALLY, await CodeOf(Player, "march/spy", order));
    }

    [Fact]
    public async Task A_mail_to_the_alliance_reaches_every_other_member()
    {
        int id = await FoundWithFriend();
        Assert.Null(await Player.Ask("messages/create", Mail(id)));
        var header = (await Friend.Ask<Resp.MessageHeaderList>("messages/list", new Req.MessageRange { limit = 5 })).headers.Single();
        Assert.Equal((id, "RIV"), (header.toAllianceId, header.toAllianceTag));
        // The sender gets no copy of the own mail.
        Assert.Equal(0, (await State()).messageCount!.count);
        // Alliance 1 isn't the player's own, so mail to it is refused.
        await Refused(NOT_ALLOWED, "messages/create", Mail(1));
    }

    [Fact]
    public async Task The_alliance_teleport_leads_to_the_leader_and_no_further()
    {
        await FoundWithFriend();
        var leader = Tile.Of((await State()).city!.coordinates);
        Assert.Equal(leader, Tile.Of((await Friend.Ask<Resp.AllianceCoordinates>("map/alliance_coordinates")).coordinates));
        // This strip ends 30 columns to the left of the leader, clearly beyond the area of 10 that
        // is tried next.
        var far = await FreeTile(new(leader.X - 60, leader.Y - 60, leader.X - 30, leader.Y + 60));
        Assert.Equal(REQUIREMENT_MISSING, await CodeOf(Friend, "items/consume", Teleport(far)));
        var near = await FreeTile(leader.Around(10));
        Assert.Equal(0, await CodeOf(Friend, "items/consume", Teleport(near)));
        Assert.Equal(near, Tile.Of((await Friend.Ask<Resp.DynamicStartupData>("load/current")).city!.coordinates));
    }

    /// <summary>Bots in a full sector have no city.</summary>
    [Fact]
    public async Task Without_a_city_of_its_leader_an_alliance_is_found_at_the_next_in_rank()
    {
        // Relies on MembersOf listing the leader first and the next in rank second. Removal and
        // lookup share one run on the server, so nothing else can come between them.
        var (home, council) = await Server.Run(_ =>
        {
            var (alliances, map) = (Server.Get<AllianceBook>(), Server.Get<MapBook>());
            var members = alliances.MembersOf(2);
            map.Remove(map.Find(map.CityOf(members[0].Owner)!.Value.Id)!);
            return (Server.Get<AllianceHome>().Of(alliances.Find(2)!).Tile, map.CityOf(members[1].Owner)!.Value.Tile);
        });
        Assert.Equal(council, home);
    }

    /// <summary>
    /// The area is cut to the world, since it may reach beyond the map's edge near a border. The
    /// tile is random, so callers compare with the returned one; if none is free, Value throws.
    /// </summary>
    Task<Tile> FreeTile(TileArea area) => Server.Run(_ => Server.Get<MapBook>().RandomFreeTile(area.Intersection(TileArea.World))!.Value);

    static Req.ItemConsume Teleport(Tile tile)
    {
        var request = Consume(TELEPORT, Req.ItemTargetType.ItemTargetType_MAP_COORDINATES);
        request.target!.coordinates = tile.ToMessage();
        return request;
    }

    static Req.Message Mail(int alliance) => new() { header = new() { subject = "Hi", toAllianceId = alliance }, body = "Text" };
}
