using System.Numerics;
using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// The pooled scene object that shows one sector. It hands its renderer everything in the sector's own coordinates.
public sealed class WmSector : Component
{
    static readonly int s_shaderPropertyIdMapSize = Shader.Id("_MapSize");

    readonly Vector3[] m_viewportCorners = new Vector3[4];
    IntVector2 m_offset;
    WmRect m_visibleRect;

    public enum LoadingState { Uninitialized, Loaded, Failed }

    public LoadingState State { get; private set; }
    public bool IsLoaded => State == LoadingState.Loaded;
    /// Null unless the sector is loaded.
    public IGridData? GridData { get; private set; }
    public int Width => GridData?.Width ?? 0;
    public int Height => GridData?.Height ?? 0;

    /// Shows the sector as open water until its file is read.
    public void PreInitialize(IntVector2 offset, int width, int height)
    {
        m_offset = offset;
    }

    public void Initialize(
        WmSectorManagerModel sectorManager, WmViewportModel viewport, ushort sectorIndex,
        IStaticSectorData data, IDynamicMapDataProvider entities, IPoolMgr pools)
    {
        m_offset = sectorManager.GetSectorOffsetByIndex(sectorIndex);
        GridData = data.GridData;
        State = LoadingState.Loaded;
        Shader.SetGlobal(s_shaderPropertyIdMapSize, GridData.Width);
    }

    /// The sector's file cannot be read, so it stays open water.
    public void MarkFailed() => State = LoadingState.Failed;

    /// Takes global coordinates.
    public void UpdateVisibility(WmRect visibleRect, Vector3[] viewportCorners)
    {
        m_visibleRect = visibleRect - m_offset;
        for (int i = 0; i < m_viewportCorners.Length; i++) m_viewportCorners[i] = viewportCorners[i] - new Vector3(m_offset.x, 0, m_offset.y);
    }

    /// Takes local coordinates. Every tile of a sector that is not loaded is blocked.
    public bool IsBlocked(int x, int y) => GridData?.GetBlocking(x, y) ?? true;

    public void Unload()
    {
        GridData = null;
        State = LoadingState.Uninitialized;
    }
}
