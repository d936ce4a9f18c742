using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>An overlay closed.</summary>
public sealed class UiOverlayClosedSignal : Signal<OverlayType>;
