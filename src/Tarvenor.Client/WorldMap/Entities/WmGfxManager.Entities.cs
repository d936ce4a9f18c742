/*
 * Holds the configured looks of the entities as plain arrays and turns each array into a lookup
 * object. A getter builds its lookup on the first call and returns the same one from then on. The
 * arrays must therefore be filled before the first getter or Initialize runs, as an array assigned
 * later is not noticed.
 */
using Tarvenor.Ui.Framework;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The catalogues of everything that the server places on the map.</summary>
public sealed partial class WmGfxManager
{
    [Authored] public Color m_monsterGhostColorA = Theme.GhostBody, m_monsterGhostColorB = Theme.GhostRim;
    [Authored] public float m_monsterGhostSize = 0.7f;
    /// <summary>The trodden earth under an entity.</summary>
    [Authored] public Entry? m_yard;
    [Authored] public SCity[] m_cities = [];
    [Authored] public SDungeon[] m_dungeons = [];
    [Authored] public SFarmingGround[] m_farmingGrounds = [];
    [Authored] public SAllianceBuilding[] m_allianceBuildings = [];
    [Authored] public SThroneWarsLocation[] m_throneWarsLocations = [];

    WmGfxCities? m_wmGfxCities;
    WmGfxDungeons? m_wmGfxDungeons;
    WmGfxFarmingGrounds? m_wmGfxFarmingGrounds;
    WmGfxAllianceBuildings? m_wmGfxAllianceBuildings;
    WmGfxThroneWars? m_wmGfxThroneWars;

    /// <summary>
    /// Entries must ascend by m_fromLevel. With entries from 1, 5 and 10, level 7 gets the one from
    /// 5, and level 0 the first.
    /// </summary>
    public readonly record struct SCity(int m_fromLevel, BatchContainerWrapper m_batch);
    public readonly record struct SDungeon(int m_fromLevel, BatchContainerWrapper m_batch);
    /// <summary>
    /// A resource listed twice makes the building of the lookup throw. The levels of m_element
    /// follow the same ascending order as those of cities.
    /// </summary>
    public readonly record struct SFarmingGround(WmResourceType m_resourceType, SFarmingGroundElement[] m_element);
    public readonly record struct SFarmingGroundElement(int m_fromLevel, BatchContainerWrapper m_batch, Vector3 m_scale);
    public readonly record struct SAllianceBuilding(AllianceBuildingType m_buildingType, SceneObject m_template);
    public readonly record struct SThroneWarsLocation(SceneObject m_template);

    public WmGfxCities GetWmGfxCities() => m_wmGfxCities ??= new(m_cities);
    public WmGfxDungeons GetWmGfxDungeons() => m_wmGfxDungeons ??= new(m_dungeons);
    public WmGfxFarmingGrounds GetWmGfxFarmingGrounds() => m_wmGfxFarmingGrounds ??= new(m_farmingGrounds);
    public WmGfxAllianceBuildings GetWmGfxAllianceBuildings() => m_wmGfxAllianceBuildings ??= new(m_allianceBuildings);
    public WmGfxThroneWars GetWmGfxThroneWars() => m_wmGfxThroneWars ??= new(m_throneWarsLocations);

    /// <summary>
    /// The results are dropped on purpose: the calls only fill the cached fields, so configuration
    /// errors also show up here and not at the first drawing.
    /// </summary>
    partial void InitializeEntities()
    {
        GetWmGfxCities();
        GetWmGfxDungeons();
        GetWmGfxFarmingGrounds();
        GetWmGfxAllianceBuildings();
        GetWmGfxThroneWars();
    }
}
