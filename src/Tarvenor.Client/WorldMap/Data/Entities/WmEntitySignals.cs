namespace Tarvenor.WorldMap.Data;

/// <summary>The signals through which entities of one kind announce themselves. An entity made by hand has none and stays silent.</summary>
public readonly record struct WmEntitySignals<T>(Signal<T, int>? Added, Signal<T, int, bool>? Updated, Signal<T, int>? Removed);
