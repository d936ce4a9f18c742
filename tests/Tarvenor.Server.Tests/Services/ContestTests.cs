/*
 * Checks that deeds earn points in the contests that run beside the weekly event, for one player
 * and for an alliance. Earn books points directly in ContestBook, the clock is moved to the end of
 * a contest, and the state and the reports show what came of it.
 */
using Tarvenor.Server.Services.Contests;
using static Tarvenor.Proto.Response.GameEventTriggerActionType;

namespace Tarvenor.Server.Tests.Services;

/// <summary>The tests begin on a Friday at 8:00. Training of troops and fortifications earns points until noon and until midnight, and constructions earn
/// points for alliances all day.</summary>
public sealed class ContestTests : AllianceTest
{
    const int HOUR = 3600;

    [Fact]
    public async Task Deeds_of_the_hour_earn_tiers_until_the_contest_ends()
    {
        await Player.Ask("troops/produce", new Req.Troop { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 20 });
        Clock.Advance(HOUR);
        var contest = Assert.Single((await State()).events);
        // The 20 troops earn 3 points each, and the contest runs from 6:00 to noon.
        Assert.Equal(("MILITARY_MIGHT_1", 60L, 0, (long)START - 2 * HOUR, (long)START + 4 * HOUR),
            (contest.eventId, contest.achievedPoints, contest.currentMilestone, contest.startTime, contest.endTime));

        await Earn(ME, GameEventTriggerActionType_TRAIN_TROOPS, 2000);
        Assert.Equal(2, (await State()).events.Single().currentMilestone);
        Assert.Equal(2, await RewardReports());
        Clock.Advance(3 * HOUR);
        Assert.Empty((await State()).events);
        // The rewards came with the tiers, so the end adds no further report.
        Assert.Equal(2, await RewardReports());
    }

    [Fact]
    public async Task Allies_earn_the_tiers_of_an_alliances_contest_together()
    {
        await Earn(ME, GameEventTriggerActionType_BUILD, 300);
        await Earn(FRIEND_ID, GameEventTriggerActionType_BUILD, 300);
        // The points were earned before the alliance was founded, and still add up.
        await FoundWithFriend();
        Assert.Equal(600, (await State()).events.Single().achievedPoints);
        // From 8:00, this reaches midnight.
        Clock.Advance(16 * HOUR);
        Assert.Equal(1, await RewardReports());
    }

    Task Earn(long player, Resp.GameEventTriggerActionType action, long points) =>
        Server.Step(_ => Server.Get<ContestBook>().Count(player, action, points));

    async Task<int> RewardReports() =>
        (await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 100 }))
        .headers.Count(header => header.reportType == Shr.ReportType.ReportType_GAME_EVENT_REPORT);
}
