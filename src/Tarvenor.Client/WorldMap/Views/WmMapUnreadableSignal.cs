namespace Tarvenor.WorldMap.Views;

/// <summary>The file that describes the map's sectors is missing or damaged, so the map cannot be shown at all.</summary>
public sealed class WmMapUnreadableSignal : Signal;
