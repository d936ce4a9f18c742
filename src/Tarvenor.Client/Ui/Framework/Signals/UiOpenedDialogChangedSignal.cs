using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// Another dialog is the open one now; `Invalid` if there is none.
public sealed class UiOpenedDialogChangedSignal : Signal<DialogType>;
