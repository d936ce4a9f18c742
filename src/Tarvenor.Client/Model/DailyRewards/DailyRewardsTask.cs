namespace Tarvenor.Model.DailyRewards;

/// <summary>An action that earns points for the daily rewards, and how often the player has done it today.</summary>
public sealed class DailyRewardsTask
{
    public DailyRewardsTaskType m_type;
    public int m_pointsPerStep;
    public int m_pointsTotal;
    public long m_actionsReached;
    public int m_pointsReached;
    /// <summary>The number of actions that earn the points of one step.</summary>
    public int m_actionsPerStep;

    public bool IsFinished => m_pointsReached >= m_pointsTotal;
}
