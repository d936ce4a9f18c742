namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to select the march with this id.</summary>
public sealed class WmTriggerMarchEntitySelectedSignal : Signal<long>;
