namespace Tarvenor.WorldMap.Data;

/// <summary>The sector mapping was read and handed to the sector manager.</summary>
public sealed class WmSectorMappingLoadedSignal : Signal;
