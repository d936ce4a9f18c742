namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected city changed.</summary>
public sealed class WmSelectedCityDataChangedSignal : Signal;
