using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Opens the donation leaderboard on one of its pages.</summary>
public sealed record AllianceLeaderboardContext(UiAllianceLeaderboard.AllianceLeaderboardTabType m_tabToShow) : IDialogContext;
