using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// An overlay closed.
public sealed class UiOverlayClosedSignal : Signal<OverlayType>;
