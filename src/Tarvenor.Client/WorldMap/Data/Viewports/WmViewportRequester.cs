using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Decides when to ask the server for entities: for the uncovered strips after a small move of the camera, otherwise for the whole viewport.
/// Nothing changes when the service refuses to send, so the next frame simply tries again.</summary>
public sealed class WmViewportRequester
{
    const int MAX_STRIPS = 2;
    const int ZOOM_LEVEL = 1;

    bool m_isFullRequestDue;

    [Inject] public IDynamicMapDataService DynamicMapDataService { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public WmClearAllEntitiesSignal ClearAllEntitiesSignal { get; set; }
    [Inject] public WmClearEntitiesInRegionSignal ClearEntitiesInRegionSignal { get; set; }
    [Inject] public WmUpdateVisibleRectSignal UpdateVisibleRectSignal { get; set; }

    /// <summary>Call once per frame while the map is active. `force` requests the whole viewport although the camera has not moved.</summary>
    public void Update(bool force = false)
    {
        m_isFullRequestDue |= force || ViewportModel.MayHoldStaleAnswer && !ViewportModel.HasPendingServerRequests;
        var known = ViewportModel.VisibleRectOnServer;
        if (!m_isFullRequestDue && !known.IsEmpty && known.Contains(ViewportModel.VisibleRect)) return;

        var wanted = ViewportModel.CalculateNewViewportRectOnServerByVisibleRect();
        if (wanted.IsEmpty) return;
        if (known.IsEmpty || !wanted.Intersects(known)) RequestAll(wanted, replace: true);
        else if (m_isFullRequestDue) RequestAll(wanted, replace: false);
        else if (wanted != known) RequestStrips(known, wanted);
    }

    /// <summary>Call about once a second. A lost answer that still matters is made up for by a full request in the next `Update`.</summary>
    public void RetryTimedOutRequests()
    {
        foreach (var request in ViewportModel.CheckForTimedOutRequests())
        {
            var tiles = new WmRect(request.m_rect.X, request.m_rect.Y, request.m_rect.Width + 1, request.m_rect.Height + 1);
            // A full answer also removes what lies outside its rectangle, so it is missed wherever the camera is now.
            m_isFullRequestDue |= request.m_fullViewportRequest || tiles.Intersects(ViewportModel.VisibleRectOnServer);
        }
    }

    void RequestAll(WmRect wanted, bool replace)
    {
        var request = ToInclusive(wanted);
        if (!DynamicMapDataService.RequestData(request.X, request.Y, request.X2, request.Y2, ZOOM_LEVEL)) return;
        m_isFullRequestDue = false;
        ViewportModel.SetPendingServerRequest(request, fullViewportRequest: true);
        if (replace) ClearAllEntitiesSignal.Dispatch();
        Announce(wanted);
    }

    void RequestStrips(WmRect known, WmRect wanted)
    {
        var uncovered = WmRect.AWithoutB(wanted, known);
        if (uncovered.Length > MAX_STRIPS)
        {
            RequestAll(wanted, replace: false);
            return;
        }
        if (uncovered.Length > 0)
        {
            if (!DynamicMapDataService.RequestPartialViewport(ToInclusive(wanted), Array.ConvertAll(uncovered, ToInclusive))) return;
            ViewportModel.SetPendingServerRequest(ToInclusive(wanted), fullViewportRequest: false);
        }
        if (WmRect.AWithoutB(known, wanted) is { Length: > 0 } left) ClearEntitiesInRegionSignal.Dispatch(left);
        Announce(wanted);
    }

    void Announce(WmRect wanted)
    {
        ViewportModel.VisibleRectOnServer = wanted;
        UpdateVisibleRectSignal.Dispatch(wanted);
    }

    static WmRect ToInclusive(WmRect tiles) => tiles.CreateShrinkedInstance(1, 1);
}
