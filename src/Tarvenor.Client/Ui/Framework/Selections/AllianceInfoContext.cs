using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Opens the page about any alliance.</summary>
public sealed record AllianceInfoContext(int AllianceId) : IDialogContext;
