namespace Tarvenor.WorldMap.Data;

/// A requested selection found nothing to select.
public sealed class WmEntitySelectionFailedSignal : Signal;
