namespace Tarvenor.WorldMap.Geometry;

/// <summary>Base class of the world map's scene components that are not views. Subclasses override OnWake, OnFirstFrame and OnFrame as needed.</summary>
public abstract class WmBehaviour : Component;
