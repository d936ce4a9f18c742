using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports about gifts, trade, events, rallies and alliance buildings.</summary>
static class OtherDrafts
{
    const string BUILDING_PREFIX = "AllianceBuildingType_";

    public static Resp.Report Reward(Shr.ReportSummary summary, Shr.Coordinates city, IEnumerable<Resp.Reward> rewards) =>
        ReportDraft.Of(summary, new() { reportType = ReportType_REWARD_REPORT, rewardReport = new() { reward = [.. rewards] } }, city, ReportDraft.System);

    /// <summary>The report for the receiver of the goods.</summary>
    public static Resp.Report Trade(Shr.TradeReport trade) => ReportDraft.Of(
        ReportSummary_TRADE_RECEIVED, new() { reportType = ReportType_TRADE_REPORT, tradeReport = trade }, trade.senderCoordinates, trade.sender);

    /// <summary>The report for a tier that was reached in a contest.</summary>
    public static Resp.Report GameEvent(Shr.GameEventReport result) =>
        ReportDraft.Of(ReportSummary_GAME_EVENT_MILESTONE_ACHIEVED,
            new() { reportType = ReportType_GAME_EVENT_REPORT, gameEventReport = result }, place: null, ReportDraft.System, name: result.eventId);

    /// <summary>The report for a tier, or for a rank in a stage or in the whole event.</summary>
    public static Resp.Report ScheduledEvent(Shr.ScheduledEventReport result) =>
        ReportDraft.Of(
            result.rank == 0 ? ReportSummary_SCHEDULED_EVENT_STAGE_MILESTONE_REWARD
                : result.stageId == "" ? ReportSummary_SCHEDULED_EVENT_RANK_REWARD : ReportSummary_SCHEDULED_EVENT_STAGE_RANK_REWARD,
            new() { reportType = ReportType_SCHEDULED_EVENT_REPORT, scheduledEventReport = result }, place: null, ReportDraft.System, name: result.eventId);

    /// <param name="reason">One of the summaries `RALLY_CANCELLED_...`.</param>
    public static Resp.Report RallyCancelled(Shr.ReportSummary reason, Shr.Coordinates target, Shr.RallyCancelledReport rally) =>
        ReportDraft.Of(reason, new() { reportType = ReportType_RALLY_CANCEL_REPORT, rallyCancelledReport = rally }, target, rally.initiator);

    /// <param name="news">One of the summaries `ALLIANCE_BUILDING_...`, except those about gathering.</param>
    public static Resp.Report AllianceBuilding(Shr.ReportSummary news, Shr.AllianceBuildingReport report)
    {
        var building = report.buildingInfo!;
        var draft = ReportDraft.Of(news, new() { reportType = ReportType_ALLIANCE_BUILDING_REPORT, allianceBuildingReport = report },
            building.coordinates, ReportDraft.System, name: building.type.ToString()[BUILDING_PREFIX.Length..]);
        (draft.header!.summaryData!.allianceBuildingType, draft.header.summaryData.placeableType) =
            (building.type, Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING);
        return draft;
    }
}
