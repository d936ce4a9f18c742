using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>What one tile of a sector draws: its terrain, and at most one entity or doodad. It remembers which entities were reported on it,
/// and holds renderables only while it is in view.</summary>
public partial struct WmPosition(ushort x, ushort y)
{
    /// <summary>The first of these that stands on a tile is drawn.</summary>
    static readonly EntityFlags[] s_drawOrder =
    [
        EntityFlags.City, EntityFlags.FarmingGround, EntityFlags.Monster, EntityFlags.Dungeon,
        EntityFlags.AllianceBuilding, EntityFlags.ThroneWarsLocation, EntityFlags.Proxy,
    ];

    WmTileRenderable? m_tileRenderable;
    WmObject? m_dynamicEntity;
    EntityFlags m_entities;

    public readonly ushort X => x;
    public readonly ushort Y => y;
    public readonly bool Enabled => m_tileRenderable != null;

    public readonly bool Has(EntityFlags flag) => (m_entities & flag) != 0;
    public readonly WmObject? GetDynamicEntity() => m_dynamicEntity;
    public readonly WmEntityType GetDynamicEntityType() => m_dynamicEntity?.GetEntityType() ?? WmEntityType.None;

    public void Enable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        if (Enabled) return;
        m_tileRenderable = poolMgr.TileRenderables.GetRenderable();
        m_tileRenderable.Initialize(renderer.GfxManager.GetWmGfxTiles(), PlaceIn(renderer));
        m_tileRenderable.Enable(poolMgr, renderer.MaterialState, true);
        UpdateEntities(renderer, poolMgr);
    }

    /// <summary>The tile keeps its entity flags, and draws their entities again when it is enabled.</summary>
    public void Disable(IPoolMgr poolMgr)
    {
        m_tileRenderable?.Release(poolMgr);
        m_tileRenderable = null;
        SetDynamicEntity(poolMgr, null);
    }

    /// <summary>Notes that an entity of this kind stands here or has changed.</summary>
    public void UpdateEntity(WmRenderer renderer, IPoolMgr poolMgr, EntityFlags flag)
    {
        m_entities |= flag;
        if (Enabled) UpdateRenderable(renderer, poolMgr, flag);
    }

    /// <summary>A doodad that the entity covered comes back only when the tile is next enabled, so that it does not pop up in view.</summary>
    public void ClearEntity(IPoolMgr poolMgr, EntityFlags flag)
    {
        m_entities &= ~flag;
        if (m_dynamicEntity?.TypeTag == flag) SetDynamicEntity(poolMgr, null);
    }

    /// <summary>A proxy hides the tile's doodad, but not an entity of its own.</summary>
    public void SetProxy(WmRenderer renderer, IPoolMgr poolMgr, bool enable)
    {
        m_entities = enable ? m_entities | EntityFlags.Proxy : m_entities & ~EntityFlags.Proxy;
        if (Enabled && m_dynamicEntity?.TypeTag is null or EntityFlags.Doodad) UpdateEntities(renderer, poolMgr);
    }

    public readonly void SetDoodadVisibility(bool visible)
    {
        if (m_dynamicEntity is WmDoodadRenderable doodad) doodad.SetVisibility(visible);
    }

    partial void UpdateCityRenderable(WmRenderer renderer, IPoolMgr poolMgr);
    partial void UpdateFarmingGroundRenderable(WmRenderer renderer, IPoolMgr poolMgr);
    partial void UpdateMonsterRenderable(WmRenderer renderer, IPoolMgr poolMgr);
    partial void UpdateDungeonRenderable(WmRenderer renderer, IPoolMgr poolMgr);
    partial void UpdateAllianceBuildingRenderable(WmRenderer renderer, IPoolMgr poolMgr);
    partial void UpdateThroneWarsLocationRenderable(WmRenderer renderer, IPoolMgr poolMgr);

    readonly WmTilePlace PlaceIn(WmRenderer renderer) => new(x, y, renderer.GridData!, renderer.SectorOffset);

    /// <summary>Releases what stood here before.</summary>
    void SetDynamicEntity(IPoolMgr poolMgr, WmObject? entity)
    {
        if (m_dynamicEntity != entity) m_dynamicEntity?.Release(poolMgr);
        m_dynamicEntity = entity;
    }

    void UpdateEntities(WmRenderer renderer, IPoolMgr poolMgr)
    {
        SetDynamicEntity(poolMgr, null);
        UpdateRenderable(renderer, poolMgr, FirstToDraw());
    }

    readonly EntityFlags FirstToDraw()
    {
        foreach (var flag in s_drawOrder)
            if (Has(flag)) return flag;
        return EntityFlags.Doodad;
    }

    void UpdateRenderable(WmRenderer renderer, IPoolMgr poolMgr, EntityFlags flag)
    {
        switch (flag)
        {
            case EntityFlags.City: UpdateCityRenderable(renderer, poolMgr); break;
            case EntityFlags.FarmingGround: UpdateFarmingGroundRenderable(renderer, poolMgr); break;
            case EntityFlags.Monster: UpdateMonsterRenderable(renderer, poolMgr); break;
            case EntityFlags.Dungeon: UpdateDungeonRenderable(renderer, poolMgr); break;
            case EntityFlags.AllianceBuilding: UpdateAllianceBuildingRenderable(renderer, poolMgr); break;
            case EntityFlags.ThroneWarsLocation: UpdateThroneWarsLocationRenderable(renderer, poolMgr); break;
            case EntityFlags.Doodad: UpdateDoodadRenderable(renderer, poolMgr); break;
        }
    }

    void UpdateDoodadRenderable(WmRenderer renderer, IPoolMgr poolMgr)
    {
        if (!renderer.GridData!.GetDoodadData(x, y, out ulong word)) return;
        var doodad = CompressedMapData.DoodadData.Unpack(word);
        if (renderer.GfxManager.GetWmGfxDoodads().GetDoodad(doodad.Variation) is not { } model) return;
        var renderable = poolMgr.GetDoodadRenderable();
        renderable.Initialize(model, doodad, PlaceIn(renderer));
        renderable.Enable(poolMgr, renderer.MaterialState, true);
        SetDynamicEntity(poolMgr, renderable);
    }
}
