using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// <summary>The pooled scene object that shows one sector. It hands its renderer everything in the sector's own coordinates.</summary>
public sealed class WmSector : Component
{
    static readonly int s_shaderPropertyIdMapSize = Shader.Id("_MapSize");

    [Authored] public WmRenderer m_renderer;

    readonly Vector3[] m_viewportCorners = new Vector3[4];

    public enum LoadingState { Uninitialized, Loaded, Failed }

    public LoadingState State { get; private set; }
    public WmRenderer Renderer => m_renderer;
    public bool IsLoaded => State == LoadingState.Loaded;
    /// <summary>Null unless the sector is loaded.</summary>
    public IGridData? GridData { get; private set; }
    public int Width => GridData?.Width ?? 0;
    public int Height => GridData?.Height ?? 0;

    /// <summary>Shows the sector as open water until its file is read.</summary>
    public void PreInitialize(IntVector2 offset, int width, int height) => m_renderer.PreCreate(offset, width, height);

    public void Initialize(
        WmSectorManagerModel sectorManager, WmViewportModel viewport, ushort sectorIndex,
        IStaticSectorData data, IDynamicMapDataProvider entities, IPoolMgr pools)
    {
        GridData = data.GridData;
        State = LoadingState.Loaded;
        Shader.SetGlobal(s_shaderPropertyIdMapSize, GridData.Width);
        m_renderer.Create(sectorManager.GetSectorOffsetByIndex(sectorIndex), viewport, pools, data, entities);
    }

    /// <summary>The sector's file cannot be read, so it stays open water.</summary>
    public void MarkFailed() => State = LoadingState.Failed;

    /// <summary>Takes global coordinates.</summary>
    public void UpdateVisibility(WmRect visibleRect, Vector3[] viewportCorners)
    {
        var offset = m_renderer.SectorOffset;
        for (int i = 0; i < m_viewportCorners.Length; i++) m_viewportCorners[i] = viewportCorners[i] - new Vector3(offset.x, 0, offset.y);
        m_renderer.UpdateVisibility(visibleRect - offset, m_viewportCorners);
    }

    /// <summary>Takes local coordinates. Every tile of a sector that is not loaded is blocked.</summary>
    public bool IsBlocked(int x, int y) => GridData?.GetBlocking(x, y) ?? true;

    public void Unload()
    {
        m_renderer.ForceClear();
        GridData = null;
        State = LoadingState.Uninitialized;
    }
}
