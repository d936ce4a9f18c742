/*
 * Declares what can be asked about the fight in a report: who took part, their troops, losses,
 * power and guardians, and what spies found out. Each question names the report by id. A side is
 * chosen by a bool that is true for the attackers, a single participant by player id. Where an
 * answer may be missing, the method returns a bool and hands the data over through a ref or out
 * parameter, so check the result before using the data.
 */
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>Who fought, with what, and what it cost.</summary>
public partial interface IReportDataProvider
{
    /// <summary>The other side.</summary>
    UiPlayerInfo GetTarget(long id);
    UiPlayerInfo GetLeader(long reportId, bool attacker);
    int GetLeaderId(long reportId, bool attacker);
    int GetPlayerCount(long reportId, bool attackers);
    /// <summary>
    /// Despite its name, the list holds whole player infos, not ids.
    /// </summary>
    bool GetPlayerInfos(long reportId, bool attackers, ref List<UiPlayerInfo> playerIds);
    UiPlayerInfo GetPlayerInfo(long reportId, long playerId);
    ReportParticipantRole GetPlayerRole(long reportId, long playerId);
    bool IsAttacker(long reportId, long playerId);

    /// <summary>
    /// A battle can have two phases with different results, and one of them can be Skipped while
    /// the other is Won or Lost.
    /// </summary>
    bool GetBattlePhaseResult(long reportId, out BattlePhaseResult siege, out BattlePhaseResult field);
    int GetDominanceValue(long reportId, bool attacker);
    /// <summary>
    /// This overload and the next differ only in the second argument: a long asks for one player, a
    /// bool for a whole side.
    /// </summary>
    bool GetTroops(long reportId, long playerId, ref List<ReportTroop> result);
    bool GetTroops(long reportId, bool attacker, ref List<ReportTroop> result);
    bool HasLosses(long reportId);
    bool HasSurvivors(long reportId);
    long GetLostPower(long reportId, long playerId);
    long GetLostPower(long reportId, bool attacker);
    bool GetPower(long reportId, long playerId, out long ownPower, out long totalPower);
    /// <summary>Of the player in a rally.</summary>
    int GetPowerPercent(long reportId);
    bool GetElementalValues(long reportId, ref List<ReportElementalEntry> entries);
    int GetModifierCount(long reportId, bool attacker);
    bool GetModifier(long reportId, bool attacker, int index, out UiModifierSource source, out UiModifierTarget target, out float absolute, out float relative);

    /// <summary>
    /// The list may be null, so look at the returned bool first.
    /// </summary>
    bool GetGuardians(long reportId, ReportGuardianType guardianType, long playerId, out List<ReportGuardian>? guardians);
    bool HasGuardians(long reportId, ReportGuardianType type, int playerId);
    UiPlayerInfo GetRescuer(long reportId);
    bool GetMonster(long reportId, out ReportMonster monster);
    bool GetApostateInfo(long reportId, out ApostateData data);

    /// <summary>In percent; -1 for what was not spied on.</summary>
    int GetAccuracy(long reportId, ReportTroopType type);
    bool GetSpyWasDetected(long reportId);
    bool GetSpyWasSuccessful(long reportId);
}
