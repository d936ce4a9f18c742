using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Waits until the server has told what stands on a tile, and asks for it if nobody else does.</summary>
public sealed class WmAutomatedViewportUpdateTask() : WmAutomatedTileTask(WmAutomatedTaskType.WmAutomatedViewportUpdateTask)
{
    /// <summary>The camera is locked meanwhile, so the task gives up at last.</summary>
    const int MAX_REQUESTS = 10, MAX_SECONDS = 5;

    int m_requests;
    double m_startedAt;

    [Inject] public IDynamicMapDataProvider DataProvider { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManager { get; set; }
    [Inject] public WmForceViewportUpdateSignal ForceViewportUpdateSignal { get; set; }

    public override void Prepare()
    {
        base.Prepare();
        m_requests = 0;
        m_startedAt = Time.Now;
    }

    public override void PerformTask()
    {
        if (!Finished && Time.Now - m_startedAt > MAX_SECONDS) Fail();
        if (Finished || ViewportModel.HasPendingServerRequests) return;
        var target = PositionInServerArea(SectorManager.GlobalWidth, SectorManager.GlobalHeight);
        if (DataProvider.CurrentViewportContainsCoords(target)) Succeed();
        else if (m_requests++ < (ViewportModel.VisibleRect.Intersects(target) ? MAX_REQUESTS : 1)) ForceViewportUpdateSignal.Dispatch();
        else Fail();
    }

    public override void OnViewportUpdated() => PerformTask();
}
