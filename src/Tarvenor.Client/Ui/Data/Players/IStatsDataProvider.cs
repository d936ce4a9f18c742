namespace Tarvenor.Ui.Data.Players;

/// <summary>What the player has achieved so far.</summary>
public interface IStatsDataProvider
{
    int GetHighestMonsterLevelKilled();
    int GetAllianceJoinedAmount();
}
