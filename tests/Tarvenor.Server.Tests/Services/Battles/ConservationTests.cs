/*
 * Runs a random game of 400 steps and compares two tallies for both players after each of them.
 * Act sends a request or advances the clock, Die restarts the server from time to time, and Count
 * reads the tables. One tally holds the troops that exist, the other the starting army changed by
 * the battle reports. Both are computed from scratch in each step, so a battle report has to stay
 * in its table until the end.
 */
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
    const int STEPS = 400, ARMY = 500;

    /// <summary>Some of the others rise as the last kind.</summary>
    static readonly Shr.TroopId[] s_kinds = [SPEARS, RIDERS, Shr.TroopId.TroopId_UNDEAD_T1];

    /// <summary>
    /// The fixed seed gives each run the same numbers, so that a failing step can be repeated. One
    /// draw more or less changes all that follow.
    /// </summary>
    readonly Random _dice = new(7);
    /// <summary>
    /// Index 0 is Me and index 1 is Them. Act finds the enemy by this order, so Die has to keep it.
    /// </summary>
    PlainPlayer[] _players = [];

    [Fact]
    public async Task Every_troop_is_at_home_away_wounded_or_reported_dead()
    {
        foreach (long player in new long[] { Me, Them }) await Garrison(player, [.. s_kinds.Select(kind => (kind, ARMY))]);
        _players = [Player, Other];
        var seen = new HashSet<Shr.MarchType>();
        int fallen = 0;
        for (int step = 0; step < STEPS; step++)
        {
            // Restarts in the steps 79, 159, 239, 319 and 399, before the action of the step.
            if (step % 80 == 79) await Die();
            await Act(_dice.Next(2));
            foreach (long player in new long[] { Me, Them })
            {
                var (alive, reported) = await Server.Run(world => Count(world, player));
                // Arrays in a tuple would be compared by reference, so they are joined to text.
                // Step and player are equal on both sides and only tell where a failure happened.
                Assert.Equal((step, player, string.Join(' ', reported)), (step, player, string.Join(' ', alive)));
                // Keeps the largest loss out of a player's 1500 troops, as proof that there was
                // fighting at all.
                fallen = Math.Max(fallen, ARMY * s_kinds.Length - alive.Sum());
            }
            seen.UnionWith(await Server.Run(world => world.Table<MarchRow>().All.Select(march => march.Type).ToArray()));
        }
        Assert.NotEqual(0, fallen);
        // If one of these types never occurred, the dice would have missed occupied grounds or one
        // of the ways home, and the equal tallies would prove little.
        Shr.MarchType[] all = [MarchType_OCCUPIER, MarchType_RETURNING_FARM, MarchType_RETURNING_MONSTERATTACK, MarchType_RETURNING_ARMY];
        Assert.Superset(all.ToHashSet(), seen);
    }

    /// <summary>Refusals are expected, because marches and stamina are limited.</summary>
    async Task Act(int who)
    {
        var player = _players[who];
        int distance = _dice.Next(3, 9);
        var army = s_kinds.Select(kind => (kind, _dice.Next(1, 50))).ToArray();
        // Both 6 and 7 reach the default, so about a quarter of the steps lets 1 to 99 seconds
        // pass, which marches need to arrive.
        switch (_dice.Next(8))
        {
            case 0: await player.Ask("march/send", Order(Shr.TargetType.TargetType_MONSTER, await PlaceBeast(distance), army)); break;
            case 1: await player.Ask("march/send", Order(Shr.TargetType.TargetType_FARMINGGROUND, await PlaceGround(distance), army)); break;
            case 2: await player.Ask("march/send", Order(Shr.TargetType.TargetType_FARMINGGROUND, await AnyOccupiedGround(), army)); break;
            case 3: await player.Ask("march/send", Attack(who == 0 ? TheirCity : await CityOf(Me), army)); break;
            case 4: await player.Ask("march/recall_all"); break;
            case 5: await SpeedUp(player); break;
            default: Clock.Advance(_dice.Next(1, 100)); break;
        }
    }

    /// <summary>
    /// The occupier may belong to the acting player or to his enemy. Without any, the order goes
    /// out with the id 0.
    /// </summary>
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
        // Player is read again after the restart, but the second connection has to be replaced
        // here. Both must enter before Act uses them.
        _players[1].Dispose();
        _players = [Player, new(Server.Url, "device-2")];
        foreach (var player in _players) await player.Enter();
    }

    /// <summary>Returns the player's troops of each kind, and how many there must be by his reports, which always tell what he has lost himself.</summary>
    static (int[] Alive, int[] Reported) Count(World world, long player)
    {
        // The wounded count as alive, at home and on marches, so the reports' side does not
        // subtract them either.
        var troops = world.Table<TroopRow>().Of(player).Select(row => (row.Id, row.Ready + row.Wounded))
            .Concat(world.Table<MarchRow>().Of(player).SelectMany(march => march.Troops).Select(row => (row.Id, row.Ready + row.Wounded))).ToList();
        var reported = s_kinds.Select(kind => (kind, ARMY)).ToList();
        var reports = world.Table<ReportRow>().Of(player).Select(row => WireMessage.Read<Shr.Report>(row.Body));
        foreach (var battle in reports.Select(report => report.battleReport).OfType<Shr.BattleReport>())
        {
            var sides = new[] { battle.attacker!, battle.defender! };
            // A raised soldier leaves his kind here and is added as undead below: 500 spearmen and
            // 500 undead become 486 and 504 after 10 killed and 4 raised. Both sides are searched,
            // because the player may be attacker or defender.
            reported.AddRange(sides.SelectMany(side => side.statistics).Where(lost => IsOwn(lost.troopOwnerIndex))
                .Select(lost => (lost.troopId, -lost.summary!.killedAmount - lost.summary.raisedAmount)));
            reported.AddRange(sides.SelectMany(side => side.zombiesCreated).Where(undead => IsOwn(undead.troopOwnerIndex))
                .Select(undead => (undead.troopId, undead.amount)));

            bool IsOwn(int owner) => battle.troopOwners[owner].id == player;
        }
        return (Sums(troops), Sums(reported));

        // Both tallies follow the order of s_kinds, which makes them comparable. Other kinds are
        // left out.
        static int[] Sums(List<(Shr.TroopId Id, int Amount)> all) => [.. s_kinds.Select(kind => all.Where(each => each.Id == kind).Sum(each => each.Amount))];
    }
}
