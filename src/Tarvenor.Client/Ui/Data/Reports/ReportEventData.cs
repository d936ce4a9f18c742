namespace Tarvenor.Ui.Data.Reports;

/// <summary>How an event ended for the player.</summary>
public abstract class ReportEventData
{
    public List<Resp.Reward>? rewards;
    public long achievedPoints;
    public int reachedTier;
}
