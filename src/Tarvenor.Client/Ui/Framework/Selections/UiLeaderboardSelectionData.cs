namespace Tarvenor.Ui.Framework.Selections;

/// <summary>A leaderboard and one of its entries. The screen does not read it: it is opened with a `RankingContext`.</summary>
public sealed class UiLeaderboardSelectionData
{
    public long FocusEntityId { get; set; }
    public UiLeaderboardType LeaderboardType { get; set; }
    public UiLeaderboardContext LeaderboardContext { get; set; }

    public void Reset()
    {
        FocusEntityId = -1;
        LeaderboardType = UiLeaderboardType.Invalid;
        LeaderboardContext = UiLeaderboardContext.Invalid;
    }
}
