namespace Tarvenor.Ui.Data.Reports;

/// How a stage of a great event ended for the player.
public sealed class ReportScheduledEventData : ReportEventData
{
    public string id = "";
    public string stageId = "";
    /// Counts from 0.
    public int league;
    public int rank;
}
