namespace Tarvenor.WorldMap.Data;

/// The sector mapping file was read; the value is false if that failed.
public sealed class StaticMapDataLoadedSignal : Signal<bool>;
