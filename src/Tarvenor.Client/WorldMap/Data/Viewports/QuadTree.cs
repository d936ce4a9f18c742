using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Finds the entities inside a rectangle, within a square window of tiles that follows the camera. It holds one entity per tile.
/// Entities that the tree itself drops are told so through their removed signal.</summary>
public sealed class QuadTree
{
    readonly QuadTreeNode m_root;
    readonly List<AbstractWmPointOfInterest> m_found = [];

    /// <summary>The size must be a power of two.</summary>
    public QuadTree(int x, int y, int worldSize, int maxDepth, int maxObjectCount)
    {
        m_root = new(maxDepth, maxObjectCount, spareNodes: []);
        m_root.Place(new(x, y, worldSize, worldSize), depth: 0);
    }

    public WmRect NodeBounds => m_root.Bounds;

    /// <summary>Returns false for an entity outside the window or one that is stored already. A different entity on the same tile is dropped.</summary>
    public bool AddWithoutDispatchingSignal(AbstractWmPointOfInterest entity)
    {
        if (!NodeBounds.Intersects(entity.Position)) return false;
        if (m_root.Find(entity.Position) is { } occupant)
        {
            if (occupant.GetType() == entity.GetType() && occupant.GetServerId() == entity.GetServerId()) return false;
            Drop(occupant, WmEntityObservers.ModelView);
        }
        m_root.Add(entity);
        return true;
    }

    public void RemoveWithoutDispatchingSignal(AbstractWmPointOfInterest entity) => m_root.Remove(entity);

    public void RemoveWithoutDispatchingSignal(IntVector2 position)
    {
        if (m_root.Find(position) is { } entity) m_root.Remove(entity);
    }

    /// <summary>Appends the entities inside the rectangle.</summary>
    public void GetPointOfInterests(WmRect rect, List<AbstractWmPointOfInterest> entities) => m_root.Collect(rect, entities);

    public void Remove(WmRect rect) => Drop(rect, WmEntityObservers.ModelView);
    public void ForceClear(WmEntityObservers observers) => Drop(NodeBounds, observers);

    /// <summary>Moves the window by steps of half its size and drops the entities that it leaves behind.</summary>
    public void ReArrangeQuadTree(int offsetX, int offsetY)
    {
        var bounds = NodeBounds;
        SetOrigin(Math.Max(0, bounds.X + offsetX * bounds.Width / 2), Math.Max(0, bounds.Y + offsetY * bounds.Height / 2));
    }

    public void ClearAndTransform(int newX, int newY)
    {
        ForceClear(WmEntityObservers.ModelView);
        SetOrigin(Math.Max(0, newX), Math.Max(0, newY));
    }

    /// <summary>Moves the window and drops the entities that it leaves behind.</summary>
    public void SetOrigin(int x, int y)
    {
        var window = new WmRect(x, y, NodeBounds.Width, NodeBounds.Height);
        foreach (var strip in WmRect.AWithoutB(NodeBounds, window)) Remove(strip);

        var kept = FindAll(NodeBounds);
        m_root.Place(window, depth: 0);
        foreach (var entity in kept) m_root.Add(entity);
    }

    void Drop(WmRect rect, WmEntityObservers observers)
    {
        foreach (var entity in FindAll(rect)) Drop(entity, observers);
    }

    void Drop(AbstractWmPointOfInterest entity, WmEntityObservers observers)
    {
        if (m_root.Remove(entity)) entity.DispatchEntityRemovedSignal(observers);
    }

    /// <summary>Returns a copy, because the listeners of a removed signal may use the tree.</summary>
    AbstractWmPointOfInterest[] FindAll(WmRect rect)
    {
        m_found.Clear();
        m_root.Collect(rect, m_found);
        return [.. m_found];
    }
}
