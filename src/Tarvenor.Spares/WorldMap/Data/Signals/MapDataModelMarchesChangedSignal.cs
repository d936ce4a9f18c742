namespace Tarvenor.WorldMap.Data;

/// The set of marches changed.
public sealed class MapDataModelMarchesChangedSignal : Signal;
