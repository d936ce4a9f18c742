using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Another dialog is the open one now; `Invalid` if there is none.</summary>
public sealed class UiOpenedDialogChangedSignal : Signal<DialogType>;
