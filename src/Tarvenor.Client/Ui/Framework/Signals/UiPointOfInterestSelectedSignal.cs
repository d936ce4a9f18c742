namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has chosen something in the city.</summary>
public sealed class UiPointOfInterestSelectedSignal : Signal;
