namespace Tarvenor.Ui.Data.Reports;

/// How an event ended for the player.
public abstract class ReportEventData
{
    public List<Resp.Reward>? rewards;
    public long achievedPoints;
    public int reachedTier;
}
