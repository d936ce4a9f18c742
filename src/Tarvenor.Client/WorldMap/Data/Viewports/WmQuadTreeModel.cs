namespace Tarvenor.WorldMap.Data;

/// <summary>Owns the quad tree of the map's entities.</summary>
public sealed class WmQuadTreeModel
{
    const int MAX_QUADTREE_DEPTH = 8;
    const int MAX_QUADTREE_NODE_ELEMENTS = 4;

    /// <summary>Until `Initialize` is called the tree's window is empty and stores nothing.</summary>
    public QuadTree QuadTree { get; private set; } = new(0, 0, 0, MAX_QUADTREE_DEPTH, MAX_QUADTREE_NODE_ELEMENTS);

    /// <summary>Drops all entities and places the window.</summary>
    public void Initialize(int x, int z, int size)
    {
        QuadTree.ClearAndTransform(x, z);
        if (QuadTree.NodeBounds.Width != size) QuadTree = new(x, z, size, MAX_QUADTREE_DEPTH, MAX_QUADTREE_NODE_ELEMENTS);
    }
}
