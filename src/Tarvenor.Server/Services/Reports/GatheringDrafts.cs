namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports at the end of gathering.</summary>
static class GatheringDrafts
{
    /// <param name="ending">One of the summaries `FARMING_ENDED_...`.</param>
    /// <param name="ground">The ground after the gathering.</param>
    /// <param name="guardians">Created by `SideReports`.</param>
    public static Resp.Report Ended(Shr.ReportSummary ending, Resp.MapFarmingGround ground, long gathered, IEnumerable<Shr.GuardianValues> guardians) =>
        ReportDraft.Of(ending, new()
        {
            reportType = Shr.ReportType.ReportType_FARMING_REPORT,
            farmingReport = new()
            {
                item = [ReportDraft.Item(ground.resource, gathered)],
                farmingGroundLevel = ground.level,
                itemRemaining = [ReportDraft.Item(ground.resource, ground.currentAmount)],
                guardians = [.. guardians],
            },
        }, ground.coordinates, ReportDraft.System, name: ground.resource.ToString());
}
