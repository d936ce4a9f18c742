/*
 * Answers from the two sides of a battle, each with its statistics, guardians and modifiers.
 * Statistics do not carry player ids but an index into the list of troop owners, so questions
 * about a player first turn his id into that index. IsAttacker then looks for the index among the
 * attackers' statistics, and lost power and power follow the side it finds. A player who is not
 * found there is treated as a defender. Guardians carry their owner themselves and are matched by
 * id.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>A battle of players, or of a player against a dungeon or an alliance building.</summary>
public sealed class ReportDataBattle : ReportDataTroopsT<Shr.BattleReport>
{
    /// <summary>
    /// Scratch set shared by all instances; GetPlayerInfos clears it before use, so two such calls
    /// must not overlap.
    /// </summary>
    static readonly HashSet<int> s_troopOwnerIdx = [];

    /// <summary>True for an alliance building and the throne.</summary>
    bool CanBeUnguarded =>
        Data.allianceBuildingInfo != null || Header.summaryData?.placeableType == Shr.PlaceableType.PlaceableType_THRONE_WARS_LOCATION;

    public override bool GetReportMapPosition(ref int x, ref int y) => GetCoordinates(Data.battleGround, ref x, ref y);
    public override Resp.AllianceBuildingInfo? GetAllianceBuildingInfo() => Data.allianceBuildingInfo;
    public override Shr.AllianceBuildingType GetAllianceBuildingType() => Header.summaryData?.allianceBuildingType ?? 0;
    public override List<Shr.BattleStatistics> GetBattleStatistics(bool attacker) => GetSide(attacker)?.statistics ?? [];
    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker) => attacker ? Data.leadingAttacker : Data.leadingDefender;
    public override IReadOnlyList<Shr.PlayerInfo> GetTroopOwners() => Data.troopOwners;
    /// <summary>
    /// The side is settled first and only its values are searched for the player.
    /// </summary>
    public override long GetLostPower(long playerId) => GetLostPower(GetSide(IsAttacker(playerId)), playerId);
    public override long GetLostPower(bool attacker) => GetSide(attacker)?.lostPower ?? 0;
    public override IReadOnlyList<Resp.Reward> GetRewards() => Data.lootItem;
    /// <summary>
    /// The source depends on the recipient's side: generated resources for an attack, loot for a
    /// defence.
    /// </summary>
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => IsAttackReport ? Data.resourcesGenerated : Data.loot;
    public override IReadOnlyList<Shr.Modifier> GetModifiers(bool attacker) => GetSide(attacker)?.modifiers ?? [];

    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y) =>
        GetCoordinates(attacker ? Data.attackerCity : Data.defenderCity, ref x, ref y);

    /// <summary>
    /// The order of the cases matters. The apostate's army stands in only when the defending side
    /// lists no guardians, and it is returned whole, whatever the player id. A captured guardian
    /// named by the report goes before a search through both sides.
    /// </summary>
    public override List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) => type switch
    {
        ReportGuardianType.Attacker => FilterGuardiansByPlayer(playerId, Data.attacker?.guardians),
        ReportGuardianType.Defender when Data.defender is not { guardians.Count: > 0 } && Data.dungeonApostateInfo is { } apostate =>
            [.. (apostate.army?.guardians ?? []).Select(ReportDataConverters.ConvertGuardian)],
        ReportGuardianType.Defender => FilterGuardiansByPlayer(playerId, Data.defender?.guardians),
        ReportGuardianType.Captured when Data.capturedGuardian is { } captured =>
            HasGuardians(type, playerId) ? [ReportDataConverters.ConvertGuardian(captured)] : null,
        ReportGuardianType.Captured => FilterGuardiansByPlayer(playerId, GetCaptured()),
        _ => null,
    };

    /// <summary>
    /// For defenders the player id plays no part: any guardian or an apostate is enough. A captured
    /// guardian without an owner counts for every player, one with an owner only for him.
    /// </summary>
    public override bool HasGuardians(ReportGuardianType type, long playerId) => type switch
    {
        ReportGuardianType.Attacker => ContainsGuardianForPlayer(Data.attacker?.guardians, playerId),
        ReportGuardianType.Defender => Data.defender is { guardians.Count: > 0 } || Data.dungeonApostateInfo != null,
        ReportGuardianType.Captured => Data.capturedGuardian is { } captured && (captured.owner == null || captured.owner.id == playerId),
        _ => false,
    };

    public override bool GetTroops(List<ReportTroop> result, bool attacker)
    {
        var side = GetSide(attacker);
        AddTroops(result, side);
        return side != null;
    }

    public override bool GetTroops(List<ReportTroop> result, long playerId)
    {
        if (playerId < 1) AddTroops(result, Data.defender);         // enemies who are no player have no id
        else if (GetTroopOwnerIndex(playerId) is >= 0 and var owner)
        {
            // An owner index does not tell the side, so both are searched for it.
            AddTroops(result, Data.attacker, owner);
            AddTroops(result, Data.defender, owner);
        }
        // True even if nothing was added, as for a player who owns no troops here; callers must
        // look at the list.
        return true;
    }

    public override bool IsAttacker(long playerId)
    {
        int owner = GetTroopOwnerIndex(playerId);
        // Having statistics on the attacking side is what makes an attacker, not being its leader.
        // A negative index means that the player is not among the troop owners.
        return owner >= 0 && GetBattleStatistics(attacker: true).Exists(statistic => statistic.troopOwnerIndex == owner);
    }

    public override bool GetPlayerInfos(List<UiPlayerInfo> playerIds, bool attackers)
    {
        var owners = GetTroopOwners();
        // Without troop owners the indexes lead nowhere, so only the leader can be named.
        if (owners.Count == 0) return base.GetPlayerInfos(playerIds, attackers);
        var leader = GetLeaderInternal(attackers);
        s_troopOwnerIdx.Clear();
        foreach (var statistic in GetBattleStatistics(attackers))
        {
            // One owner can have several statistics, but Add succeeds only for his first. Indexes
            // outside the owner list are dropped, as they would throw on the next access.
            if (!s_troopOwnerIdx.Add(statistic.troopOwnerIndex) || statistic.troopOwnerIndex < 0 || statistic.troopOwnerIndex >= owners.Count) continue;
            var owner = owners[statistic.troopOwnerIndex];
            // With owners 5 and 8, leader 8 and statistics for indexes 0, 1, 0, player 5 is added,
            // 8 goes before him and the repeat is skipped: 8, 5.
            playerIds.Insert(owner.id == leader?.id ? 0 : playerIds.Count, new(owner));
        }
        // This step and the next test the count of the caller's list, so they take effect only if
        // it was passed in empty.
        if (playerIds.Count == 0 && leader != null) playerIds.Add(new(leader));
        // The empty player stands for defenders who are no players. Where a place can be unguarded
        // he is left out, so that an empty list can mean nobody was there.
        if (playerIds.Count == 0 && !attackers && !CanBeUnguarded) playerIds.Add(UiPlayerInfo.m_null);
        return playerIds.Count > 0;
    }

    public override bool GetApostateInfo(ref ApostateData data)
    {
        if (Data.dungeonApostateInfo is not { } apostate) return false;
        // Only these three fields are replaced; the rest of the caller's data stays.
        data = data with { Level = apostate.level, Icon = apostate.armyIcon, Name = apostate.armyName };
        return true;
    }

    public override bool GetPower(long playerId, out long ownPower, out long totalPower)
    {
        ownPower = totalPower = 0;
        bool isAttacker = IsAttacker(playerId);
        GetPower(ref ownPower, ref totalPower, GetBattleStatistics(isAttacker), GetTroopOwnerIndex(playerId));
        // The id -1 asks for the guardians of the whole side, which the total needs; the helper
        // picks out the player's own by their owner.
        GetPower(ref ownPower, ref totalPower, playerId, GetGuardians(isAttacker ? ReportGuardianType.Attacker : ReportGuardianType.Defender, -1));
        return true;
    }

    /// <summary>One entry for each element and side.</summary>
    public override bool GetElementalValues(List<ReportElementalEntry> entries)
    {
        // Damage comes before protection and attackers before defenders, which settles the order
        // in which new entries join the list.
        foreach (bool isDamage in new[] { true, false })
            foreach (bool attacker in new[] { true, false })
                foreach (var value in (isDamage ? GetSide(attacker)?.damageValues : GetSide(attacker)?.protectionValues) ?? [])
                    AddElementalValue(entries, value, attacker, isDamage);
        return true;
    }

    /// <summary>Without phases the outcome counts for both.</summary>
    public override bool GetBattlePhaseResult(out BattlePhaseResult siege, out BattlePhaseResult field)
    {
        siege = field = Summary.IsPositiveSummary() ? BattlePhaseResult.Won : BattlePhaseResult.Lost;
        if (Data.battlePhaseResults.Count == 0) return true;
        // Once phases are listed, one that is missing was not fought and keeps Skipped.
        siege = field = BattlePhaseResult.Skipped;
        foreach (var phase in Data.battlePhaseResults)
        {
            // The recipient won if the winner is his side: in a defence report both values are
            // false when the attacker lost, which makes it Won.
            var result = phase.attackerWon == IsAttackReport ? BattlePhaseResult.Won : BattlePhaseResult.Lost;
            if (phase.type == Shr.BattlePhaseType.BattlePhaseType_SIEGE) siege = result;
            if (phase.type == Shr.BattlePhaseType.BattlePhaseType_MAIN) field = result;
        }
        return true;
    }

    static void AddElementalValue(List<ReportElementalEntry> entries, Shr.BattleDamage value, bool attacker, bool isDamage)
    {
        var type = UiEnumHelper.Convert(value.type);
        if (type == UiGuardianElementalType.Invalid) return;
        // Values of the same type and side are summed in one entry: damage 30 and 20 and
        // protection 12 leave a single entry with 50 and 12.
        int index = entries.FindIndex(entry => entry.type == type && entry.attacker == attacker);
        var entry = index < 0 ? new(type, attacker, 0, 0) : entries[index];
        if (isDamage) entry.damageValue += value.value;
        else entry.protectionValue += value.value;
        if (index < 0) entries.Add(entry);
        else entries[index] = entry;
    }

    Shr.BattleValues? GetSide(bool attacker) => attacker ? Data.attacker : Data.defender;

    /// <summary>The guardians of either side that name a captor.</summary>
    List<Shr.GuardianValues> GetCaptured()
    {
        // The defenders are searched only if no attacking guardian names a captor, so the two
        // sides are never mixed.
        List<Shr.GuardianValues> captured = [.. Held(Data.attacker)];
        return captured.Count > 0 ? captured : [.. Held(Data.defender)];

        // Gives the last guardian first. AsEnumerable makes sure that LINQ's Reverse is used,
        // which leaves the order of the report's own list alone.
        static IEnumerable<Shr.GuardianValues> Held(Shr.BattleValues? side) =>
            (side?.guardians ?? []).AsEnumerable().Reverse().Where(guardian => guardian.guardian?.capturedBy != null);
    }
}
