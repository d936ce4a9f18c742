namespace Tarvenor.WorldMap.Data;

/// The set of cities changed.
public sealed class WmCitiesChangedSignal : Signal;
