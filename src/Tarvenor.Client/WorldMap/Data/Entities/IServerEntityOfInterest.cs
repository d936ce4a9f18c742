namespace Tarvenor.WorldMap.Data;

/// Something on the map that the server sends and a model keeps under a key.
public interface IServerEntityOfInterest<TIndexType>
{
    /// Identifies the pooled object, not the server's entity.
    int ObjectId { get; }

    TIndexType GetIndex();
    WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<TIndexType> other);
    /// Takes over the values of a newer copy if the update type is one of the two in-place updates.
    void UpdateEntity(IServerEntityOfInterest<TIndexType> other, WmEntityUpdateType updateType);
    bool Equals(IServerEntityOfInterest<TIndexType>? other);
    void DispatchEntityAddedSignal(WmEntityObservers observers);
    void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable);
    void DispatchEntityRemovedSignal(WmEntityObservers observers);
    /// The key under which views keep their per-entity state.
    long GetPackedPosition();
}
