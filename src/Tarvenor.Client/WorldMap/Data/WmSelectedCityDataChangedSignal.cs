namespace Tarvenor.WorldMap.Data;

/// The chosen city changed.
public sealed class WmSelectedCityDataChangedSignal : Signal;
