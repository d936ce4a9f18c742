namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the march with this id was dropped.</summary>
public sealed class WmMarchDataRemovedSignal : Signal<long>;
