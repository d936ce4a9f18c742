namespace Tarvenor.WorldMap.Data;

/// The file of a sector in view is missing or damaged; the sector shows open water.
public sealed class WmSectorUnreadableSignal : Signal;
