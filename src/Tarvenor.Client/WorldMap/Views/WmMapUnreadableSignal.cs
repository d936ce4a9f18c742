namespace Tarvenor.WorldMap.Views;

/// The file that describes the map's sectors is missing or damaged, so the map cannot be shown at all.
public sealed class WmMapUnreadableSignal : Signal;
