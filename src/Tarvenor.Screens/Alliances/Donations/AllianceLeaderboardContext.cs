using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Selects the page of the donation leaderboard. It is remembered for the way back.</summary>
public sealed class AllianceLeaderboardContext : IDialogContext
{
    public UiAllianceLeaderboard.AllianceLeaderboardTabType m_tabToShow;

    /// <summary>Makes the back button of a player's profile or of the temple return to this page.</summary>
    public static void Remember(IDialogContext? context, UiAllianceLeaderboard.AllianceLeaderboardTabType tab)
    {
        if (context is AllianceLeaderboardContext leaderboard) leaderboard.m_tabToShow = tab;
    }
}
