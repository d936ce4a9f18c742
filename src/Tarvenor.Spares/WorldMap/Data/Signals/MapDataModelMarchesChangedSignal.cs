namespace Tarvenor.WorldMap.Data;

/// <summary>The set of marches changed.</summary>
public sealed class MapDataModelMarchesChangedSignal : Signal;
