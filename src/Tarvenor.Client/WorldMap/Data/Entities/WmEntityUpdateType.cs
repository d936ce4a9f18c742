namespace Tarvenor.WorldMap.Data;

/// <summary>The result of comparing an entity with a newer copy from the server.</summary>
public enum WmEntityUpdateType
{
    NoUpdate = 0,
    /// <summary>Values changed, the figure did not.</summary>
    UpdateEntity = 1,
    /// <summary>The figure must be rebuilt.</summary>
    UpdateEntityWithRenderable = 2,
    /// <summary>The copy is a different entity, which replaces this one.</summary>
    Invalidated = 3,
}
