using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Buildings;

/// Opens the level table for a kind of building.
public sealed record UiModifierListInfoDialogContext(UiModifierListInfoType ModifierListInfoType) : IDialogContext;
