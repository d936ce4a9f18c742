/*
 * Cuts the way of a march into straight pieces, gives each a sector, and draws it once that sector
 * is loaded. CreateMarch queues the pieces, and OnFrame builds a few of them while
 * m_hasPiecesToBuild is set, which a new march or an initialized sector does. InitializeMarch gets
 * the shape from m_marchCreator and the mesh from m_marchGfxManager, and gathers the ribbons of a
 * march in its one entry of m_activeMarches. A march that is removed must leave the waiting list
 * too, or a later piece would bring it back.
 */
using Tarvenor.Core;
using Tarvenor.Services.Trackers;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Marches.Ribbons;

namespace Tarvenor.WorldMap.Marches;

// Splits the way of a march at the borders of sectors, and builds the pieces whose sectors are loaded, a few in each frame.
public sealed partial class WmMarchView
{
    const int PIECES_PER_FRAME = 3;

    /// <summary>From the grid of tiles to the world, and a little above the ground.</summary>
    static readonly Vector3 s_mapOffset = new(-0.5f, 0.1f, -0.5f);

    readonly DDAUtil m_ddaUtil = new();
    readonly WmMarchCreator m_marchCreator = new();
    readonly List<WaitingMarch> m_waitingMarches = [];
    bool m_hasPiecesToBuild;

    public void OnSectorInitialized() => m_hasPiecesToBuild = true;

    protected override void OnFrame()
    {
        if (m_hasPiecesToBuild) BuildWaitingPieces();
    }

    void CreateMarch(MapDataMarch march)
    {
        // With no time left there is nothing to draw, but a pending rally attack is let through
        // even at 0.
        if (!MarchDataProvider.IsPendingRallyAttack(march) && MarchDataProvider.GetRemainingMarchDuration(march) == 0) return;
        // If the march is added again while pieces of it still wait, these would otherwise be
        // built twice.
        RemoveFromWaitingList(march.Id);
        var points = m_ddaUtil.DDA(new(ToPoint(march.Origin), ToPoint(march.Target)), includeEndpoints: true, SectorManagerModel.SectorWidth);
        // With border points at 4, 10, 10.4 and 20 along a line, the piece from 10 to 10.4 is too
        // short, so end moves on and the piece runs from 10 to 20. A short piece at the very end
        // stays as it is, since none follows.
        for (int start = 0, end; start < points.Count - 1; start = end)
        {
            // A piece shorter than a tile belongs to the next one.
            for (end = start + 1; end < points.Count - 1 && Vector2.DistanceSquared(points[start], points[end]) < 1;) end++;
            // The ends can lie on a border between two sectors, so the middle decides to which one
            // the piece belongs.
            var middle = (points[start] + points[end]) / 2;
            ushort sector = SectorManagerModel.GetSectorIndexByGlobalCoords((int)middle.X, (int)middle.Y);
            var origin = ToPoint(SectorManagerModel.GetSectorOffsetByIndex(sector));
            m_waitingMarches.Add(new(march, sector, points[start] - origin, end == 1, points[end] - origin, end == points.Count - 1));
        }
        m_hasPiecesToBuild = true;
    }

    void RemoveFromWaitingList(long marchId) => m_waitingMarches.RemoveAll(piece => piece.m_march.Id == marchId);

    void BuildWaitingPieces()
    {
        int built = 0;
        for (int i = 0; i < m_waitingMarches.Count && built < PIECES_PER_FRAME;)
        {
            var piece = m_waitingMarches[i];
            if (SectorManagerModel.IsSectorLoaded(piece.m_sectorIdx))
            {
                // Removed before it is built, so that a piece that throws is not tried again in
                // the next frame. The following piece moves up to i, which therefore stays.
                m_waitingMarches.RemoveAt(i);
                TryInitializeMarch(piece);
                built++;
            }
            else i++;
        }
        // Fewer than the limit means that the whole list was scanned and the rest lacks a loaded
        // sector. At the limit the scan may have stopped early, so the next frame goes on.
        m_hasPiecesToBuild = built == PIECES_PER_FRAME;
    }

    /// <summary>A piece that cannot be drawn is reported, and all others are drawn.</summary>
    void TryInitializeMarch(WaitingMarch piece)
    {
        try
        {
            InitializeMarch(piece);
        }
        catch (Exception e)
        {
            LuminaAnswers.LogException(LuminaAnswers.ExceptionCausedByType.MarchCreation, e);
        }
    }

    void InitializeMarch(WaitingMarch piece)
    {
        var march = piece.m_march;
        var kind = KindOf(march);
        bool isOwn = MarchDataProvider.IsOwnMarch(march);
        m_marchCreator.Reset(m_marchGfxManager.GetLogicalWidth(kind, isOwn));
        var grid = SectorManagerModel.GetRenderer(piece.m_sectorIdx)!.GridData!;
        if (m_marchCreator.CreateMarch(grid, piece.m_start, piece.m_end, out float rotation) is not { } elements) return;

        // The first piece with a shape creates the entry and what travels on it. Later ones join
        // it, in whatever order their sectors load.
        if (!m_activeMarches.TryGetValue(march.Id, out var renderable)) m_activeMarches[march.Id] = renderable = GetMarchRenderable(march);
        renderable.m_marchMarker?.InitializeSector(piece.m_sectorIdx, elements);

        var scheme = MarchDataProvider.GetMarchColorScheme(march);
        float width = m_marchGfxManager.GetRenderWidth(kind, isOwn);
        if (m_marchGfxManager.CreateMesh(m_poolMgr, elements, scheme, piece.m_startIsGlobalStart, piece.m_endIsGlobalEnd, width) is not { } ribbon) return;
        SectorManagerModel.GetSectorOffsetByIndex(piece.m_sectorIdx, out int x, out int z);
        ribbon.gameObj.Transform.LocalPosition = new Vector3(x, 0, z) + elements[0].m_start + s_mapOffset;
        ribbon.gameObj.Transform.LocalAngles = new(0, rotation, 0);
        ribbon.SetMaterial(m_marchGfxManager.GetMarchMaterials(scheme, kind));
        renderable.m_marchRenderData.Add(ribbon);
    }

    WmMarchMesh.MarchType KindOf(MapDataMarch march) =>
        MarchDataProvider.IsPendingRallyAttack(march) ? WmMarchMesh.MarchType.PendingRallyAttack
        : MarchDataProvider.IsRallyAttack(march) ? WmMarchMesh.MarchType.RallyAttack
        : WmMarchMesh.MarchType.Regular;

    static Vector2 ToPoint(IntVector2 tile) => new(tile.x, tile.y);

    /// <summary>A piece of a way inside one sector and in its coordinates.</summary>
    readonly record struct WaitingMarch(
        MapDataMarch m_march, ushort m_sectorIdx, Vector2 m_start, bool m_startIsGlobalStart, Vector2 m_end, bool m_endIsGlobalEnd);
}
