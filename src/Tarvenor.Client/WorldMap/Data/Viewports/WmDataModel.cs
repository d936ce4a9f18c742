using Tarvenor.Frame;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Feeds the server's viewport answers to the entity and territory models, and keeps the quad tree's window over the requested area.</summary>
public sealed class WmDataModel : TvModel, IPostConstruct
{
    IWmTileEntityModel[] m_tileModels = [];
    WmRect m_requestedVisibleRect;
    WmRect m_receivedVisibleRect;
    bool m_modelInvalidated;
    bool m_performCompleteRefresh;

    [Inject] public WmCityDataModel CityDataModel { get; set; }
    [Inject] public WmDungeonDataModel DungeonDataModel { get; set; }
    [Inject] public WmFarmingGroundDataModel FarmingGroundDataModel { get; set; }
    [Inject] public WmMonsterDataModel MonsterDataModel { get; set; }
    [Inject] public WmAllianceBuildingDataModel AllianceBuildingDataModel { get; set; }
    [Inject] public WmThroneWarsLocationDataModel ThroneWarsLocationDataModel { get; set; }
    [Inject] public WmMarchDataModel MarchDataModel { get; set; }
    [Inject] public WmAllianceRegionsModel AllianceRegionsModel { get; set; }
    [Inject] public WmThroneWarsLocationRegionsModel ThroneWarsLocationRegionsModel { get; set; }
    [Inject] public WmQuadTreeModel QuadTreeModel { get; set; }
    [Inject] public WmViewportUpdateStartedSignal ViewportUpdateStartedSignal { get; set; }
    [Inject] public WmViewportUpdatedSignal ViewportUpdatedSignal { get; set; }

    public WmSectorMapping? SectorMapping { get; set; }
    /// <summary>Set while another scene is shown, so that late answers are dropped.</summary>
    public bool IgnoreModelUpdates { get; set; }
    /// <summary>True while all entities are dropped at once. They may well still exist.</summary>
    public bool IsClearing { get; private set; }

    public void PostConstruct() =>
        m_tileModels = [CityDataModel, DungeonDataModel, AllianceBuildingDataModel, ThroneWarsLocationDataModel, MonsterDataModel, FarmingGroundDataModel];

    /// <summary>Applies a full answer: whatever it does not list is removed.</summary>
    public void Initialize(Resp.Viewport viewport)
    {
        if (IgnoreModelUpdates) return;
        BeginAnswer();
        if (m_performCompleteRefresh) Replace(viewport);
        else UpdateViewport(viewport);
        EndAnswer(viewport, viewport.viewport);
    }

    /// <summary>Applies the strips of a partial answer, which only add and update.</summary>
    public void PartialUpdate(Resp.PartialViewport partialViewport)
    {
        if (IgnoreModelUpdates) return;
        BeginAnswer();
        foreach (var strip in partialViewport.viewport) AddPartialViewport(strip);
        EndAnswer(partialViewport, partialViewport.completeViewport);
    }

    public void UpdateViewport(Resp.Viewport viewport) => Merge(viewport, removeUnlisted: true);
    public void AddPartialViewport(Resp.Viewport viewport) => Merge(viewport, removeUnlisted: false);

    /// <summary>Sets the area whose entities are taken from answers.</summary>
    public void UpdateVisibleRect(WmRect rect)
    {
        m_requestedVisibleRect = rect;
        var window = QuadTreeModel.QuadTree.NodeBounds;
        if (window.IsEmpty) return;
        int stepsX = GetQuadTreeOffset(window.X, window.Width, rect.X, rect.X2);
        int stepsY = GetQuadTreeOffset(window.Y, window.Height, rect.Y, rect.Y2);
        if (stepsX != 0 || stepsY != 0) QuadTreeModel.QuadTree.ReArrangeQuadTree(stepsX, stepsY);
    }

    public void RemoveEntities(WmRect rect) => QuadTreeModel.QuadTree.Remove(rect);

    /// <summary>Makes the next full answer replace all entities instead of being merged.</summary>
    public void MarkCompleteRefresh() => m_performCompleteRefresh = true;

    public void ClearAll(WmEntityObservers observers)
    {
        ClearTileEntities(observers);
        MarchDataModel.ClearAll(observers);
        m_receivedVisibleRect = WmRect.Empty;
    }

    /// <summary>Marks the entities as out of date until the next answer.</summary>
    public void Invalidate() => m_modelInvalidated = true;

    /// <summary>True if the last answer is current and covers the tile. The answer's last column and row do not count.</summary>
    public bool Contains(int x, int z) => !m_modelInvalidated && Covers(x, z);

    /// <summary>True if the last answer covers the tile, even if the server has reported a change since.</summary>
    public bool Covers(int x, int z) => m_receivedVisibleRect.Intersects(x, z);

    /// <summary>By how many halves of its size the window must move along one axis to cover the range from `min` to `end`.</summary>
    static int GetQuadTreeOffset(int windowMin, int windowSize, int min, int end)
    {
        int half = windowSize / 2;
        int missingBefore = windowMin - Math.Max(0, min);
        int missingAfter = end - (windowMin + windowSize);
        return missingBefore > 0 ? -((missingBefore + half - 1) / half) : Math.Max(0, (missingAfter + half - 1) / half);
    }

    void BeginAnswer()
    {
        m_modelInvalidated = false;
        ViewportUpdateStartedSignal.Dispatch();
    }

    void EndAnswer(object answer, Req.MapViewport? area)
    {
        m_receivedVisibleRect = MapViewports.ToRect(area);
        RecycleResponseObject(answer);
        ViewportUpdatedSignal.Dispatch();
    }

    void Merge(Resp.Viewport viewport, bool removeUnlisted)
    {
        foreach (var model in m_tileModels) model.Refresh(m_requestedVisibleRect, viewport, removeUnlisted);
        MarchDataModel.Refresh(viewport, removeUnlisted);
        SetRegions(viewport, clear: removeUnlisted);
    }

    void Replace(Resp.Viewport viewport)
    {
        m_performCompleteRefresh = false;
        ClearTileEntities(WmEntityObservers.ModelView);
        foreach (var model in m_tileModels) model.Reset(m_requestedVisibleRect, viewport);
        SetRegions(viewport, clear: true);
        MarchDataModel.Refresh(viewport, increaseUpdateIndex: false);       // a march that the camera follows must survive a jump
    }

    void ClearTileEntities(WmEntityObservers observers)
    {
        IsClearing = true;
        QuadTreeModel.QuadTree.ForceClear(observers);
        // An area whose lower-left tile lies outside the window is in its model but not in the tree.
        if (observers.HasFlag(WmEntityObservers.Model))
            foreach (var model in m_tileModels) model.ClearAll(observers);
        IsClearing = false;
    }

    void SetRegions(Resp.Viewport viewport, bool clear)
    {
        AllianceRegionsModel.SetAllianceBuildings(viewport.allianceBuildings, clear);
        ThroneWarsLocationRegionsModel.SetThroneWarsLocationBuildings(viewport.throneWarsLocations, clear);
    }
}
