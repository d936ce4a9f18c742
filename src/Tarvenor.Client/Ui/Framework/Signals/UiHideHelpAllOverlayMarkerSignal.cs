namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Takes away the marker that offers to help everybody.</summary>
public sealed class UiHideHelpAllOverlayMarkerSignal : Signal;
