namespace Tarvenor.Ui.Framework.Signals;

/// The player has chosen something in the city.
public sealed class UiPointOfInterestSelectedSignal : Signal;
