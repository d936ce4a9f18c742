namespace Tarvenor.WorldMap.Data;

/// The data of the march with this id was dropped.
public sealed class WmMarchDataRemovedSignal : Signal<long>;
