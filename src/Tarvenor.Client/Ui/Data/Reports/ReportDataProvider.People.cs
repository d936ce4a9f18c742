/*
 * Tells who took part in a report, on which side, with which troops and power, and how the battle
 * phases ended. Questions go to the object from GetReportData; while there are no contents,
 * leaders, attackers and phase results are derived from the header and the reader of the report.
 * Some answers build on others: the power share asks whether it was a rally, and that depends on
 * the number of attackers. Lists passed in by the caller are emptied before they are filled.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Reports;

// Who took part, with which troops, and how strong they were.
public sealed partial class ReportDataProvider
{
    /// <summary>
    /// Scratch list of GetPlayerCount, overwritten at each count. It cannot be readonly, as it is
    /// passed by ref.
    /// </summary>
    List<UiPlayerInfo> m_playerIds = [];

    public UiPlayerInfo GetTarget(long id) => GetTargetInternal(id) is { } target ? new(target) : UiPlayerInfo.m_null;
    public UiPlayerInfo GetRescuer(long reportId) => GetReportData(reportId)?.GetRescuer() ?? UiPlayerInfo.m_null;
    public int GetLeaderId(long reportId, bool attacker) => GetLeader(reportId, attacker).id;
    /// <summary>
    /// A rally has more than one attacker. Reports other than battle reports count as one player,
    /// so they are never rallies.
    /// </summary>
    public bool IsRally(long reportId) => GetPlayerCount(reportId, attackers: true) > 1;

    /// <summary>If the report does not say who leads, the reader leads his side and the other party the other one.</summary>
    public UiPlayerInfo GetLeader(long reportId, bool attacker) =>
        new(GetReportData(reportId)?.GetLeaderInternal(attacker)
            ?? (IsAttackReport(reportId) != attacker ? GetTargetInternal(reportId) : PlayerModel.PlayerInfo));

    /// <summary>
    /// A negative id is no attacker. Without contents, only the reader himself can be recognised as
    /// one, and only if the header is that of an attack.
    /// </summary>
    public bool IsAttacker(long reportId, long playerId) =>
        playerId >= 0 && (GetReportData(reportId)?.IsAttacker(playerId) ?? (playerId == PlayerDataProvider.GetId() && IsAttackReport(reportId)));

    public ReportParticipantRole GetPlayerRole(long reportId, long playerId) =>
        GetReportData(reportId)?.GetPlayerRole(playerId) ?? ReportParticipantRole.Invalid;

    public int GetPlayerCount(long reportId, bool attackers)
    {
        if (GetType(reportId) != UiMailType.BattleReport) return 1;
        GetPlayerInfos(reportId, attackers, ref m_playerIds);
        return m_playerIds.Count;
    }

    /// <summary>
    /// The list is emptied even if the result is false, so no players of an earlier report remain
    /// in it.
    /// </summary>
    public bool GetPlayerInfos(long reportId, bool attackers, ref List<UiPlayerInfo> playerIds)
    {
        playerIds.Clear();
        return GetReportData(reportId)?.GetPlayerInfos(playerIds, attackers) ?? false;
    }

    /// <summary>The player himself has his present name and picture, because his first reports come before he has chosen them.</summary>
    public UiPlayerInfo GetPlayerInfo(long reportId, long playerId)
    {
        if (playerId == PlayerDataProvider.GetId())
            return Body(reportId)?.recipient is { } then
                ? new(then) { name = PlayerDataProvider.GetName(), avatar = PlayerDataProvider.GetAvatar() } : PlayerDataProvider.GetPlayerInfo();
        // The leaders are tried first, because GetLeader can name them from the header alone.
        // After them come the owners of troops, and last the people around rescued guardians. The
        // pattern with var always matches and just names the value; the id decides.
        if (GetLeader(reportId, true) is var attacker && attacker.id == playerId) return attacker;
        if (GetLeader(reportId, false) is var defender && defender.id == playerId) return defender;
        // Without contents there is nobody left to search.
        if (GetReportData(reportId) is not { } data) return default;
        if (data.GetTroopOwners().FirstOrDefault(owner => owner.id == playerId) is { } owner) return new(owner);
        // Null, for a report without rescued guardians, is treated as an empty list.
        foreach (var guardian in data.GetGuardians(ReportGuardianType.Rescued, playerId) ?? [])
        {
            if (guardian.owner.id == playerId) return guardian.owner;
            if (guardian.capturedBy.id == playerId) return guardian.capturedBy;
        }
        return default;
    }

    public bool GetTroops(long reportId, long playerId, ref List<ReportTroop> result)
    {
        result.Clear();
        return GetReportData(reportId)?.GetTroops(result, playerId) ?? false;
    }

    public bool GetTroops(long reportId, bool attacker, ref List<ReportTroop> result)
    {
        result.Clear();
        return GetReportData(reportId)?.GetTroops(result, attacker) ?? false;
    }

    public long GetLostPower(long reportId, long playerId) => GetReportData(reportId)?.GetLostPower(playerId) ?? 0;
    public long GetLostPower(long reportId, bool attacker) => GetReportData(reportId)?.GetLostPower(attacker) ?? 0;

    public bool GetPower(long reportId, long playerId, out long ownPower, out long totalPower)
    {
        ownPower = totalPower = 0;
        return GetReportData(reportId)?.GetPower(playerId, out ownPower, out totalPower) ?? false;
    }

    /// <summary>
    /// Someone who attacked alone contributed everything, so the power is not even looked up.
    /// </summary>
    public int GetPowerPercent(long reportId)
    {
        if (!IsRally(reportId)) return 100;
        GetPower(reportId, PlayerDataProvider.GetId(), out long own, out long total);
        // Adding 0.5 before the cast rounds to the nearest percent: 2 of 3 gives 66.67 + 0.5, cut
        // to 67. A total of 0 is caught first, as it cannot be divided by.
        return total == 0 ? 0 : (int)(own * 100.0 / total + 0.5);
    }

    /// <summary>
    /// Reports without a battle, or without values for that side, give 0.
    /// </summary>
    public int GetDominanceValue(long reportId, bool attacker)
    {
        var battle = Body(reportId)?.battleReport;
        return (int)MathF.Round((float)((attacker ? battle?.attacker : battle?.defender)?.victoryPoints ?? 0));
    }

    public bool GetBattlePhaseResult(long reportId, out BattlePhaseResult siege, out BattlePhaseResult field)
    {
        // The header knows just the overall outcome. It is shown as the field phase, and the siege
        // stays Invalid.
        if (GetReportData(reportId) is { } data) return data.GetBattlePhaseResult(out siege, out field);
        (siege, field) = (BattlePhaseResult.Invalid, IsPositiveReport(reportId) ? BattlePhaseResult.Won : BattlePhaseResult.Lost);
        return true;
    }

    public bool GetElementalValues(long reportId, ref List<ReportElementalEntry> entries)
    {
        entries.Clear();
        return GetReportData(reportId)?.GetElementalValues(entries) ?? false;
    }

    public int GetModifierCount(long reportId, bool attacker) => GetReportData(reportId)?.GetModifiers(attacker).Count ?? 0;

    public bool GetModifier(
        long reportId, bool attacker, int index, out UiModifierSource source, out UiModifierTarget target, out float absolute, out float relative)
    {
        // An index outside the list gives null, which turns into default enum values, zeros and
        // the result false.
        var modifier = GetReportData(reportId)?.GetModifiers(attacker).ElementAtOrDefault(index);
        (source, target) = modifier == null ? default : (UiEnumHelper.Convert(modifier.source), UiEnumHelper.Convert(modifier.appliesTo));
        (absolute, relative) = (modifier?.value?.summand ?? 0, modifier?.value?.factor ?? 0);
        return modifier != null;
    }

    /// <summary>
    /// Finds the party opposite the reader, on which GetLeader falls back. Who that is depends on
    /// the kind of report: the sender of detected spies, the player spied on, or the enemy in
    /// battle. If none is named, the header's sender is taken, which also works before the contents
    /// arrive.
    /// </summary>
    Shr.PlayerInfo? GetTargetInternal(long reportId)
    {
        if (Header(reportId) is not { } header) return null;
        var body = Body(reportId);
        return body?.spyDetectedReport?.attackingPlayer ?? body?.spyReport?.defendingPlayer ?? body?.battleReport?.enemy ?? GetSenderOf(header);
    }
}
