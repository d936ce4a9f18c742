namespace Tarvenor.WorldMap.Data;

/// <summary>A requested selection found nothing to select.</summary>
public sealed class WmEntitySelectionFailedSignal : Signal;
