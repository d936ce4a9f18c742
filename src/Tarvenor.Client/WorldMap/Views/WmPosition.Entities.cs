/*
 * Turns the provider's data for one tile into the renderable that the tile holds in
 * m_dynamicEntity. UpdateRenderable picks one of these methods by entity flag: when the tile is
 * enabled, with m_dynamicEntity just emptied, or when an entity is reported while the tile is in
 * view. The method looks the entity up by global coordinates, takes a renderable from the pool,
 * initializes it and passes it to Show, which enables it and releases the previous one. Farming
 * grounds, monsters, alliance buildings and throne wars locations first look at what is already
 * drawn, because they may keep it.
 */
using Tarvenor.Services.Assets;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>Builds the renderable of the entity that the provider reports on the tile. If it reports none, what is drawn stays.</summary>
public partial struct WmPosition
{
    partial void UpdateCityRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        // A palace level of 0 is treated like no city.
        if (renderer.DynamicMapDataProvider.GetCity(globalX, globalY) is not { PalaceLevel: >= 1 } city) return;
        if (renderer.GfxManager.GetWmGfxCities().GetCity(city.PalaceLevel) is not { } model) return;
        // A city gets a new renderable at each report, so a changed palace level shows its own
        // model. Show releases the old one.
        var renderable = poolMgr.GetCityRenderable();
        renderable.Initialize(model, PlaceIn(renderer), renderer.GfxManager, poolMgr);
        Show(renderable, renderer, poolMgr);
    }

    partial void UpdateFarmingGroundRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        if (renderer.DynamicMapDataProvider.GetFarmingGround(globalX, globalY) is not { } ground) return;
        // A ground that is drawn and not depleted stays as it is, so repeated reports cost no pool
        // traffic.
        if (m_dynamicEntity is WmFarmingGroundRenderable && !ground.IsDepleted) return;
        // Released before the depletion test below, so that a ground that has run out disappears
        // and nothing takes its place.
        if (m_dynamicEntity is WmFarmingGroundRenderableBase) SetDynamicEntity(poolMgr, null);
        if (ground.IsDepleted || renderer.GfxManager.GetWmGfxFarmingGrounds().GetFarmingGround(ground.ResourceType) is not { } model) return;
        var renderable = poolMgr.GetFarmingGroundRenderable(ground.ResourceType);
        renderable.Initialize(model, ground, PlaceIn(renderer), renderer.GfxManager, poolMgr);
        Show(renderable, renderer, poolMgr);
    }

    partial void UpdateMonsterRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        if (renderer.DynamicMapDataProvider.GetMonster(globalX, globalY) is not { } monster) return;
        // Only a living monster of the same type and level is kept. A change from level 3 to 4, or
        // its death, goes on to the release below.
        if (m_dynamicEntity is WmMonsterRenderable drawn && drawn.Type == monster.Type && drawn.Level == monster.Level && !monster.IsDead) return;
        if (m_dynamicEntity is WmMonsterRenderableBase) SetDynamicEntity(poolMgr, null);
        if (monster is { IsDead: true, BecomesShrine: false } || GameAssetDatabaseManager.GetMonster(monster.Type) == null) return;
        // Both flags are needed for the dead form: a living monster that will become a shrine
        // still gets the normal renderable.
        WmMonsterRenderableBase renderable = monster.BecomesShrine && monster.IsDead ? poolMgr.GetDeadMonsterRenderable() : poolMgr.GetMonsterRenderable();
        renderable.Initialize(PlaceIn(renderer), renderer.GfxManager, poolMgr, monster.Type, monster.Level);
        Show(renderable, renderer, poolMgr);
    }

    partial void UpdateDungeonRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        if (renderer.DynamicMapDataProvider.GetDungeon(globalX, globalY) is not { } dungeon) return;
        if (renderer.GfxManager.GetWmGfxDungeons().GetDungeon(dungeon.Level) is not { } model) return;
        var renderable = poolMgr.GetDungeonRenderable();
        renderable.Initialize(model, PlaceIn(renderer), renderer.GfxManager, poolMgr);
        Show(renderable, renderer, poolMgr);
    }

    partial void UpdateAllianceBuildingRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        if (renderer.DynamicMapDataProvider.GetAllianceBuilding(globalX, globalY) is not { } building) return;
        if (!building.ShouldRender())
        {
            // The type test protects whatever else is drawn here from a building that must not
            // show.
            if (m_dynamicEntity is WmAllianceBuildingObject) SetDynamicEntity(poolMgr, null);
            return;
        }
        // The building's object is created once and then kept. SetState below runs for a new and a
        // kept object alike, so later reports change only its state; without a model the cast
        // gives null and nothing happens.
        if (m_dynamicEntity is not WmAllianceBuildingObject && renderer.GfxManager.GetWmGfxAllianceBuildings().GetAllianceBuilding(building.Type) is { } model)
        {
            var renderable = poolMgr.GetAllianceBuildingRenderable();
            renderable.Initialize(model.Template, building.Dimension, PlaceIn(renderer), poolMgr);
            Show(renderable, renderer, poolMgr);
        }
        (m_dynamicEntity as WmAllianceBuildingObject)?.SetState(building);
    }

    partial void UpdateThroneWarsLocationRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        var (globalX, globalY) = GlobalIn(renderer);
        // Tested before the provider is asked, so a location that is already drawn stays
        // untouched.
        if (m_dynamicEntity is WmThroneWarsLocationObject || renderer.DynamicMapDataProvider.GetThroneWarsLocation(globalX, globalY) is not { } location)
            return;
        if (renderer.GfxManager.GetWmGfxThroneWars().GetLocation() is not { } model) return;
        var renderable = poolMgr.GetThroneWarLocationRenderable();
        renderable.Initialize(model.Template, location.Dimension, PlaceIn(renderer), poolMgr);
        Show(renderable, renderer, poolMgr);
    }

    /// <summary>
    /// The provider counts tiles over the whole world, the struct within its sector: tile (3, 5) in
    /// a sector at offset (200, 100) is (203, 105). The sums must fit into a ushort.
    /// </summary>
    readonly (ushort X, ushort Y) GlobalIn(WmRenderer renderer) => ((ushort)(X + renderer.SectorOffset.x), (ushort)(Y + renderer.SectorOffset.y));

    /// <summary>
    /// Expects an initialized entity. It is enabled before SetDynamicEntity releases the old one.
    /// </summary>
    void Show(WmObject entity, WmRenderer renderer, IPoolMgr poolMgr)
    {
        entity.Enable(poolMgr, renderer.MaterialState, true);
        SetDynamicEntity(poolMgr, entity);
    }
}
