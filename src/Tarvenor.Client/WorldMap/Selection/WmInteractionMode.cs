namespace Tarvenor.WorldMap.Selection;

/// What a tap on the map does: it selects, or it places a building.
public enum WmInteractionMode { Default, Build }
