namespace Tarvenor.WorldMap.Data;

/// The result of comparing an entity with a newer copy from the server.
public enum WmEntityUpdateType
{
    NoUpdate = 0,
    /// Values changed, the figure did not.
    UpdateEntity = 1,
    /// The figure must be rebuilt.
    UpdateEntityWithRenderable = 2,
    /// The copy is a different entity, which replaces this one.
    Invalidated = 3,
}
