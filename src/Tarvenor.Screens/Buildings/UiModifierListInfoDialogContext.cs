using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Opens the level table for a kind of building.</summary>
public sealed record UiModifierListInfoDialogContext(UiModifierListInfoType ModifierListInfoType) : IDialogContext;
