using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// The page of the donors' ranking to open. It is remembered for the way back.
public sealed class AllianceLeaderboardContext : IDialogContext
{
    public UiAllianceLeaderboard.AllianceLeaderboardTabType m_tabToShow;

    /// The way back from a player's profile or the temple leads to this page.
    public static void Remember(IDialogContext? context, UiAllianceLeaderboard.AllianceLeaderboardTabType tab)
    {
        if (context is AllianceLeaderboardContext leaderboard) leaderboard.m_tabToShow = tab;
    }
}
