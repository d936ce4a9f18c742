namespace Tarvenor.WorldMap.Data;

/// <summary>The sector mapping file was read; the value is false if that failed.</summary>
public sealed class StaticMapDataLoadedSignal : Signal<bool>;
