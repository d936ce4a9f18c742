using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The opened message, to which the way back leads.</summary>
sealed record MessageContext(long Id, UiMailType Type) : IDialogContext;
