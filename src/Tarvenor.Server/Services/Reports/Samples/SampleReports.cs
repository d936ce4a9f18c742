/*
 * Turns a report summary into a matching sample, guided by the words in the summary's name. `Of`
 * picks a bot as the other player and calls `Compose`, which delegates to the sample class or
 * draft class for the subject. `All` repeats this for the whole enum and adds two dungeon battles
 * that have no summary of their own.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Reports.Samples;

/// <summary>Creates a sample report for each outcome, so that developers can look at all of them.</summary>
sealed class SampleReports(SampleBattles battles, SampleTrips trips, SampleNews news, GuardianDrafts captives, GuardianMessages people, BotRoster bots)
{
    /// <summary>
    /// Created once and shared by many samples, so the rewards in it must not be changed.
    /// </summary>
    public static IReadOnlyList<Resp.Reward> Gifts { get; } = [Gift.Of(ResourceName_GOLD, 1200).ToReward(), Gift.Of("ITEM_SPEEDUP_300", 2).ToReward()];

    /// <summary>Returns reports for all outcomes, and two battles in dungeons.</summary>
    public IEnumerable<Resp.Report> All(long reader) =>
    [
        .. Enum.GetValues<Shr.ReportSummary>().Where(summary => summary != ReportSummary_INVALID).Select(summary => Of(reader, summary)),
        battles.Dungeon(people.Info(reader), isVictory: true),
        battles.Dungeon(people.Info(reader), isVictory: false),
    ];

    public Resp.Report Of(long reader, Shr.ReportSummary summary)
    {
        // The summary's number selects the bot, so different outcomes show different opponents.
        // The roster needs an entry for the highest number in the enum.
        var other = bots.All[(int)summary];
        var report = Compose(summary, people.Info(reader), bots.Info(other), summary.ToString()["ReportSummary_".Length..]);
        // Some drafts choose a summary themselves, such as `OtherDrafts.GameEvent` with its single
        // one. The requested summary replaces it, so that each outcome appears under its own.
        report.header!.summary = summary;
        return report;
    }

    /// <summary>
    /// The first match wins, so special names must be tested before general ones: "MONSTER_LEVEL"
    /// before "MONSTER", and "FARMING_ENDED" before "ALLIANCE".
    /// </summary>
    Resp.Report Compose(Shr.ReportSummary summary, Shr.PlayerInfo reader, Shr.PlayerInfo other, string name)
    {
        bool Starts(string text) => name.StartsWith(text, StringComparison.Ordinal);
        if (Starts("SUCCESS") || Starts("FAILURE")) return battles.Battle(summary, reader, other);
        // The reader's guardian is held by the other player here; the next case swaps the two.
        if (Starts("OWN_GUARDIAN")) return captives.Of(summary, SampleArmies.Guardian(reader.id, captor: other.id));
        if (Starts("GUARDIAN")) return captives.Of(summary, SampleArmies.Guardian(other.id, captor: reader.id));
        if (Starts("MONSTER_LEVEL")) return HuntDrafts.FirstKill(level: 4, trips.PlaceOf(reader), Gifts);
        // "MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD" gives a hurt monster that lives and drops
        // loot, and "MONSTER_BATTLE_FAILED" sets none of the flags.
        if (Starts("MONSTER")) return trips.Hunt(reader, isDead: Has("KILLED") || Has("DEAD"), isHurt: Has("DAMAGE"), hasLoot: Has("REWARD"));
        if (Starts("SPY")) return trips.Spies(reader, other, hasFailed: Has("FAILED"), isSeen: Has("DETECTED"));
        if (Starts("ENEMY_SPY"))
            return SpyDrafts.ForVictim(
                hasLearned: Has("DETECTED"), other, reader, trips.PlaceOf(other), trips.PlaceOf(reader), Shr.TargetType.TargetType_CITY, target: 0);
        if (Has("FARMING_ENDED")) return trips.Gathering(summary, reader, Starts("ALLIANCE"));
        if (Starts("ALLIANCE")) return news.AllianceBuilding(summary, reader, other, isCitadel: !Has("RESOURCE_GROUND"));
        if (Starts("RALLY")) return OtherDrafts.RallyCancelled(summary, trips.PlaceOf(other), new() { initiator = reader });
        if (Starts("GAME_EVENT")) return news.GameEvent();
        if (Starts("SCHEDULED")) return news.ScheduledEvent(isStage: Has("STAGE"), isRank: Has("RANK"));
        if (Starts("TRADE")) return trips.Trade(reader, other);
        // A new summary that matches no case above ends up here as a plain reward.
        return OtherDrafts.Reward(summary, trips.PlaceOf(reader), Gifts);

        bool Has(string text) => name.Contains(text, StringComparison.Ordinal);
    }
}
