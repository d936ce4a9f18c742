/*
 * Loads the meshes of the places and stores them in the fields of the graphics manager. Cities,
 * dungeons and farming grounds become batches of a single mesh, while alliance buildings and the
 * throne become inactive scene objects below the manager. AllianceBuilding also connects the body,
 * scaffold, banners and fires to the component that it adds to the building.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.WorldMap.Figures;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Fills the graphics manager with the models of the map's places, from the world map's bundle.</summary>
static class WmEntityCatalogue
{
    /// <summary>By look.</summary>
    static readonly float[] s_farmingGroundScales = [0.9f, 1, 1.1f];

    public static void Fill(WmGfxManager gfx)
    {
        gfx.m_yard = new(WmGroundLook.LoadMesh(PlaceAssets.Yard), WorldMaterials.Lit);
        // The position in CityLevels picks the asset, counted from one: the first level uses
        // City(1), the second City(2). Dungeons follow the same rule.
        gfx.m_cities = [.. PlaceAssets.CityLevels.Select((level, i) => new WmGfxManager.SCity(level, Batch(PlaceAssets.City(i + 1))))];
        gfx.m_dungeons = [.. PlaceAssets.DungeonLevels.Select((level, i) => new WmGfxManager.SDungeon(level, Batch(PlaceAssets.Dungeon(i + 1))))];
        gfx.m_farmingGrounds = [.. PlaceAssets.Resources.Select(resource => new WmGfxManager.SFarmingGround(resource, [.. Looks(resource)]))];
        gfx.m_allianceBuildings =
        [
            .. PlaceAssets.AllianceBuildings.Select(type => new WmGfxManager.SAllianceBuilding(type, AllianceBuilding(gfx.SceneObject, type))),
        ];
        var throne = Model(gfx.SceneObject, "Throne", PlaceAssets.Throne, WorldMaterials.Lit);
        throne.SetActive(false);
        gfx.m_throneWarsLocations = [new(throne)];
    }

    /// <summary>
    /// The third level, with i = 2, takes asset 3 and the scale 1.1. A fourth level would need a
    /// fourth scale, or the index runs out of range.
    /// </summary>
    static IEnumerable<WmGfxManager.SFarmingGroundElement> Looks(WmResourceType resource) => PlaceAssets.FarmingGroundLevels.Select(
        (level, i) => new WmGfxManager.SFarmingGroundElement(level, Batch(PlaceAssets.FarmingGround(resource, i + 1)), new(s_farmingGroundScales[i])));

    /// <summary>An inactive building.</summary>
    public static SceneObject AllianceBuilding(SceneObject parent, AllianceBuildingType type)
    {
        // Only the body uses the construction material; the scaffold and the banners are lit like
        // the other places.
        var root = Model(parent, type.ToString(), PlaceAssets.AllianceBuilding(type), WorldMaterials.Construction);
        root.SetActive(false);
        var building = root.Add<WmAllianceBuilding>();
        // Model has just added this renderer to the root, so it is not null here.
        building.m_buildingRenderer = root.Get<MeshRenderer>()!;
        building.m_scaffoldMesh = Model(root, "Scaffold", PlaceAssets.Scaffold, WorldMaterials.Lit);
        building.m_whenBuiltMeshes = [Model(root, "Banners", PlaceAssets.Banners, WorldMaterials.Lit)];
        // The thresholds light the fires one after another: at a damage of 0.5 the first two burn,
        // and the third joins at 0.7.
        building.m_fires =
        [
            WmEffectTemplates.BuildingFire(root, new(-0.5f, 0.45f, -0.35f), fromDamage: 0.2f),
            WmEffectTemplates.BuildingFire(root, new(0.5f, 0.45f, -0.2f), fromDamage: 0.45f),
            WmEffectTemplates.BuildingFire(root, new(0, 0.9f, 0), fromDamage: 0.7f),
        ];
        return root;
    }

    static SceneObject Model(SceneObject parent, string name, string path, Material material)
    {
        var model = new SceneObject(name, parent);
        model.Add<MeshFilter>().SharedMesh = WmGroundLook.LoadMesh(path);
        model.Add<MeshRenderer>().SharedMaterial = material;
        return model;
    }

    static BatchContainerWrapper Batch(string path) => BatchContainerWrapper.Of(new Entry(WmGroundLook.LoadMesh(path), WorldMaterials.Lit));
}
