/*
 * Prepares what the entity views draw with, and then the views themselves. The graphics manager is
 * filled first, because its catalogues keep what they find at their first use. The shared
 * templates go to the pool, and the local Add method hands that same pool to each view, along with
 * the heights of its markers.
 */
namespace Tarvenor.WorldMap.Entities;

/// <summary>Adds to the world map's scene all that shows its entities: their models, the templates of markers and effects, and the six views.</summary>
static class WmEntitySceneParts
{
    public static void Build(SceneObject root, WmGfxManager gfx, WmPoolMgr pools, WmMarkerLayer markers)
    {
        WmEntityCatalogue.Fill(gfx);
        var parent = pools.SceneObject;
        pools.m_unitMarker = WmMarkerTemplates.UnitMarker(markers);
        pools.m_buildingMarker = WmMarkerTemplates.BuildingMarker(markers);
        pools.m_lootEffect = WmMarkerTemplates.LootEffect(markers);
        pools.m_genericBurningCity = WmEffectTemplates.BurningCity(parent);
        pools.m_genericBurningDungeon = WmEffectTemplates.BurningDungeon(parent);

        var views = new SceneObject("Entities", root);
        var cities = Add<WmCityView>(plateHeight: 1.4f, flagHeight: 1.4f);
        // These templates belong to the city view alone, but get the pool's object as their
        // parent, like the shared ones.
        cities.m_cityShield = WmEffectTemplates.Shield(parent);
        cities.m_teleportModeIdleEffect = WmEffectTemplates.TeleportIdle(parent);
        cities.m_teleportModeLeaveEffect = WmEffectTemplates.TeleportBurst(parent, "Teleport leave");
        cities.m_teleportModeArriveEffect = WmEffectTemplates.TeleportBurst(parent, "Teleport arrive");
        Add<WmMonsterView>(plateHeight: 1.45f);
        Add<WmFarmingGroundView>(plateHeight: 1.55f, flagHeight: 1.2f);
        Add<WmDungeonView>(flagHeight: 1.25f);
        Add<WmAllianceBuildingView>(plateHeight: 1.05f);
        Add<WmThroneWarsLocationView>(plateHeight: 0.95f);

        // A height left out stays 0: the monster view gets 1.45 for unit markers and 0 for
        // building markers, the dungeon view 0 and 1.25.
        T Add<T>(float plateHeight = 0, float flagHeight = 0) where T : WmPointOfInterestView, new()
        {
            var view = new SceneObject(typeof(T).Name, views).Add<T>();
            view.m_poolManager = pools;
            view.m_unitMarkerOffset = plateHeight;
            view.m_buildingMarkerOffset = flagHeight;
            view.m_lootEffectOffset = 0.4f;
            return view;
        }
    }
}
