namespace Tarvenor.WorldMap.Data;

/// The data of the selected city changed.
public sealed class WmSelectedCityDataChangedSignal : Signal;
