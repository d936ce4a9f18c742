/*
 * Plays 300 random steps for one player and counts his troops after each, looking for any that
 * vanish or appear twice. Seeded dice pick hunts, gatherings, recalls, speed-ups, waits or a
 * server restart, and one query then adds up city, marches and losses. The march types seen on the
 * way are collected, to prove at the end that armies really gathered and came back from hunts.
 */
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.Services.Troops;

namespace Tarvenor.Server.Tests.Services.Marches;

public sealed class ConservationTests : MarchTest
{
    const int STEPS = 300, ARMY = 400;

    readonly Random _dice = new(7);
    readonly HashSet<Shr.MarchType> _seen = [];

    /// Everybody is at home, away, wounded or counted as lost, whatever the player does and whenever the server dies.
    [Fact]
    public async Task No_troop_is_lost_or_doubled()
    {
        // Give sets the amount instead of adding to it, so the spears of a new player are replaced
        // and the sum is exactly 400.
        await Give(SPEARS, ARMY / 2);
        await Give(RIDERS, ARMY / 2);
        for (int step = 0; step < STEPS; step++)
        {
            // Only the chosen arm runs. A 4 restarts the server just on steps 0, 10, 20 and so on;
            // otherwise it ends in waiting, like 5, 6 and 7.
            await (_dice.Next(8) switch
            {
                0 => March(Hunt(await PlaceBeast(Distance()), _dice.Next(1, 60))),
                1 => March(Gather(await PlaceGround(Distance()), _dice.Next(1, 60))),
                2 => Player.Ask("march/recall_all"),
                3 => SpeedUp(),
                4 when step % 10 == 0 => Die(),
                _ => Wait(),
            });
            var (total, types) = await Server.Run(world =>
            {
                var marches = world.Table<MarchRow>().Of(Me);
                long away = marches.SelectMany(march => march.Troops).Sum(troop => (long)troop.Ready + troop.Wounded);
                long home = world.Table<TroopRow>().Of(Me).Sum(troop => (long)troop.Ready + troop.Wounded + (troop.Healing?.Amount ?? 0));
                // A player without losses may have no such row, which counts as 0.
                return (home + away + (world.Table<StatRow>().Get(Me, "TROOPS_LOST")?.Value ?? 0), marches.Select(march => march.Type).ToList());
            });
            Assert.Equal(ARMY, total);
            _seen.UnionWith(types);
        }
        Assert.Contains(Shr.MarchType.MarchType_OCCUPIER, _seen);
        Assert.Contains(Shr.MarchType.MarchType_RETURNING_MONSTERATTACK, _seen);
    }

    int Distance() => _dice.Next(3, 30);

    /// Refusals are part of it: marches run out, and so does stamina.
    Task March(Req.March order) => Player.Ask("march/send", order);

    async Task SpeedUp()
    {
        if ((await State()).ownMarches.FirstOrDefault() is { } march)
            await Player.Ask("items/consume", Consume("ITEM_MARCH_SPEEDUP_25", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, $"{march.march!.id}"));
    }

    Task Wait()
    {
        Clock.Advance(_dice.Next(1, 200));
        return Task.CompletedTask;
    }

    async Task Die()
    {
        await Restart();
        await Player.Enter();
    }
}
