using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// Opens the page about any alliance.
public sealed record AllianceInfoContext(int AllianceId) : IDialogContext;
