namespace Tarvenor.WorldMap.Data;

/// <summary>The set of cities changed.</summary>
public sealed class WmCitiesChangedSignal : Signal;
