using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Opens the affairs dialog on one of its pages, also if it is open on another one.</summary>
public sealed record AffairsContext(AffairsSubscreen Page) : IDialogContext;
