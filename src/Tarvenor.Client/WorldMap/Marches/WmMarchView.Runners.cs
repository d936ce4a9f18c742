/*
 * Decides whether a marker, a column of figures or nothing travels with a march, and recycles the
 * objects involved. GetMarchRenderable fills a renderable when the first piece of a march is
 * built, and ReleaseMarchRenderable empties it when the march is removed. Renderables wait on a
 * stack, markers and columns in a clone pool each, and ribbons go back to m_poolMgr.
 */
using Tarvenor.Frame.Options;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

// Chooses and pools what travels on the ribbons.
public sealed partial class WmMarchView
{
    [Authored] public WmMarchMarker m_marker;
    [Authored] public WmMarchTroops m_troops;

    readonly Stack<MarchRenderable> m_marchRenderablePool = [];

    /// <summary>
    /// Created on first use, because a field initializer cannot read the instance field m_marker.
    /// </summary>
    WmClonePool<WmMarchMarker> Markers => field ??= new(m_marker);
    WmClonePool<WmMarchTroops> Troops => field ??= new(m_troops);

    MarchRenderable GetMarchRenderable(MapDataMarch march)
    {
        if (!m_marchRenderablePool.TryPop(out var renderable)) renderable = new();
        renderable.m_marchData = march;
        renderable.m_marchMarker = CreateMarchMarkerOrTroop(march);
        return renderable;
    }

    void ReleaseMarchRenderable(MarchRenderable renderable)
    {
        foreach (var ribbon in renderable.m_marchRenderData) m_poolMgr.ReleaseMarchScenode(ribbon);
        // GetMarchRenderable does not clear the list, so a renderable must be empty before it is
        // pushed. Otherwise its next march would inherit ribbons that were already given back.
        renderable.m_marchRenderData.Clear();
        if (renderable.m_marchMarker is { } runner) Release(runner);
        renderable.m_marchMarker = null;
        renderable.m_marchData = null!;
        m_marchRenderablePool.Push(renderable);
    }

    /// <summary>An army that still waits has neither. Figures are shown for friends, and for strangers where the quality allows it.</summary>
    WmMarchBase? CreateMarchMarkerOrTroop(MapDataMarch march)
    {
        if (MarchDataProvider.IsPendingRallyAttack(march)) return null;
        bool showsUnits = MarchDataProvider.IsOwnOrAllied(march)
            || MarchDataProvider.IsRallyAttack(march) && MarchDataProvider.IsAlliedRallyAttackThatPlayerSupports(march)
            || TvQualitySettings.CurrentSetting.m_showGuardiansOnAllMarches;
        // Where units may be shown, only an approaching fighter gets figures here. Others get
        // null, so null does not prove that the army still waits.
        if (MarchDataProvider.IsMarchToNeighborTile(march))
        {
            if (!showsUnits) return CreateMarker(march);
            return MarchDataProvider.IsApproachingFighterMarch(march) ? CreateTroops(march) : null;
        }
        // A returning guardian march brings no soldiers, so without guardians its column would be
        // empty and a marker is used instead.
        bool hasUnits = march.Type != WmMarchType.ReturningGuardian || march.Army is { guardians.Count: > 0 };
        bool hasOneUnit = MarchDataProvider.IsTradeMarch(march) || MarchDataProvider.IsSpyMarch(march);
        return hasOneUnit || showsUnits && hasUnits ? CreateTroops(march) : CreateMarker(march);
    }

    WmMarchMarker CreateMarker(MapDataMarch march)
    {
        var marker = Markers.Get();
        marker.Initialize(m_services, march);
        marker.ShowMarker(null);
        return marker;
    }

    WmMarchTroops CreateTroops(MapDataMarch march)
    {
        var troops = Troops.Get();
        troops.Initialize(m_services, march);
        return troops;
    }

    void Release(WmMarchBase runner)
    {
        runner.Release();
        // A marker returns to its pool only when HideMarker calls back, so it cannot be handed out
        // again before that. A column returns at once.
        if (runner is WmMarchMarker marker) marker.HideMarker(() => Markers.Release(marker));
        else if (runner is WmMarchTroops troops) Troops.Release(troops);
    }

    /// <summary>What is drawn of one march.</summary>
    sealed class MarchRenderable
    {
        public readonly List<WmPooledGameObject> m_marchRenderData = [];
        public MapDataMarch m_marchData = null!;
        /// <summary>Null for an army that still waits.</summary>
        public WmMarchBase? m_marchMarker;
    }
}
