namespace Tarvenor.WorldMap.Geometry;

/// Base class of the world map's scene components that are not views. Subclasses override OnWake, OnFirstFrame and OnFrame as needed.
public abstract class WmBehaviour : Component;
