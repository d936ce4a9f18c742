namespace Tarvenor.Ui.Data.Players;

/// What the player has achieved so far.
public interface IStatsDataProvider
{
    int GetHighestMonsterLevelKilled();
    int GetAllianceJoinedAmount();
}
