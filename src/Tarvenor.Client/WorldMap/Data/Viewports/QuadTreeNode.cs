/*
 * Stores the entities of a QuadTree by tile; the tree checks window and occupancy before it adds
 * one. Adding, finding and removing descend by position to a single leaf, while collecting visits
 * each quadrant the rectangle touches. A full leaf splits, and a removal merges quadrants again on
 * the way up once their entities fit into one leaf. The nodes of a tree share one stack of spare
 * nodes.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>A square of the quad tree: either a leaf with a few entities, or split into four quadrants.</summary>
sealed class QuadTreeNode(int maxDepth, int maxObjectCount, Stack<QuadTreeNode> spareNodes)
{
    const int QUADRANTS = 4;

    readonly List<AbstractWmPointOfInterest> m_objects = [];
    /// <summary>Bit 0 of the index selects the upper half of x, bit 1 that of y.</summary>
    readonly List<QuadTreeNode> m_childNodes = new(QUADRANTS);
    int m_currentDepth;

    public WmRect Bounds { get; private set; }

    bool IsLeaf => m_childNodes.Count == 0;

    /// <summary>Makes the node an empty leaf with these bounds.</summary>
    public void Place(WmRect bounds, int depth)
    {
        Bounds = bounds;
        m_currentDepth = depth;
        m_objects.Clear();
        ReleaseChildren();
    }

    public AbstractWmPointOfInterest? Find(IntVector2 position)
    {
        if (!IsLeaf) return GetChild(position).Find(position);
        foreach (var entity in m_objects)
        {
            if (entity.Position == position) return entity;
        }
        return null;
    }

    public void Add(AbstractWmPointOfInterest entity)
    {
        // With a limit of 4, the fifth entity splits the leaf. At the maximum depth or a width of
        // one tile the leaf grows past the limit instead.
        if (IsLeaf && m_objects.Count >= maxObjectCount && m_currentDepth < maxDepth && Bounds.Width > 1) Split();
        if (IsLeaf) m_objects.Add(entity);
        else GetChild(entity.Position).Add(entity);
    }

    public bool Remove(AbstractWmPointOfInterest entity)
    {
        if (IsLeaf) return m_objects.Remove(entity);
        // The path follows the entity's present position, so that must not change while it is
        // stored.
        if (!GetChild(entity.Position).Remove(entity)) return false;
        TryCollapse();
        return true;
    }

    public void Collect(WmRect rect, List<AbstractWmPointOfInterest> entities)
    {
        if (!rect.Intersects(Bounds)) return;
        foreach (var child in m_childNodes) child.Collect(rect, entities);
        foreach (var entity in m_objects)
        {
            if (rect.Intersects(entity.Position)) entities.Add(entity);
        }
    }

    QuadTreeNode GetChild(IntVector2 position)
    {
        int half = Bounds.Width / 2;
        // In a node at 0, 0 with width 8, tile 5, 2 gives 1 | 0 = 1 and tile 5, 6 gives 1 | 2 = 3.
        return m_childNodes[(position.x >= Bounds.X + half ? 1 : 0) | (position.y >= Bounds.Y + half ? 2 : 0)];
    }

    void Split()
    {
        int half = Bounds.Width / 2;
        for (int i = 0; i < QUADRANTS; i++)
        {
            var child = spareNodes.TryPop(out var spare) ? spare : new(maxDepth, maxObjectCount, spareNodes);
            // Halving loses a column and a row if the width is odd, hence the power of two.
            child.Place(new(Bounds.X + (i & 1) * half, Bounds.Y + (i >> 1) * half, half, half), m_currentDepth + 1);
            m_childNodes.Add(child);
        }
        // GetChild indexes the list, so all four quadrants must exist by now.
        foreach (var entity in m_objects) GetChild(entity.Position).Add(entity);
        m_objects.Clear();
    }

    void TryCollapse()
    {
        int count = 0;
        foreach (var child in m_childNodes)
        {
            // A quadrant that is still split holds more than maxObjectCount entities, so merging
            // is impossible.
            if (!child.IsLeaf) return;
            count += child.m_objects.Count;
        }
        if (count > maxObjectCount) return;
        foreach (var child in m_childNodes) m_objects.AddRange(child.m_objects);
        ReleaseChildren();
    }

    void ReleaseChildren()
    {
        foreach (var child in m_childNodes)
        {
            // Placing also releases the child's own quadrants, so a whole subtree returns to the
            // stack without holding on to entities.
            child.Place(WmRect.Empty, depth: 0);
            spareNodes.Push(child);
        }
        m_childNodes.Clear();
    }
}
