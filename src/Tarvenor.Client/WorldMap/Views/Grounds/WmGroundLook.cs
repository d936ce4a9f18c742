/*
 * Loads the ground's meshes and pairs them with materials, giving WmGfxManager what its two
 * catalogues are built from. Tiles assembles the terrain through Region, Lake and Batch, and
 * Doodads makes one model for each kind. WANDER goes into the terrain and lake materials and into
 * the bounds of the terrain meshes, and these must agree, or the water would part from its shore
 * and the culling from what is drawn.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Services.Assets;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Views.WmGroundAssets;
using static Tarvenor.WorldMap.Views.WmTileGfxModel;

namespace Tarvenor.WorldMap.Views;

/// <summary>Fills the catalogues of the ground with the meshes of the map's bundle. A mesh that cannot be read is logged and draws nothing.</summary>
public static class WmGroundLook
{
    const float DOODAD_SHIFT = 0.17f;

    static readonly int s_wander = Shader.Id("_Wander"), s_color = Shader.Id("_Color");

    /// <summary>
    /// Never returns null. Each failure gets an empty mesh of its own, so Batch can set bounds on
    /// it without changing another.
    /// </summary>
    public static Mesh LoadMesh(string path)
    {
        if (ResourceSerializer.LoadAsset<Mesh>(path, WmSerializer.ASSETBUNDLE_WORLDMAP) is { } mesh) return mesh;
        ResourceSerializer.LogUnreadable(path, "it is missing or no mesh");
        return new();
    }

    public static WmTileGfxModel Tiles()
    {
        // The regions and the shores share this one material, so a property set on it changes them
        // together.
        var ground = new Material(Shader.Find("World/Terrain"));
        ground.Set(s_wander, WANDER);
        // WmGfxTiles picks a lake by the number of its WmLakeType, so the order here must follow
        // that enum. Only the second lets its bed show.
        SLakeBlueprint[] lakes = [Lake(ground, "#F2641E"), Lake(ground, "#2BB1C4") with { m_isTransparent = true }, Lake(ground, "#241C58")];
        return new(
            m_defaultSeaShoreMaterial: ground,
            m_defaultSeaGroundBatch: default,       // deep water is opaque, so its bed is never seen
            m_halfLevelLakeBatch: Batch(HALF_LEVEL_LAKE, ground),
            m_fullLevelLakeBatch: Batch(FULL_LEVEL_LAKE, ground),
            lakes,
            [.. Enumerable.Range(0, (int)WmRegionType.Count).Select(region => Region((WmRegionType)region, ground))]);
    }

    /// <summary>
    /// Enum.GetValues sorts by number, and the kinds run from 0 without a gap, so a model's index
    /// equals the id in sector files. A gap would shift the models after it.
    /// </summary>
    public static WmDoodadGfxModel[] Doodads() =>
    [
        .. Enum.GetValues<WmDoodadKind>().Select(kind => new WmDoodadGfxModel([new(LoadMesh(Doodad(kind)), WorldMaterials.Lit)])
        {
            Water = Floats(kind),
            Blocking = Blocks(kind),
            // What floats is modelled at the water's height, which scaling would change.
            MinScale = Floats(kind) ? 1 : 0.95f,
            MaxScale = Floats(kind) ? 1 : 1.4f,
            MinOffsetX = -DOODAD_SHIFT,
            MaxOffsetX = DOODAD_SHIFT,
            MinOffsetZ = -DOODAD_SHIFT,
            MaxOffsetZ = DOODAD_SHIFT,
        }),
    ];

    /// <summary>The bounds take in how far the shader moves the vertices, or tiles at the picture's edge would be culled while they can be seen.</summary>
    static BatchContainerWrapper Batch(string path, Material material)
    {
        var mesh = LoadMesh(path);
        // Measured from the vertices and not from the mesh's present bounds, so that a mesh which
        // passes through here twice does not grow twice. A tile 1 wide gets bounds of 1.36, which
        // is 0.18 more on each side.
        var bounds = Bounds.Of(mesh.Vertices);
        mesh.Bounds = new(bounds.Center, bounds.Size + new Vector3(WANDER, 0, WANDER));
        return BatchContainerWrapper.Of(new Entry(mesh, material));
    }

    static SLakeBlueprint Lake(Material shore, string color)
    {
        // Each lake needs a surface material of its own, because the colour is set on it.
        var surface = new Material(Shader.Find("World/Sea"));
        surface.Set(s_color, Color.Hex(color));
        surface.Set(s_wander, WANDER);
        return new(shore, surface, m_isTransparent: false);
    }

    static SRegionBlueprint Region(WmRegionType region, Material ground)
    {
        return new(
            ground,
            [.. Enumerable.Range(0, GROUND_VARIATIONS).Select(i => Batch(WmGroundAssets.Ground(region, i), ground))],
            m_largeCliff: new(Banks(WmTileType.Corner), Banks(WmTileType.NegativeCorner), Banks(WmTileType.Edge)),
            m_smallCliff: new(Cliffs(WmTileType.Corner), Cliffs(WmTileType.NegativeCorner), Cliffs(WmTileType.Edge)));

        // The variations differ only in the beach: number 2 has the same bank as the others, beach
        // 2, and beach 0 as its third part.
        STileTemplateCliff[] Banks(WmTileType type) =>
            [
                .. Enumerable.Range(0, BEACH_VARIATIONS)
                    .Select(i => new STileTemplateCliff(Part(SlopePart.Bank, type), Part(SlopePart.Beach, type, i), Part(SlopePart.Beach, type))),
            ];

        // A single template, so small slopes have no variations.
        STileTemplateCliff[] Cliffs(WmTileType type) => [new(Part(SlopePart.Cliff, type), Part(SlopePart.LakeShore, type))];

        BatchContainerWrapper Part(SlopePart part, WmTileType type, int variation = 0) => Batch(Slope(region, part, type, variation), ground);
    }
}
