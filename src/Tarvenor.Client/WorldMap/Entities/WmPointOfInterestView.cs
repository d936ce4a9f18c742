using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// Base class of the views that decide what is drawn for the entities of one kind: the renderable on the tile, and the decorations above it.
public abstract partial class WmPointOfInterestView : View
{
    /// Called by a sector's renderer when a tile that carries an entity of this kind starts or stops being drawn.
    public abstract void EnableMarker(int globalX, int globalZ, bool enable);

    public abstract WmEntityType GetEntityType();
}
