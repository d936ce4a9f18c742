namespace Tarvenor.WorldMap.Data;

/// Asks to select the march with this id.
public sealed class WmTriggerMarchEntitySelectedSignal : Signal<long>;
