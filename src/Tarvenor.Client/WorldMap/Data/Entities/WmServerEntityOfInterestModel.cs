using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.WorldMap.Data;

/// <summary>Keeps the entities of one kind and merges the server's records into them.
/// A removed signal does not drop an entity: its listener calls `RemoveElement` when the mask includes `WmEntityObservers.Model`.</summary>
public abstract class WmServerEntityOfInterestModel<TMapData, TResponseObject, TIndexType> : TvModel
    where TMapData : class, IServerEntityOfInterest<TIndexType>, new()
    where TIndexType : notnull
{
    const WmEntityObservers QUADTREE_AND_VIEW = WmEntityObservers.Quadtree | WmEntityObservers.View;

    protected readonly Dictionary<TIndexType, InternalData> m_lookup = [];
    readonly ObjectPoolGuarded<TMapData> m_pool = new(ObjectPoolType.AutoExpand, new TMapDataUniqueIdProvider());
    readonly List<TMapData> m_removedList = [];
    long m_currentUpdateIndex;

    public int Count => m_lookup.Count;

    /// <summary>Fills a pooled entity from a record, including the values that the client derives.</summary>
    public abstract void Initialize(TMapData entity, TResponseObject message);

    public TMapData? GetData(TIndexType key) => m_lookup.TryGetValue(key, out var entry) ? entry.m_data : null;

    /// <summary>Appends every entity that the model holds.</summary>
    public void GetAll(List<TMapData> entities)
    {
        foreach (var entry in m_lookup.Values) entities.Add(entry.m_data);
    }

    /// <summary>Adds the record without comparing it. An entity with the same key is removed first, so that nobody keeps its pooled object.</summary>
    public TMapData ForceAddElement(TResponseObject message, bool addToQuadTree)
    {
        var fresh = Create(message);
        GetData(fresh.GetIndex())?.DispatchEntityRemovedSignal(WmEntityObservers.All);
        return Add(fresh, addToQuadTree ? QUADTREE_AND_VIEW : WmEntityObservers.View);
    }

    /// <summary>Merges one record and returns the entity that the model holds for it afterwards.</summary>
    public TMapData AddElementIfNotExistsUpdateOtherwise(TResponseObject message)
    {
        var fresh = Create(message);
        var key = fresh.GetIndex();
        if (GetData(key) is not { } held) return Add(fresh, QUADTREE_AND_VIEW);

        var updateType = held.GetUpdateType(fresh);
        if (updateType == WmEntityUpdateType.Invalidated)
        {
            held.DispatchEntityRemovedSignal(WmEntityObservers.All);
            return Add(fresh, QUADTREE_AND_VIEW);
        }
        m_lookup[key] = new(m_currentUpdateIndex, held);
        if (updateType != WmEntityUpdateType.NoUpdate) Update(held, fresh, updateType);
        m_pool.AddObject(fresh);
        return held;
    }

    public void ForceAddElementWithoutDispatchingSignal(TIndexType key, TMapData entity)
    {
        if (GetData(key) != entity) RemoveElement(key);
        m_lookup[key] = new(m_currentUpdateIndex, entity);
        AddSecondaryLookups(entity);
    }

    /// <summary>Drops the entity without a signal and returns its object to the pool.</summary>
    public void RemoveElement(TIndexType key)
    {
        if (!m_lookup.Remove(key, out var entry)) return;
        RemoveSecondaryLookups(entry.m_data);
        m_pool.AddObject(entry.m_data);
    }

    /// <summary>Starts a generation: `EndUpdate` reports every entity as removed that was not merged in between.</summary>
    public void BeginUpdate() => m_currentUpdateIndex++;

    public void EndUpdate() => DispatchRemoved(WmEntityObservers.All, keptUpdateIndex: m_currentUpdateIndex);

    /// <summary>Raises the removed signal for every entity.</summary>
    public void ClearAll(WmEntityObservers observers) => DispatchRemoved(observers, keptUpdateIndex: -1);

    protected virtual void AddSecondaryLookups(TMapData entity) { }
    protected virtual void RemoveSecondaryLookups(TMapData entity) { }

    TMapData Create(TResponseObject message)
    {
        var entity = m_pool.GetObject()!;
        Initialize(entity, message);
        return entity;
    }

    TMapData Add(TMapData entity, WmEntityObservers observers)
    {
        ForceAddElementWithoutDispatchingSignal(entity.GetIndex(), entity);
        entity.DispatchEntityAddedSignal(observers);
        return entity;
    }

    void Update(TMapData held, TMapData fresh, WmEntityUpdateType updateType)
    {
        RemoveSecondaryLookups(held);
        held.UpdateEntity(fresh, updateType);
        AddSecondaryLookups(held);
        held.DispatchEntityUpdatedSignal(WmEntityObservers.View, updateType == WmEntityUpdateType.UpdateEntityWithRenderable);
    }

    /// <summary>Collects first, because the listeners change the lookup.</summary>
    void DispatchRemoved(WmEntityObservers observers, long keptUpdateIndex)
    {
        m_removedList.Clear();
        foreach (var entry in m_lookup.Values)
        {
            if (entry.m_updateIndex != keptUpdateIndex) m_removedList.Add(entry.m_data);
        }
        for (int i = 0; i < m_removedList.Count; i++) m_removedList[i].DispatchEntityRemovedSignal(observers);
        m_removedList.Clear();
    }

    /// <summary>An entity and the generation in which the server last listed it.</summary>
    protected readonly record struct InternalData(long m_updateIndex, TMapData m_data);

    sealed class TMapDataUniqueIdProvider : IUniqueIdProvider<TMapData>
    {
        public int GetUniqueId(TMapData item) => item.ObjectId;
    }
}
