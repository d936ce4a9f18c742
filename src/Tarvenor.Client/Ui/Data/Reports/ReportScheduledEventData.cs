namespace Tarvenor.Ui.Data.Reports;

/// <summary>How a stage of a great event ended for the player.</summary>
public sealed class ReportScheduledEventData : ReportEventData
{
    public string id = "";
    public string stageId = "";
    /// <summary>Counts from 0.</summary>
    public int league;
    public int rank;
}
