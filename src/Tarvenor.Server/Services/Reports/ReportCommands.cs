/*
 * Adds made-up reports to the calling player's own inbox. The commands take a finished sample from
 * `SampleReports`, or build an event result from the form of the call and let `OtherDrafts` choose
 * its summary. Both ways end in `ReportBook.Add`, which stores the report and notifies the player.
 */
using System.Globalization;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Reports.Samples;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Developer commands that create sample reports.</summary>
[DeveloperCommands]
sealed class ReportCommands(World world, ReportBook reports, SampleReports samples)
{
    /// <summary>
    /// `AddHunt` draws an index below the length, so entries can be added here alone, as long as
    /// `SampleReports` composes a hunt for them.
    /// </summary>
    static readonly Shr.ReportSummary[] s_hunts =
    [
        ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER, ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD,
        ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE, ReportSummary_MONSTER_BATTLE_FAILED,
    ];
    static readonly Resp.Reward[] s_reward = [Gift.Of(Shr.ResourceName.ResourceName_GOLD, 1000).ToReward()];

    /// <summary>Creates one report for each outcome, and two from dungeons.</summary>
    [Method("reports/seed_all")]
    Answer SeedAll(long player, PushQueue push)
    {
        // `All` returns a complete list, so a sample that cannot be composed stops the command
        // before anything is stored.
        foreach (var report in samples.All(player)) reports.Add(player, report, push);
        return Answer.Ack;
    }

    [Method("reports/addRandomMonsterReport")]
    Answer AddHunt(long player, PushQueue push) => Add(player, samples.Of(player, s_hunts[world.Dice().Next(s_hunts.Length)]), push);

    /// <summary>Creates one report for each outcome of spying, for spies and for their victims.</summary>
    [Method("reports/add_spy_reports")]
    Answer AddSpies(long player, PushQueue push)
    {
        // The underscore that ends the enum's prefix counts for the match, so both
        // `ReportSummary_SPY_FAILED` and `ReportSummary_ENEMY_SPY_FAILED` are found.
        foreach (var summary in Enum.GetValues<Shr.ReportSummary>().Where(summary => summary.ToString().Contains("_SPY_", StringComparison.Ordinal)))
            reports.Add(player, samples.Of(player, summary), push);
        return Answer.Ack;
    }

    [Method("reports/addScheduledEventStageMilestoneRewardReport")]
    Answer AddTier(long player, ServiceCall call, PushQueue push)
    {
        var result = EventResult(call);
        // The rank stays 0, which makes `OtherDrafts.ScheduledEvent` choose the summary for a
        // tier.
        result.accomplishedMilestoneIndex = Number(call, "milestone");
        return Add(player, OtherDrafts.ScheduledEvent(result), push);
    }

    [Method("reports/addScheduledEventRankRewardReport")]
    Answer AddRank(long player, ServiceCall call, PushQueue push)
    {
        var result = EventResult(call);
        // Rank 0 would turn the report into one for a tier, so a 0 in the form becomes 1. The
        // stage then decides between the summaries for a stage and for the whole event.
        result.rank = Math.Max(1, Number(call, "rank"));
        return Add(player, OtherDrafts.ScheduledEvent(result), push);
    }

    Answer Add(long player, Resp.Report report, PushQueue push)
    {
        reports.Add(player, report, push);
        return Answer.Ack;
    }

    static Shr.ScheduledEventReport EventResult(ServiceCall call) => new()
    {
        eventId = Text(call, "eventId"),
        stageId = Text(call, "stageId"),
        points = Number(call, "score"),
        league = Number(call, "league"),
        rewards = [.. s_reward],
    };

    /// <summary>
    /// A field that is missing from the form refuses the whole command.
    /// </summary>
    static string Text(ServiceCall call, string key) => call.Form.GetValueOrDefault(key) ?? throw Refusal.BadText();

    /// <summary>
    /// Accepts digits only: "12" gives 12, while "-1", "+1", " 12" and "1,000" are refused, as are
    /// numbers too large for an int. Results are therefore never negative.
    /// </summary>
    static int Number(ServiceCall call, string key) =>
        int.TryParse(Text(call, key), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : throw Refusal.BadText();
}
