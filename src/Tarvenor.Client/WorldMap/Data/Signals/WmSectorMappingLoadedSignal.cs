namespace Tarvenor.WorldMap.Data;

/// The sector mapping was read and handed to the sector manager.
public sealed class WmSectorMappingLoadedSignal : Signal;
