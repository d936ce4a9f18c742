using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>A title that somebody else has to lose first.</summary>
public sealed record UiConfirmTitleReassignmentData(int NewPlayerId, string OldPlayerName, string NewTitle) : IDialogContext;
