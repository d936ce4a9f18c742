using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Opens the leaderboards at one of them, also if they are open at another one.</summary>
public sealed record RankingContext(UiLeaderboardType Type, UiLeaderboardContext Ranked) : IDialogContext;
