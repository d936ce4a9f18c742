namespace Tarvenor.WorldMap.Data;

/// A contested place changed; for which observers, and whether its shape did.
public sealed class WmThroneWarsLocationUpdatedSignal : Signal<MapDataThroneWarsLocation, int, bool>;
