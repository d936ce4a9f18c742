using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Adds, updates and removes the entities of one class. A subclass only says how it finds and decorates them.</summary>
public abstract class WmEntityView<T>(WmEntityType entityType, EntityFlags kind) : WmPointOfInterestView(entityType, kind) where T : AbstractWmPointOfInterest
{
    /// <summary>Tiles whose entity is drawn, but whose decorations had to wait for a later frame.</summary>
    readonly Queue<IntVector2> m_undecorated = [];

    [Inject] public IDynamicMapDataProvider DynamicMapDataProvider { get; set; }

    public virtual void Add(T entity)
    {
        if (HasPointOfInterest(entity.Position)) return;
        UpdatePointOfInterest(entity.Position);
        DecorateInTurn(entity, IsSelected(entity));
    }

    public virtual void Update(T entity, bool isSelected, bool updateRenderable)
    {
        if (!HasPointOfInterest(entity.Position)) return;
        if (updateRenderable) UpdatePointOfInterest(entity.Position);
        RefreshDecorations(entity, isSelected);
    }

    public virtual void Remove(T entity)
    {
        RemovePointOfInterest(entity.Position);
        ReleaseDecorations(entity.Position);
    }

    public override void EnableMarker(int globalX, int globalZ, bool enable)
    {
        var tile = new IntVector2(globalX, globalZ);
        if (!enable) ReleaseDecorations(tile);
        else if (Find(tile) is { } entity) DecorateInTurn(entity, IsSelectedWhenScrolledIn(entity));
    }

    public T? Find(IntVector2 tile) => DynamicMapDataProvider.GetEntityOfType(GetEntityType(), tile) as T;

    /// <summary>Brings the decorations of a drawn entity up to date.</summary>
    protected abstract void Decorate(T entity, Vector3 position, bool isSelected);

    /// <summary>By default a selected entity gets its plate back when it is scrolled out of view and in again.</summary>
    protected virtual bool IsSelectedWhenScrolledIn(T entity) => false;

    protected void RefreshDecorations(T entity, bool isSelected)
    {
        if (GetRenderable(entity.Position) != null && GetRenderPosition(entity.Position, out var position)) Decorate(entity, position, isSelected);
        else ReleaseDecorations(entity.Position);
    }

    protected override void OnLateFrame()
    {
        while (m_undecorated.TryPeek(out var tile))
        {
            if (GetRenderable(tile) != null && Find(tile) is { } entity)
            {
                if (!m_poolManager.TryTakeDecorationTurn()) return;
                RefreshDecorations(entity, IsSelected(entity));
            }
            m_undecorated.Dequeue();
        }
    }

    /// <summary>For an entity that has just come into view.</summary>
    void DecorateInTurn(T entity, bool isSelected)
    {
        if (GetRenderable(entity.Position) == null || m_poolManager.TryTakeDecorationTurn()) RefreshDecorations(entity, isSelected);
        else m_undecorated.Enqueue(entity.Position);
    }
}
