using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services.Battles;

/// <summary>Two players hunt, gather and fight each other at random, with occasional crashes of the server. No troops may appear or vanish.</summary>
public sealed class ConservationTests : BattleTest
{
    const int STEPS = 400, ARMY = 2000;

    readonly Random _dice = new(7);
    PlainPlayer[] _players = [];

    [Fact]
    public async Task Every_troop_is_at_home_away_wounded_or_reported_dead()
    {
        foreach (long player in new long[] { Me, Them }) await Garrison(player, (SPEARS, ARMY / 4), (RIDERS, ARMY / 4));
        _players = [Player, Other];
        var seen = new HashSet<Shr.MarchType>();
        int killed = 0;
        for (int step = 0; step < STEPS; step++)
        {
            if (step % 80 == 79) await Die();
            await Act(_dice.Next(2));
            (int alive, killed, var types) = await Server.Run(Count);
            Assert.Equal((step, ARMY), (step, alive + killed));
            seen.UnionWith(types);
        }
        Assert.NotEqual(0, killed);
        Shr.MarchType[] all = [MarchType_OCCUPIER, MarchType_RETURNING_FARM, MarchType_RETURNING_MONSTERATTACK, MarchType_RETURNING_ARMY];
        Assert.Superset(all.ToHashSet(), seen);
    }

    /// <summary>Refusals are expected, because marches and stamina are limited.</summary>
    async Task Act(int who)
    {
        var player = _players[who];
        int spears = _dice.Next(1, 100), distance = _dice.Next(3, 9);
        switch (_dice.Next(8))
        {
            case 0: await player.Ask("march/send", Hunt(await PlaceBeast(distance), spears)); break;
            case 1: await player.Ask("march/send", Gather(await PlaceGround(distance), spears)); break;
            case 2: await player.Ask("march/send", Gather(await AnyOccupiedGround(), spears)); break;
            case 3: await player.Ask("march/send", Attack(who == 0 ? TheirCity : await CityOf(Me), (RIDERS, spears))); break;
            case 4: await player.Ask("march/recall_all"); break;
            case 5: await SpeedUp(player); break;
            default: Clock.Advance(_dice.Next(1, 100)); break;
        }
    }

    Task<long> AnyOccupiedGround() => Server.Run(_ => Server.Get<MarchBook>().All.FirstOrDefault(march => march.Type == MarchType_OCCUPIER)?.TargetId ?? 0);
    Task<long> CityOf(long player) => Server.Run(_ => Server.Get<MapBook>().CityOf(player)!.Value.Id);

    static async Task SpeedUp(PlainPlayer player)
    {
        if ((await player.Ask<Resp.DynamicStartupData>("load/current")).ownMarches.FirstOrDefault() is { } march)
            await player.Ask("items/consume", Consume("ITEM_MARCH_SPEEDUP_25", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, $"{march.march!.id}"));
    }

    async Task Die()
    {
        await Restart();
        _players[1].Dispose();
        _players = [Player, new(Server.Url, "device-2")];
        foreach (var player in _players) await player.Enter();
    }

    /// <summary>The players only fight each other. Each one's reports tell what he has lost himself.</summary>
    (int Alive, int Killed, IEnumerable<Shr.MarchType> Types) Count(World world)
    {
        var marches = world.Table<MarchRow>().All.ToList();
        int away = marches.SelectMany(march => march.Troops).Sum(troop => troop.Ready + troop.Wounded);
        int home = world.Table<TroopRow>().All.Sum(troop => troop.Ready + troop.Wounded);
        return (home + away, KilledOf(Me) + KilledOf(Them), marches.Select(march => march.Type).ToList());

        int KilledOf(long player) =>
            world.Table<ReportRow>().Of(player).Select(row => WireMessage.Read<Shr.Report>(row.Body).battleReport).OfType<Shr.BattleReport>()
                .SelectMany(battle => battle.attacker!.statistics.Concat(battle.defender!.statistics)
                    .Where(troops => battle.troopOwners[troops.troopOwnerIndex].id == player))
                .Sum(troops => troops.summary!.killedAmount);
    }
}
