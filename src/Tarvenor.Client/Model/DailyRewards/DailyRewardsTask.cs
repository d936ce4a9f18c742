namespace Tarvenor.Model.DailyRewards;

/// A deed that earns points for the daily rewards, and how often the player has done it today.
public sealed class DailyRewardsTask
{
    public DailyRewardsTaskType m_type;
    public int m_pointsPerStep;
    public int m_pointsTotal;
    public long m_actionsReached;
    public int m_pointsReached;
    /// So many deeds earn the points of a step.
    public int m_actionsPerStep;
}
