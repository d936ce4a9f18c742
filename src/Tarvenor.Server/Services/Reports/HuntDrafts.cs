using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports about hunts.</summary>
static class HuntDrafts
{
    /// <param name="beast">The beast after the fight.</param>
    /// <param name="army">Created by `SideReports`.</param>
    /// <param name="damage">The health that the fight took from the beast, in percent.</param>
    /// <param name="loot">Resources and items in one list.</param>
    /// <param name="shrineLevel">0 if no shrine has appeared.</param>
    public static Resp.Report Hunt(
        Resp.MapMonster beast, Shr.Coordinates origin, Shr.BattleValues army, double damage, IEnumerable<Resp.Reward> loot, int shrineLevel = 0)
    {
        List<Resp.Reward> rewards = [.. loot];
        var summary = Outcome(damage > 0, isDead: beast.healthPercentage <= 0, rewards.Count > 0);
        return Of(summary, beast, new()
        {
            attackedMonster = beast,
            summary = summary,
            causedDamage = damage,
            sentTroops = army.statistics.Sum(troops => troops.summary!.initialAmount),
            injuredTroops = army.statistics.Sum(troops => troops.summary!.injuredAmount),
            lootItem = rewards,
            origin = origin,
            shrineSpawned = shrineLevel > 0,
            spawnedShrineLevel = shrineLevel,
            attacker = army,
        });
    }

    /// <summary>The report for an army that arrived when the beast was dead or gone.</summary>
    /// <param name="beast">Must have a health of 0.</param>
    public static Resp.Report TooLate(Resp.MapMonster beast, Shr.Coordinates origin, Shr.BattleValues army) =>
        Of(ReportSummary_MONSTER_BATTLE_FAILED_MONSTER_ALREADY_DEAD, beast, new()
        {
            attackedMonster = beast,
            summary = ReportSummary_MONSTER_BATTLE_FAILED_MONSTER_ALREADY_DEAD,
            sentTroops = army.statistics.Sum(troops => troops.summary!.initialAmount),
            origin = origin,
            attacker = army,
        });

    /// <summary>The report for the player's first kill of this level.</summary>
    public static Resp.Report FirstKill(int level, Shr.Coordinates place, IEnumerable<Resp.Reward> rewards) =>
        ReportDraft.Of(ReportSummary_MONSTER_LEVEL_FIRST_KILL, new()
        {
            reportType = ReportType_MONSTER_LEVEL_FIRST_KILL_REPORT,
            monsterLevelFirstKillReport = new() { monsterLevel = level, reward = [.. rewards] },
        }, place, sender: null, name: $"{level}");

    /// <summary>Clients determine the kind of beast from the name.</summary>
    static Resp.Report Of(Shr.ReportSummary summary, Resp.MapMonster beast, Shr.MonsterBattleReport report) =>
        ReportDraft.Of(summary, new() { reportType = ReportType_MONSTER_BATTLE_REPORT, monsterBattleReport = report },
            beast.coordinates, sender: null, name: beast.monsterIdentifier);

    static Shr.ReportSummary Outcome(bool isHurt, bool isDead, bool hasLoot) => (isHurt, isDead, hasLoot) switch
    {
        (true, true, true) => ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER,
        (true, true, false) => ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_KILLED_MONSTER,
        (true, false, true) => ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD,
        (true, false, false) => ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE,
        (false, _, true) => ReportSummary_MONSTER_BATTLE_GOT_REWARD,
        _ => ReportSummary_MONSTER_BATTLE_FAILED,
    };
}
