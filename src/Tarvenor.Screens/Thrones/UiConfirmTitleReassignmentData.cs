using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Thrones;

/// A title that somebody else has to lose first.
public sealed record UiConfirmTitleReassignmentData(int NewPlayerId, string OldPlayerName, string NewTitle) : IDialogContext;
