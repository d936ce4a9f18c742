namespace Tarvenor.WorldMap.Data;

/// <summary>Something on the map that the server sends and a model keeps under a key.</summary>
public interface IServerEntityOfInterest<TIndexType>
{
    /// <summary>Identifies the pooled object, not the server's entity.</summary>
    int ObjectId { get; }

    TIndexType GetIndex();
    WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<TIndexType> other);
    /// <summary>Takes over the values of a newer copy if the update type is one of the two in-place updates.</summary>
    void UpdateEntity(IServerEntityOfInterest<TIndexType> other, WmEntityUpdateType updateType);
    bool Equals(IServerEntityOfInterest<TIndexType>? other);
    void DispatchEntityAddedSignal(WmEntityObservers observers);
    void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable);
    void DispatchEntityRemovedSignal(WmEntityObservers observers);
    /// <summary>The key under which views keep their per-entity state.</summary>
    long GetPackedPosition();
}
