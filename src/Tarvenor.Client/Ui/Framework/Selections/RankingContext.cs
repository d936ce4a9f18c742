using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// Opens the leaderboards at one of them, also if they are open at another one.
public sealed record RankingContext(UiLeaderboardType Type, UiLeaderboardContext Ranked) : IDialogContext;
