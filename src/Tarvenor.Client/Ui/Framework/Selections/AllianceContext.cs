using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Opens the alliance dialog on one of its pages, also if it is open on another one.</summary>
/// <param name="NeverLeadsBack">True if the page's close button leaves the dialog, instead of leading to the page above.</param>
public sealed record AllianceContext(AllianceSubScreenType Page, bool NeverLeadsBack = false) : IDialogContext;
