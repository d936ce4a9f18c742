using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>What the map's data model does alike with the models of all entities that stand on tiles.</summary>
public interface IWmTileEntityModel : IEntityProvider
{
    int Count { get; }

    /// <summary>Adds the answer's entities inside the rectangle without comparing them to those held.</summary>
    void Reset(WmRect rect, Resp.Viewport viewport);
    /// <summary>Merges the answer's entities inside the rectangle. With `increaseUpdateIndex` all others are reported as removed.</summary>
    void Refresh(WmRect rect, Resp.Viewport viewport, bool increaseUpdateIndex);
    void ClearAll(WmEntityObservers observers);
}
