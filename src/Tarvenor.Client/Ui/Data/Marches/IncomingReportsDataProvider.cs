/*
 * Answers questions about incoming marches by looking up a report by id and reading one field from
 * it. Nearly all details go through Get, which asks IncomingReportsModel on each call, so nothing
 * is cached here and a report may vanish between two calls. Each reader therefore has its own
 * answer for a missing report: an invalid type, an empty text or list, null, zero or false.
 * Questions about attacks and friendly marches as a whole go straight to the model. The visibility
 * checks decide separately what may be shown.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Marches;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Reads the reports of marches that come to the player.</summary>
public sealed class IncomingReportsDataProvider : IIncomingReportsDataProvider
{
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public IncomingReportsModel IncomingReportsModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public int GetAmountOfIncomingReports() => IncomingReportsModel.GetTotalIncomingReportsAmount();
    public void GetAllIncomingReportIds(ref List<long> outlist) => IncomingReportsModel.GetAllIncomingReportIds(ref outlist);
    public bool HasCurrentId(long marchId) => IncomingReportsModel.HasCurrentId(marchId);

    /// <summary>
    /// This and GetWmMarchType read the same field of the same report but convert it into different
    /// enums, one for the UI and one for the world map.
    /// </summary>
    public UiMarchType GetMarchType(long incomingReportId) =>
        Get(incomingReportId) is { } report ? UiEnumHelper.Convert(report.marchType) : UiMarchType.Invalid;
    public WmMarchType GetWmMarchType(long incomingReportId) =>
        Get(incomingReportId) is { } report ? MapDataMarch.ConvertMarchType(report.marchType) : WmMarchType.Invalid;
    public Shr.Coordinates? GetCoordinates(long incomingReportId) => Get(incomingReportId)?.coordinates;
    public Shr.TargetType GetTargetType(long incomingReportId) => Get(incomingReportId)?.targetType ?? Shr.TargetType.TargetType_INVALID;
    public string GetOriginName(long incomingReportId) => Get(incomingReportId)?.playerInfo?.name ?? "";
    public Shr.AllianceInfo? GetOriginAlliance(long incomingReportId) => Get(incomingReportId)?.playerInfo?.alliance;
    /// <summary>
    /// Capped before the cast, so that a total above int.MaxValue shows as 2147483647 and does not
    /// wrap to a negative number.
    /// </summary>
    public int GetTroopAmount(long incomingReportId) => (int)Math.Clamp(Get(incomingReportId)?.totalAmount ?? 0, 0, int.MaxValue);
    /// <summary>
    /// Hands on the report's list without copying it; only a missing report or list gives a new,
    /// empty one.
    /// </summary>
    public List<Shr.TroopInfo> GetTroops(long marchId) => Get(marchId)?.troops ?? [];
    public List<Shr.GuardianInfo> GetGuardians(long marchId) => Get(marchId)?.guardians ?? [];
    public List<Resp.Reward>? GetDetailedLoot(long marchId) => Get(marchId)?.loot;

    /// <summary>
    /// Zero both for a march that is gone and for one whose arrival time has passed.
    /// </summary>
    public long GetRemainingDuration(long incomingReportId) =>
        Get(incomingReportId) is { } report ? Math.Max(0, report.arrivalAt - ServerTimeModel.CurrentTime) : 0;

    public float GetRemainingDurationProgress(long incomingReportId)
    {
        if (Get(incomingReportId) is not { } report) return 0;
        // At least 1, so that a report with equal start and arrival times still gives a usable
        // whole.
        long duration = Math.Max(1, report.arrivalAt - report.startedAt);
        // Passes on the time already travelled: with a start at 100, an arrival at 300 and the
        // clock at 250, 50 remain and the share is 150 of 200. After the arrival it stays at 200
        // of 200.
        return Share.Of(duration - Math.Max(0, report.arrivalAt - ServerTimeModel.CurrentTimeDouble), duration);
    }

    /// <summary>
    /// Unlike the checks below, this one also answers true when the report is there but its
    /// metadata is missing.
    /// </summary>
    public bool IsTimeVisible(long incomingReportId) => Get(incomingReportId)?.metadata?.showTime ?? true;
    public bool IsGuardiansVisible(long incomingReportId) => IsVisible(incomingReportId, metadata => metadata.showGuardians);
    public bool IsOriginAllianceVisible(long incomingReportId) => IsVisible(incomingReportId, metadata => metadata.showOriginAlliance);
    public bool IsOriginPlayerVisible(long incomingReportId) => IsVisible(incomingReportId, metadata => metadata.showOriginPlayer);
    public bool IsPurposeVisible(long incomingReportId) => IsVisible(incomingReportId, metadata => metadata.showPurpose);
    public bool IsTroopsVisible(long incomingReportId) => IsVisible(incomingReportId, metadata => metadata.showTroops);

    public bool IsIncomingAttack(long marchId) => IncomingReportsModel.IsIncomingAttackingMarch(marchId);
    public bool IsAttackIncoming(bool isTargeted) => IncomingReportsModel.IsAttackIncoming(isTargeted);
    public bool IsAttackIncoming(Shr.TargetType targetType, bool isTargeted) => IncomingReportsModel.IsAttackIncoming(targetType, isTargeted);
    public bool IsFriendlyMarchIncoming() => IncomingReportsModel.IsFriendlyMarchIncoming();
    public bool IsBeingReinforced() => IncomingReportsModel.HasFriendlyMarchOfType(Shr.MarchType.MarchType_REINFORCEMENT);
    public bool IsReinforcingMarch(long marchId) => Get(marchId)?.marchType == Shr.MarchType.MarchType_REINFORCEMENT;
    public long GetEarliestIncomingAttackTime() => IncomingReportsModel.GetEarliestIncomingAttackTime();

    /// <summary>
    /// Compares tiles, not city ids. A missing report or one without coordinates gives false.
    /// </summary>
    public bool TargetsPlayerCity(long marchId) =>
        GetCoordinates(marchId) is { } target && CityDataProvider.PlayerCityPosition is var city && target.x == city.x && target.y == city.y;

    /// <summary>
    /// Indirect reports are included, so every detail above can be read for them too.
    /// </summary>
    Shr.IncomingReport? Get(long id) => IncomingReportsModel.Get(id, includeIndirect: true);

    /// <summary>Of a march that is gone, everything. Without a word from the server, nothing.</summary>
    bool IsVisible(long id, Func<Shr.MetaData, bool> isShown) => Get(id) is not { } report || report.metadata is { } metadata && isShown(metadata);
}
