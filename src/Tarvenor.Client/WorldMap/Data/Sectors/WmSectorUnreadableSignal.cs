namespace Tarvenor.WorldMap.Data;

/// <summary>The file of a sector in view is missing or damaged; the sector shows open water.</summary>
public sealed class WmSectorUnreadableSignal : Signal;
