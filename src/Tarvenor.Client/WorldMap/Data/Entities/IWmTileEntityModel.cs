using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// What the map's data model does alike with the models of all entities that stand on tiles.
public interface IWmTileEntityModel : IEntityProvider
{
    int Count { get; }

    /// Adds the answer's entities inside the rectangle without comparing them to those held.
    void Reset(WmRect rect, Resp.Viewport viewport);
    /// Merges the answer's entities inside the rectangle. With `increaseUpdateIndex` all others are reported as removed.
    void Refresh(WmRect rect, Resp.Viewport viewport, bool increaseUpdateIndex);
    void ClearAll(WmEntityObservers observers);
}
