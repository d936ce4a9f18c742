/*
 * Builds the place meshes for the world map and adds them to its asset bundle. Models pairs each
 * asset path with a drawing action, and Run passes those actions to Bake on several threads. Yard
 * and Dome are made directly, without the shading step. The finished meshes are written one after
 * another, in the order of the list.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Services.Assets;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Places;

/// <summary>Builds the meshes of objects on the world map: cities, farming grounds, dungeons, alliance buildings and the throne.</summary>
public sealed class PlacesCommand : Command
{
    /// <summary>The scale for baking ambient occlusion, whose parameters are chosen for the city's buildings.</summary>
    const float BakeScale = 16;

    public override string Name => "places";
    public override string Does => "the meshes of cities, farming grounds, dungeons and alliance buildings on the world map";
    public override IReadOnlyList<string> Sources =>
        ["src/Tarvenor.Engine/Drawing/Meshes/*.cs", "src/Tarvenor.Engine/Assets/MeshFile.cs", "src/Tarvenor.Client/WorldMap/Figures/PlaceAssets.cs"];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(AssetBundleConstants.WORLDMAP_ASSET_BUNDLE);
        // AsOrdered keeps the order of Models although the baking runs in parallel, so the assets
        // are added in the same order on each run. Drawing actions can run at the same time, so
        // they must not change shared state. Yard and Dome are built here at once, while the
        // baking waits for the loop below.
        var meshes = Models().AsParallel().AsOrdered().Select(m => (m.Path, Mesh: Bake(m.Draw)))
            .Append((PlaceAssets.Yard, Yard())).Append((PlaceAssets.Dome, Dome()));
        foreach (var (path, mesh) in meshes) to.Add(path, AssetType.Mesh, Path.GetFileName(path), MeshFile.Write(mesh));
    }

    static IEnumerable<(string Path, Action<MeshBuilder> Draw)> Models()
    {
        // The action runs later, on another thread. It still sees the right look, because each
        // turn of a foreach loop has its own variable to capture.
        foreach (int look in LooksOf(PlaceAssets.CityLevels)) yield return (PlaceAssets.City(look), b => Cities.Draw(b, look));
        foreach (int look in LooksOf(PlaceAssets.DungeonLevels)) yield return (PlaceAssets.Dungeon(look), b => Dungeons.Draw(b, look));
        foreach (var resource in PlaceAssets.Resources)
            foreach (int look in LooksOf(PlaceAssets.FarmingGroundLevels))
                yield return (PlaceAssets.FarmingGround(resource, look), b => FarmingGrounds.Draw(b, resource, look));
        foreach (var type in PlaceAssets.AllianceBuildings) yield return (PlaceAssets.AllianceBuilding(type), b => AllianceBuildings.Draw(b, type));
        yield return (PlaceAssets.Banners, AllianceBuildings.Banners);
        yield return (PlaceAssets.Scaffold, AllianceBuildings.Scaffold);
        yield return (PlaceAssets.Throne, AllianceBuildings.Throne);
    }

    /// <summary>
    /// Looks are numbered from 1 by position, and the level values themselves are not used: three
    /// levels give looks 1, 2 and 3.
    /// </summary>
    static IEnumerable<int> LooksOf(IReadOnlyList<int> levels) => Enumerable.Range(1, levels.Count);

    static Mesh Bake(Action<MeshBuilder> draw)
    {
        var large = new MeshBuilder();
        // The model is drawn at 16 times its size, so the arguments of Bake apply to the enlarged
        // mesh. Both factors, 16 and 1/16, are powers of two, so scaling back adds no rounding
        // error.
        large.At(Matrix4x4.CreateScale(BakeScale), () => draw(large));
        large.Bake(strength: 0.18f, reach: 2, height: 1);
        var model = new MeshBuilder();
        model.Add(large, Matrix4x4.CreateScale(1 / BakeScale));
        return model.ToMesh("place");
    }

    /// <summary>Half a unit sphere, for a city's shield.</summary>
    static Mesh Dome()
    {
        var b = new MeshBuilder();
        // The profile has seven points in steps of 15°, each a radius and a height, from (1, 0) at
        // the rim to about (0, 1) at the top. At 30° it is (0.87, 0.5).
        b.Lathe(Color.White, 0, 0, 0, 20, [.. Enumerable.Range(0, 7).Select(i => MathF.SinCos(i * MathF.PI / 12)).Select(a => (a.Cos, a.Sin))]);
        return b.ToMesh("dome");
    }

    /// <summary>A patch of bare ground under an object, with an irregular edge. It has the tint of its renderer.</summary>
    static Mesh Yard()
    {
        const int Sides = 14;
        var b = new MeshBuilder { Vary = 0.015f };
        var centre = new Vector3(0, PlaceAssets.YardHeight, 0);
        Vector3[] rim =
        [
            .. Enumerable.Range(0, Sides).Select(i => MathF.SinCos(i * MathF.Tau / Sides))
                .Select(a => new Vector3(a.Sin, 0, a.Cos) * b.Random.Range(0.62f, 0.75f)),
        ];
        for (int i = 0; i < Sides; i++)
        {
            // The remainder joins the last rim point to the first, which closes the outline. Each
            // sector is a slightly darker triangle up to 84% of the radius and a quad from there
            // to the rim.
            Vector3 from = rim[i], to = rim[(i + 1) % Sides];
            b.Face(PlaceParts.Owner.Shaded(0.95f), default, centre, centre + from * 0.84f, centre + to * 0.84f);
            b.Face(PlaceParts.Owner, default, centre + from * 0.84f, centre + to * 0.84f, centre + to, centre + from);
        }
        return b.ToMesh("yard");
    }
}
