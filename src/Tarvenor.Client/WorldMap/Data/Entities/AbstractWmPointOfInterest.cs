using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>A server entity that stands on a tile. The objects are pooled: do not keep one after its removed signal.</summary>
public abstract class AbstractWmPointOfInterest : AbstractWmPositionable, IServerEntityOfInterest<uint>
{
    public int ObjectId { get; private set; } = WmObjectIds.Next();
    public long Id { get; set; }

    public long GetServerId() => Id;
    public long GetPackedPosition() => (int)GetIndex();

    public abstract WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other);
    public abstract bool Equals(IServerEntityOfInterest<uint>? other);
    public abstract void DispatchEntityAddedSignal(WmEntityObservers observers);
    public abstract void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable);
    public abstract void DispatchEntityRemovedSignal(WmEntityObservers observers);

    public void UpdateEntity(IServerEntityOfInterest<uint> other, WmEntityUpdateType updateType)
    {
        if (updateType is WmEntityUpdateType.UpdateEntity or WmEntityUpdateType.UpdateEntityWithRenderable) TakeValues((AbstractWmPointOfInterest)other);
    }

    public virtual bool ShouldShowAttackAnimationForMarch(MapDataMarch march) => true;
    public virtual bool IsSelectable() => true;
    public virtual bool IsOccupyingCell(int x, int y) => Position.Equals(x, y);
    public virtual IntVector2 GetDimension() => new(1, 1);
    public virtual float GetIndicatorSize(IWmIndicatorSizes view) => 1;

    /// <summary>Copies the values that can change from a newer copy of the same class.</summary>
    protected abstract void TakeValues(AbstractWmPointOfInterest other);

    protected bool HasSameIdAndPosition(AbstractWmPointOfInterest other) => Id == other.Id && Position == other.Position;

    /// <summary>A shallow copy with an object id of its own.</summary>
    protected AbstractWmPointOfInterest Copy()
    {
        var copy = (AbstractWmPointOfInterest)MemberwiseClone();
        copy.ObjectId = WmObjectIds.Next();
        return copy;
    }
}
