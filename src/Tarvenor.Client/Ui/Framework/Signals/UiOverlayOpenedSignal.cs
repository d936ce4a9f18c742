using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// An overlay opened, and with what.
public sealed class UiOverlayOpenedSignal : Signal<OverlayType, IDialogContext?>;
