/*
 * Presents an attack on a map monster as a battle in which the attacker alone has troops and
 * guardians. Troops, statistics and marching power go through GetArmy, which makes an entry from
 * the report's totals if there are no statistics, so that the base class can add them up as in
 * other battles. For the defending side, troop and guardian queries come back empty, while its
 * position is that of the monster.
 */
namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>An attack on a beast of the map.</summary>
public sealed class ReportDataMonster : ReportDataTroopsT<Shr.MonsterBattleReport>
{
    public override bool GetReportMapPosition(ref int x, ref int y) => GetCoordinates(Data.attackedMonster?.coordinates, ref x, ref y);
    public override IReadOnlyList<Resp.Reward> GetRewards() => Data.lootItem;
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => Data.loot;
    public override long GetLostPower(long playerId) => GetLostPower(Data.attacker, playerId);
    public override long GetLostPower(bool attacker) => attacker ? Data.attacker?.lostPower ?? 0 : 0;
    public override List<Shr.BattleStatistics> GetBattleStatistics(bool attacker) => attacker ? GetArmy().statistics : [];

    public override List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) =>
        type == ReportGuardianType.Attacker ? FilterGuardiansByPlayer(playerId, Data.attacker?.guardians) : null;

    public override bool HasGuardians(ReportGuardianType type, long playerId) =>
        type == ReportGuardianType.Attacker && ContainsGuardianForPlayer(Data.attacker?.guardians, playerId);

    /// <summary>
    /// If the report names no leader, the troops are given to whoever is asked for; otherwise to
    /// the leader alone.
    /// </summary>
    public override bool GetTroops(List<ReportTroop> result, long playerId) =>
        (GetLeaderInternal(attacker: true) is not { } leader || leader.id == playerId) && GetTroops(result, attacker: true);

    public override bool GetTroops(List<ReportTroop> result, bool attacker)
    {
        if (attacker) AddTroops(result, GetArmy());
        return attacker;
    }

    /// <summary>
    /// The army is placed at the origin of its march, the monster where the report itself is
    /// placed.
    /// </summary>
    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) =>
        attacker ? GetCoordinates(Data.origin, ref x, ref y) : GetReportMapPosition(ref x, ref y);

    public override bool GetMonsterInfo(ref ReportMonster monster)
    {
        // Without monster data the caller's value stays untouched. Health of 0 or less counts as
        // dead.
        if (Data.attackedMonster is not { } beast) return false;
        monster = new(beast.monsterIdentifier, beast.level, beast.evolution, beast.healthPercentage <= 0, (float)Data.causedDamage,
            (float)Data.criticalHitDamage);
        return true;
    }

    public override bool GetShrineInfo(ref ReportShrine shrine)
    {
        // A shrine needs both the flag and a level of at least 1; otherwise the caller's value is
        // left as it was.
        if (!Data.shrineSpawned || Data.spawnedShrineLevel < 1) return false;
        int x = 0, y = 0;
        GetReportMapPosition(ref x, ref y);
        shrine = new(UiResourceType.Worship, Data.attackedMonster?.monsterIdentifier ?? "", Data.spawnedShrineLevel, new(x, y));
        return true;
    }

    /// <summary>The beast's power is what is recommended against it.</summary>
    public override bool GetPower(long playerId, out long ownPower, out long totalPower)
    {
        ownPower = totalPower = 0;
        // For the leader this is the power he marched with. For any other id both sums hold the
        // recommended power for the monster's level, with level 0 if the monster is missing.
        if (GetLeaderInternal(attacker: true) is { } leader && leader.id == playerId)
        {
            // All attacking troops count as the leader's, so own power is copied from the total
            // and the owner index passed here does not matter. The copy must come before the call
            // for the guardians, or it would overwrite what that call puts into ownPower.
            GetPower(ref ownPower, ref totalPower, GetBattleStatistics(attacker: true), -1);
            ownPower = totalPower;
            GetPower(ref ownPower, ref totalPower, playerId, GetGuardians(ReportGuardianType.Attacker, -1));
        }
        else ownPower = totalPower = MonsterDataProvider.GetRecommendedMarchPowerForMonster(Data.attackedMonster?.level ?? 0);
        return true;
    }

    /// <summary>There was no fight with a beast that was dead when the army came.</summary>
    public override bool GetBattlePhaseResult(out BattlePhaseResult siege, out BattlePhaseResult field)
    {
        bool hasFailed = Summary is Shr.ReportSummary.ReportSummary_MONSTER_BATTLE_FAILED
            or Shr.ReportSummary.ReportSummary_MONSTER_BATTLE_FAILED_MONSTER_ALREADY_DEAD;
        siege = BattlePhaseResult.Skipped;
        // A failed attack is Lost while the monster has health left. At 0 percent, or without
        // monster data, the phase is Skipped.
        field = !hasFailed ? BattlePhaseResult.Won : Data.attackedMonster is { healthPercentage: > 0 } ? BattlePhaseResult.Lost : BattlePhaseResult.Skipped;
        return true;
    }

    /// <summary>Some reports only tell how many troops were sent and how many were wounded.</summary>
    Shr.BattleValues GetArmy()
    {
        // The made-up entry is written into the report's own data, so later calls find it and add
        // no second one. With 1000 sent and 150 injured it holds 1000 initial, 150 injured and 850
        // surviving troops, and no troop kind.
        var army = Data.attacker ??= new();
        if (army.statistics.Count == 0)
            army.statistics.Add(new()
            {
                summary = new() { initialAmount = Data.sentTroops, injuredAmount = Data.injuredTroops, survivingAmount = Data.sentTroops - Data.injuredTroops },
            });
        return army;
    }
}
