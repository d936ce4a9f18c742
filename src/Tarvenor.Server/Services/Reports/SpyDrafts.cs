using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports for spies and for the players who have detected them.</summary>
static class SpyDrafts
{
    /// <summary>Creates the record of a spy mission without findings.</summary>
    public static Shr.SpyReport Spied(bool isSuccessful, bool isDetected, Shr.PlayerInfo victim, Shr.Coordinates spyCity, Shr.Coordinates place) => new()
    {
        wasSuccessful = isSuccessful,
        wasDetected = isDetected,
        defendingPlayer = victim,
        attackerCoordinates = spyCity,
        defenderCoordinates = place,
    };

    /// <param name="spied">The findings and the outcome, which determines the type of the report.</param>
    public static Resp.Report ForSender(Shr.SpyReport spied) =>
        ReportDraft.Of(
            !spied.wasSuccessful ? ReportSummary_SPY_FAILED : spied.wasDetected ? ReportSummary_SPY_WAS_DETECTED : ReportSummary_SPY_SUCCESSFULLY_SPIED,
            new() { reportType = Shr.ReportType.ReportType_SPY_REPORT, spyReport = spied }, spied.defenderCoordinates, spied.defendingPlayer);

    /// <param name="hasLearned">True if the spies were detected after they had succeeded.</param>
    public static Resp.Report ForVictim(
        bool hasLearned, Shr.PlayerInfo spy, Shr.PlayerInfo victim, Shr.Coordinates spyCity, Shr.Coordinates place, Shr.TargetType targetType, long target) =>
        ReportDraft.Of(hasLearned ? ReportSummary_ENEMY_SPY_DETECTED : ReportSummary_ENEMY_SPY_FAILED, new()
        {
            reportType = Shr.ReportType.ReportType_SPY_DETECTED_REPORT,
            spyDetectedReport = new()
            {
                targetId = target,
                targetType = targetType,
                defendingPlayer = victim,
                attackingPlayer = spy,
                attackerCoordinates = spyCity,
                defenderCoordinates = place,
            },
        }, place, spy);
}
