namespace Tarvenor.Ui.Framework.Selections;

/// A place of the throne wars: its name in the definitions, and its id on the map.
public readonly record struct ThroneWarsLocationSelectionData(string? LocationId, long PlaceableId);
