namespace Tarvenor.Ui.Framework.Selections;

/// <summary>A throne war location: its id in the definitions and its id on the map.</summary>
public readonly record struct ThroneWarsLocationSelectionData(string? LocationId, long PlaceableId);
