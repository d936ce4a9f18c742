/*
 * Kills the two apostates of a dungeon one after the other and checks the time of death, the
 * reward, the reports and the statistics. PlaceDungeon puts the dungeon on the map, Info reads it
 * as the player sees it, and Fight covers the way there and back, so that the troops are home
 * before the next attack.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Tests.Services.Marches;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Battles;

public sealed class DungeonAttackTests : MarchTest
{
    const Shr.TroopId STRONG = Shr.TroopId.TroopId_TROOP_T4_DAMAGER;
    /// <summary>
    /// The seconds an army needs for the ten tiles to the dungeon. It depends on the place chosen
    /// in PlaceDungeon.
    /// </summary>
    const int WAY = 20;

    [Fact]
    public async Task A_killed_apostate_stays_in_the_list_and_the_dungeon_goes_with_the_last_one()
    {
        long dungeon = await PlaceDungeon();
        await Give(STRONG, 100);
        var apostates = (await Info(dungeon)).apostates;
        await Fight(dungeon, apostates[1].id);
        // The second apostate is attacked first, so his index holds the time of arrival, and the 0
        // belongs to the one still alive.
        Assert.Equal([0, (long)START + WAY], (await Info(dungeon)).apostates.Select(apostate => apostate.killedAt));
        var reward = apostates[1].rewards.First(reward => reward.category == "ITEM");
        Assert.Contains((await State()).inventoryItem, item => item.itemId == reward.type && item.amount >= reward.amount);

        await Fight(dungeon, apostates[0].id);
        Assert.Null(await Thing(dungeon));
        var list = await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 10 });
        var battles = list.headers.FindAll(header => header.reportType == ReportType_BATTLE_REPORT);
        Assert.Equal(["DUNGEON", "DUNGEON"], battles.Select(header => header.summaryData!.name));
        var battle = (await Player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = battles[0].id })).report!.battleReport!;
        // The report still knows the place, although the dungeon has left the map.
        Assert.Equal((Home.X + 10, Home.Y), (battle.defenderCity!.x, battle.defenderCity.y));
        Assert.Contains((await State()).stats, stat => stat is { type: "APOSTATES_KILLED", value: 2 });
    }

    async Task Fight(long dungeon, long apostate)
    {
        // An earlier fight may have cost soldiers, so the army takes those who are ready now.
        int ready = (await State()).cityTroops.Single(troop => troop.troopId == STRONG).amount;
        await AttackAlone(Me, Order(dungeon, apostate, ready));
        Clock.Advance(2 * WAY);
    }

    Task<Resp.DungeonInfo> Info(long dungeon) => Player.Ask<Resp.DungeonInfo>("dungeon/info", new Req.Placeable { id = dungeon });

    static Req.March Order(long dungeon, long apostate, int amount)
    {
        var order = Order(Shr.TargetType.TargetType_DUNGEON, dungeon, (STRONG, amount));
        order.targetChildId = apostate;
        return order;
    }

    Task<long> PlaceDungeon() => Server.Run(_ =>
    {
        var map = Server.Get<MapBook>();
        var tile = Home with { X = Home.X + 10 };
        // Clears the ground for the dungeon. The things are copied to an array first, because the
        // loop removes them from the map.
        foreach (var thing in map.ThingsIn(tile.Square(1)).ToArray()) map.Remove(thing);
        return map.Add(new()
        {
            Kind = MapThingKind.Dungeon,
            Level = 1,
            ExpiresAt = (long)START + 10_000,
            Apostates = [new() { Id = 501, Character = 0, Level = 1 }, new() { Id = 502, Character = 1, Level = 1 }],
        }, tile).Id;
    });
}
