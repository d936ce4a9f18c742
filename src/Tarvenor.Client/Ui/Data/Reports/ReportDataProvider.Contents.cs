/*
 * Answers questions about a report by its id. GetReportData looks the report up, picks the object
 * that fits the part it contains and binds it to the report; the public methods then pass the
 * question on to that object. While the contents are missing, some methods read the header's
 * summary, and the others return a neutral value such as null, false, 0 or -1. Event results have
 * no such object and are copied straight from the body.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports.Records;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Reports;

// The contents of a report. An object of its kind answers; before the contents have arrived, the header does.
public sealed partial class ReportDataProvider
{
    /// <summary>
    /// There is one object per kind, reused for all reports of that kind. Take what you need from
    /// it before the next lookup and do not keep it, because it will then speak for another report.
    /// </summary>
    readonly ReportDataSpy m_dataSpy = new();
    readonly ReportDataSpyDetected m_dataSpyDetected = new();
    readonly ReportDataFarming m_dataFarming = new();
    readonly ReportDataBattle m_dataBattle = new();
    readonly ReportDataGuardian m_dataGuardian = new();
    readonly ReportDataMonster m_dataMonster = new();
    readonly ReportDataMonsterFirstKill m_dataMonsterFirstKill = new();
    readonly ReportDataTrade m_dataTrade = new();
    readonly ReportDataReward m_dataReward = new();
    readonly ReportDataAllianceBuildingDemolished m_demolished = new();

    /// <summary>
    /// These must be set before the first lookup, since InitReportData hands most of them on to the
    /// object that answers.
    /// </summary>
    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }
    [Inject] public IGuardianDataProvider GuardianDataProvider { get; set; }
    [Inject] public IMonsterDataProvider MonsterDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    /// <summary>
    /// This and the two spy checks read the body directly, so a report of another kind gives 0 or
    /// false.
    /// </summary>
    public int GetFarmingGroundLevel(long reportId) => Body(reportId)?.farmingReport?.farmingGroundLevel ?? 0;
    public bool GetSpyWasDetected(long reportId) => Body(reportId)?.spyReport?.wasDetected ?? false;
    public bool GetSpyWasSuccessful(long reportId) => Body(reportId)?.spyReport?.wasSuccessful ?? false;
    /// <summary>
    /// -1 means that no accuracy is known, as against 0 for a worthless count.
    /// </summary>
    public int GetAccuracy(long reportId, ReportTroopType type) => GetReportData(reportId)?.GetAccuracy(type) ?? -1;
    public bool HasLosses(long reportId) => GetReportData(reportId)?.HasLosses() ?? false;

    public bool GetReportMapPosition(long reportId, out int x, out int y)
    {
        x = y = -1;
        // Once the contents are there, their answer is final, even if it is false; the header's
        // place serves only until then.
        if (GetReportData(reportId) is { } data) return data.GetReportMapPosition(ref x, ref y);
        if (Header(reportId)?.summaryData?.coordinates is not { } place) return false;
        (x, y) = (place.x, place.y);
        return true;
    }

    public bool GetParticipantMapPosition(long reportId, bool attacker, out int x, out int y)
    {
        x = y = -1;
        return GetReportData(reportId)?.GetParticipantMapPosition(attacker, ref x, ref y) ?? false;
    }

    public bool GetMonster(long reportId, out ReportMonster monster)
    {
        monster = default;
        if (GetReportData(reportId)?.GetMonsterInfo(ref monster) == true) return true;
        // The header of a first kill carries the monster's level as text in the summary's name:
        // "12" gives level 12. Other headers tell nothing about a monster.
        if (Header(reportId) is not { summary: Shr.ReportSummary.ReportSummary_MONSTER_LEVEL_FIRST_KILL } header) return false;
        // Set before the level is parsed, so it holds even when the name is no number and the
        // method returns false.
        monster.isDead = true;
        if (!int.TryParse(header.summaryData?.name, out int level)) return false;
        monster.level = level;
        return true;
    }

    public bool GetApostateInfo(long reportId, out ApostateData data)
    {
        data = default;
        return GetReportData(reportId)?.GetApostateInfo(ref data) ?? false;
    }

    /// <summary>
    /// An empty list still gives true. False means null: there are no contents, or the type does
    /// not fit the report.
    /// </summary>
    public bool GetGuardians(long reportId, ReportGuardianType guardianType, long playerId, out List<ReportGuardian>? guardians) =>
        (guardians = GetReportData(reportId)?.GetGuardians(guardianType, playerId)) != null;

    public bool HasGuardians(long reportId, ReportGuardianType type, int playerId) => GetReportData(reportId)?.HasGuardians(type, playerId) ?? false;

    /// <summary>
    /// The contents go first, unless they give no valid type; then the header is asked, and without
    /// a header the answer is Invalid. The cast needs both enums to give the same number to the
    /// same building.
    /// </summary>
    public AllianceBuildingType GetAllianceBuildingType(long reportId) =>
        GetReportData(reportId)?.GetAllianceBuildingType() is { } type and not Shr.AllianceBuildingType.AllianceBuildingType_INVALID
            ? (AllianceBuildingType)type
        : Header(reportId) is { } header ? GetAllianceBuildingTypeOf(header)
        : AllianceBuildingType.Invalid;

    public int GetAllianceBuildingLevel(long reportId) => Body(reportId)?.allianceBuildingReport?.buildingInfo?.level ?? 0;

    public AllianceBuildingInfo? GetAllianceBuildingInfo(long reportId) =>
        GetReportData(reportId)?.GetAllianceBuildingInfo() is { } building ? new(building) : null;

    /// <summary>
    /// The caller brings the object, which must not be null, and its fields are filled in. If the
    /// report holds no such event, it stays as it was.
    /// </summary>
    public bool GetContinuousEventData(long reportId, ref ReportContinuousEventData data)
    {
        if (Body(reportId)?.gameEventReport is not { } result) return false;
        data.id = new(result.eventId, UiEnumHelper.Convert(result.type), result.scheduleType, result.startHour);
        (data.rewards, data.achievedPoints, data.reachedTier) = (result.rewards, result.points, result.accomplishedMilestoneIndex);
        return true;
    }

    /// <summary>
    /// The report's league counts from one higher than the data: 1 becomes 0, and 0 becomes -1. On
    /// false the caller's data is unchanged.
    /// </summary>
    public bool GetScheduledEventData(long reportId, ref ReportScheduledEventData data)
    {
        if (Body(reportId)?.scheduledEventReport is not { } result) return false;
        (data.id, data.stageId, data.league, data.rank) = (result.eventId, result.stageId, result.league - 1, result.rank);
        (data.rewards, data.achievedPoints, data.reachedTier) = (result.rewards, result.points, result.accomplishedMilestoneIndex);
        return true;
    }

    /// <summary>Null while only the header is known, and for reports that consist of an event's result or of nothing but their header.</summary>
    ReportData? GetReportData(long id) => ReportData.GetMessage(id) is { header: not null, report: { } body } report
        ? body switch
        {
            { monsterBattleReport: { } part } => InitReportData(m_dataMonster, report, part),
            { monsterLevelFirstKillReport: { } part } => InitReportData(m_dataMonsterFirstKill, report, part),
            { spyReport: { } part } => InitReportData(m_dataSpy, report, part),
            { spyDetectedReport: { } part } => InitReportData(m_dataSpyDetected, report, part),
            { battleReport: { } part } => InitReportData(m_dataBattle, report, part),
            { farmingReport: { } part } => InitReportData(m_dataFarming, report, part),
            { guardianReport: { } part } => InitReportData(m_dataGuardian, report, part),
            { tradeReport: { } part } => InitReportData(m_dataTrade, report, part),
            { rewardReport: { } part } => InitReportData(m_dataReward, report, part),
            { allianceBuildingReport: { } part } => InitReportData(m_demolished, report, part),
            _ => null,
        }
        : null;

    /// <summary>
    /// Has to run at each lookup, because it is what ties the reused object to this report. The
    /// part must have the type that the object's class names as T: ReportDataT casts to it, so a
    /// wrong pair in the switch compiles and fails only when Data is read.
    /// </summary>
    ReportData InitReportData(ReportData data, Resp.Report report, object part)
    {
        data.Initialize(PlayerModel, TroopDataProvider, GuardianDataProvider, MonsterDataProvider, CityDataProvider, report, part);
        return data;
    }
}
