namespace Tarvenor.Ui.Framework.Selections;

/// A throne war location: its id in the definitions and its id on the map.
public readonly record struct ThroneWarsLocationSelectionData(string? LocationId, long PlaceableId);
