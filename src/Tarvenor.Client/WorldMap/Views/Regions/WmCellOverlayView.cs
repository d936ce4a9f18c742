using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Tells its renderers when the visible rectangle changes, in the frame in which it does.</summary>
[FrameOrder(-60)]
public sealed class WmCellOverlayView : View
{
    readonly List<ICellOverlayRenderer> m_renderers = [];
    WmRect m_currentRect;

    [Inject] public WmViewportModel ViewportModel { get; set; }

    public void AddRenderer(ICellOverlayRenderer renderer) => m_renderers.Add(renderer);

    protected override void OnFrame()
    {
        if (ViewportModel.VisibleRect == m_currentRect) return;
        m_currentRect = ViewportModel.VisibleRect;
        foreach (var renderer in m_renderers) renderer.OnVisibleRectChanged(m_currentRect);
    }
}
