namespace Tarvenor.Ui.Framework.Selections;

/// The leaderboard to open, and the entry to scroll to.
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
