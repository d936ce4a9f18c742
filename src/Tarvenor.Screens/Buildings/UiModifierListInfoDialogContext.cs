using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Buildings;

/// What the modifier list is opened with.
public sealed record UiModifierListInfoDialogContext(UiModifierListInfoType ModifierListInfoType) : IDialogContext;
