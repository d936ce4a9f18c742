using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Marches.Ribbons;

namespace Tarvenor.WorldMap.Marches;

/// <summary>Draws the marches of the map: a ribbon along the way, in pieces of one sector each, and what travels on it.
/// A piece waits until its sector is loaded, and then stays until its march is removed.</summary>
public sealed partial class WmMarchView : View, IPostConstruct
{
    [Authored] public WmMarchMesh m_marchGfxManager;
    [Authored] public WmPoolMgr m_poolMgr;

    readonly Dictionary<long, MarchRenderable> m_activeMarches = [];
    readonly List<MapDataMarch> m_cachedCulledMarches = [];
    WmMarchServices m_services = null!;

    [Inject] public IDynamicMapDataProvider DynamicMapDataProvider { get; set; }
    [Inject] public IWmMarchDataProvider MarchDataProvider { get; set; }
    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public WmTroopsAttackingSignal TroopsAttackingSignal { get; set; }

    public void PostConstruct() =>
        m_services = new(SectorManagerModel, ViewportModel, MarchDataProvider, DynamicMapDataProvider, TroopDataProvider, m_poolMgr, TroopsAttackingSignal);

    /// <summary>An army that stays at its target has no way to show.</summary>
    public void AddMarch(MapDataMarch march)
    {
        if (march.Type != WmMarchType.Occupier) CreateMarch(march);
    }

    public void RemoveMarch(long marchId)
    {
        RemoveFromWaitingList(marchId);
        if (m_activeMarches.Remove(marchId, out var renderable)) ReleaseMarchRenderable(renderable);
    }

    /// <summary>True if a piece of the march is drawn.</summary>
    public bool IsMarchActive(long marchId) => m_activeMarches.ContainsKey(marchId);
    /// <summary>True if none is drawn yet, but will be once its sector is loaded.</summary>
    public bool IsMarchWaiting(long marchId) => !IsMarchActive(marchId) && m_waitingMarches.Exists(piece => piece.m_march.Id == marchId);
    /// <summary>True if none of the sectors on its way is loaded or being loaded, so that it would wait for ever.</summary>
    public bool IsMarchOutOfSight(long marchId) => IsMarchWaiting(marchId) && m_waitingMarches.TrueForAll(piece =>
        piece.m_march.Id != marchId || SectorManagerModel.GetSector(piece.m_sectorIdx) is null or { State: WmSector.LoadingState.Failed });

    /// <summary>What travels on the march's ribbon. Null for an army that still waits, and before a piece of the march is drawn.</summary>
    public WmMarchBase? GetMarchMarker(long marchId) => m_activeMarches.GetValueOrDefault(marchId)?.m_marchMarker;

    /// <summary>Removes the marches whose way lies outside the rectangle that the server reports on.</summary>
    public void OnVisibleServerRectChanged(WmRect rect)
    {
        m_cachedCulledMarches.Clear();
        foreach (var renderable in m_activeMarches.Values)
        {
            var march = renderable.m_marchData;
            if (!rect.LineIntersects(new(march.Origin.x, march.Origin.y), new(march.Target.x, march.Target.y))) m_cachedCulledMarches.Add(march);
        }
        foreach (var march in m_cachedCulledMarches) march.DispatchEntityRemovedSignal(WmEntityObservers.ModelView);
        m_cachedCulledMarches.Clear();
    }
}
