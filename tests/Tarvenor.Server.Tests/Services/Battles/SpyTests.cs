/*
 * Checks what spies sent to another player's city report, what happens when they are caught, and
 * which orders are refused. The fate of spies is random, so SpyUntil sends them again and again
 * until a report fits the wanted outcome. Bonus fixes their accuracy beforehand, which makes the
 * content of a successful report testable. SetAmountOf and Order prepare the gold and the request.
 */
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Battles;

public sealed class SpyTests : BattleTest
{
    const Shr.TroopId WALL = Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER;
    /// <summary>
    /// SpyUntil advances twice this time, 14 seconds, before it looks for the report.
    /// </summary>
    const int ARRIVAL = 7;

    /// <summary>The reported details for each accuracy: the kinds of troops, and exact numbers.</summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(0.4f, true, false)]
    [InlineData(1, true, true)]
    public async Task The_better_the_spies_the_more_they_tell(float accuracy, bool namesTroops, bool isExact)
    {
        await Garrison(Them, (SPEARS, 1000), (WALL, 300));
        await Bonus(Me, Shr.ModifierTarget.ModifierTarget_SPY_ACCURACY, accuracy);
        // Remembered before the first attempt, because spies are paid for in gold. The number of
        // attempts varies, so only a decrease can be checked.
        double gold = Amount(await State(), "GOLD");
        var spied = await SpyUntil(report => report.wasSuccessful);
        Assert.True(Amount(await State(), "GOLD") < gold);

        Assert.Equal((Them, true, true), (spied.defendingPlayer!.id, spied.attackerCoordinates != null, spied.defenderCoordinates != null));
        Assert.Equal(namesTroops, spied.troops!.troops.Count > 0);
        // Compares both totals at once with the garrison of 1000 and 300. For the two lower
        // accuracies it is enough that one of them differs.
        Assert.Equal(isExact, (spied.troops.totalAmount, spied.fortifications!.totalAmount) == (1000, 300));
        // Even with an accuracy of 0 a total is given, but as an estimate that may be as much as
        // twice the real 1000.
        Assert.InRange(spied.troops.totalAmount, 1, 2000);
        Assert.NotEmpty(spied.resources!.item);
    }

    [Fact]
    public async Task Caught_spies_bring_nothing_and_both_sides_hear_of_it()
    {
        var failed = await SpyUntil(report => !report.wasSuccessful);
        Assert.Equal((true, null, null), (failed.wasDetected, failed.troops, failed.resources));
        var theirs = await Other.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 1 });
        // The defender learns who sent the spies, as the header names the attacker as sender.
        Assert.Equal((Shr.ReportSummary.ReportSummary_ENEMY_SPY_FAILED, (int)Me), (theirs.headers[0].summary, theirs.headers[0].sender!.id));
    }

    [Fact]
    public async Task Spies_need_a_target_and_gold()
    {
        await Refused(TARGET_GONE, "march/spy", Order(77));
        // The player's own city exists but is no permitted target, unlike the unknown id 77 above.
        await Refused(NOT_ALLOWED, "march/spy", Order((await State()).city!.city!.id));
        // Comes last, because the valid target below must be refused for lack of gold alone.
        await SetAmountOf(Me, "GOLD", 0);
        await Refused(TOO_POOR, "march/spy", Order(TheirCity));
    }

    /// <summary>The result is random, so spies are sent repeatedly.</summary>
    async Task<Shr.SpyReport> SpyUntil(Func<Shr.SpyReport, bool> isWanted)
    {
        // 60 attempts make it very unlikely that the wanted outcome stays away. Each one costs
        // gold, so the player's stock must last for them.
        for (int i = 0; i < 60; i++)
        {
            var march = await Player.Ask<Resp.ExtendedMarch>("march/spy", Order(TheirCity));
            Assert.Equal(Shr.MarchType.MarchType_ESPIONAGE, march.march!.marchType);
            Clock.Advance(2 * ARRIVAL);
            var report = await ReportOf(Player, ReportType_SPY_REPORT);
            if (isWanted(report.report!.spyReport!)) return report.report.spyReport!;
            // Removes the unwanted report, so that ReportOf finds the one of the next attempt.
            await Player.Ask("reports/delete_all");
        }
        throw new InvalidOperationException("no spies had the wanted fate");
    }

    /// <summary>
    /// The bonus lasts 100,000 seconds, far longer than the 840 that 60 attempts of 14 seconds can
    /// take.
    /// </summary>
    Task Bonus(long player, Shr.ModifierTarget target, float factor) => Change(world =>
        world.Table<ModifierRow>().Add(player, "test", new() { Target = target, Factor = factor, ExpiresAt = (long)START + 100_000 }));

    /// <summary>
    /// The cast drops fractions, so 2.5 would be set as 2.
    /// </summary>
    Task SetAmountOf(long player, string resource, double amount) => Server.Developer.Run(player, "resource/set",
        new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_{resource}", amount = (long)amount }] });

    static Req.March Order(long city) => new() { targetType = Shr.TargetType.TargetType_CITY, targetObjectId = city };
}
