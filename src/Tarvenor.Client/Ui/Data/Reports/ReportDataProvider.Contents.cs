using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Reports;

// STAND-IN(reports): the contents of reports are not decoded, so these give the answers for a report that is known only by its header.
public sealed partial class ReportDataProvider
{
    public int GetFarmingGroundLevel(long reportId) => Body(reportId)?.farmingReport?.farmingGroundLevel ?? 0;
    public bool GetSpyWasDetected(long reportId) => Body(reportId)?.spyReport?.wasDetected ?? false;
    public bool GetSpyWasSuccessful(long reportId) => Body(reportId)?.spyReport?.wasSuccessful ?? false;
    public int GetAllianceBuildingLevel(long reportId) => Body(reportId)?.allianceBuildingReport?.buildingInfo?.level ?? 0;
    public AllianceBuildingType GetAllianceBuildingType(long reportId) =>
        Header(reportId) is { } header ? GetAllianceBuildingTypeOf(header) : AllianceBuildingType.Invalid;

    public UiPlayerInfo GetTarget(long id) => GetSender(id);

    public bool GetReportMapPosition(long reportId, out int x, out int y)
    {
        var place = Header(reportId)?.summaryData?.coordinates;
        (x, y) = (place?.x ?? -1, place?.y ?? -1);
        return place != null;
    }

    public bool GetBattlePhaseResult(long reportId, out BattlePhaseResult siege, out BattlePhaseResult field)
    {
        (siege, field) = (BattlePhaseResult.Invalid, IsPositiveReport(reportId) ? BattlePhaseResult.Won : BattlePhaseResult.Lost);
        return true;
    }

    public int GetRewardTypeCount(long id) => Body(id)?.rewardReport?.reward.Count ?? 0;
    public bool CanClaimRewards(long id) => false;

    public bool GetReward(long id, int index, out string? category, out string? type, out int amount)
    {
        var reward = index < 0 ? null : Body(id)?.rewardReport?.reward.ElementAtOrDefault(index);
        (category, type, amount) = (reward?.category, reward?.type, (int)Math.Clamp(reward?.amount ?? 0, int.MinValue, int.MaxValue));
        return reward != null;
    }

    public bool IsRally(long reportId) => false;
    public int GetResourceTypeCount(long reportId) => 0;
    public int GetResourceAmount(long reportId, int index) => 0;
    public int GetPlayerCount(long reportId, bool attackers) => 1;
    public ReportParticipantRole GetPlayerRole(long reportId, long playerId) => ReportParticipantRole.Invalid;
    public bool IsAttacker(long reportId, long playerId) => false;
    public int GetDominanceValue(long reportId, bool attacker) => 0;
    public bool HasLosses(long reportId) => false;
    public long GetLostPower(long reportId, long playerId) => 0;
    public int GetModifierCount(long reportId, bool attacker) => 0;
    public bool HasGuardians(long reportId, ReportGuardianType type, int playerId) => false;
    public AllianceBuildingInfo? GetAllianceBuildingInfo(long reportId) => null;
    public bool GetContinuousEventData(long reportId, ref ReportContinuousEventData data) => false;
    public bool GetScheduledEventData(long reportId, ref ReportScheduledEventData data) => false;
    public bool GetPlayerInfos(long reportId, bool attackers, ref List<UiPlayerInfo> playerIds) => Nothing(playerIds);
    public bool GetTroops(long reportId, long playerId, ref List<ReportTroop> result) => Nothing(result);
    public bool GetTroops(long reportId, bool attacker, ref List<ReportTroop> result) => Nothing(result);
    public bool GetElementalValues(long reportId, ref List<ReportElementalEntry> entries) => Nothing(entries);
    public bool GetShrineInformation(long reportId, out ReportShrine shrine) => Nothing(out shrine);
    public bool GetMonster(long reportId, out ReportMonster monster) => Nothing(out monster);
    public bool GetApostateInfo(long reportId, out ApostateData data) => Nothing(out data);
    public bool GetGuardians(long reportId, ReportGuardianType guardianType, long playerId, out List<ReportGuardian>? guardians) => Nothing(out guardians);

    public bool GetPower(long reportId, long playerId, out long ownPower, out long totalPower)
    {
        ownPower = totalPower = 0;
        return false;
    }

    public bool GetModifier(
        long reportId, bool attacker, int index, out UiModifierSource source, out UiModifierTarget target, out float absolute, out float relative)
    {
        (source, target, absolute, relative) = (default, default, 0, 0);
        return false;
    }

    static bool Nothing<T>(List<T> list)
    {
        list.Clear();
        return false;
    }

    static bool Nothing<T>(out T? value)
    {
        value = default;
        return false;
    }
}
