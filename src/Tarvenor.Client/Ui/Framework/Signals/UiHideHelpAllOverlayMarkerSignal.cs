namespace Tarvenor.Ui.Framework.Signals;

/// Takes away the marker that offers to help everybody.
public sealed class UiHideHelpAllOverlayMarkerSignal : Signal;
