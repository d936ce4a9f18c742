namespace Tarvenor.WorldMap.Selection;

/// <summary>What a tap on the map does: it selects, or it places a building.</summary>
public enum WmInteractionMode { Default, Build }
