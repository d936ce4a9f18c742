/*
 * Writes the server's tiles to a file of their own, and puts the mapping, the overview picture,
 * the sector files and the meshes into the client's world map bundle. One WorldFiles instance
 * supplies tiles, picture and sectors, so client and server describe the same land. Meshes come
 * from TileModels and DoodadModels, which don't depend on that instance.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.Content.Maps;

/// <summary>Generates the world: the client's sector files, the meshes of its ground, and the server's file of tiles.</summary>
public sealed class MapCommand : Command
{
    public override string Name => "map";
    public override string Does => "the land of the world map, for client and server";
    public override IReadOnlyList<string> Sources =>
    [
        "src/Tarvenor.Rules/World*.cs", "src/Tarvenor.Engine/Drawing/Meshes/*.cs", "src/Tarvenor.Engine/Assets/MeshFile.cs",
        "src/Tarvenor.Client/WorldMap/Data/Sectors/CompressedMapData.cs", "src/Tarvenor.Client/WorldMap/Data/Sectors/WmStaticSectorData*.cs",
        "src/Tarvenor.Client/WorldMap/Views/Grounds/WmGroundAssets.cs", "src/Tarvenor.Client/WorldMap/Views/Grounds/WmDoodadKind.cs",
        "src/Tarvenor.Client/WorldMap/Views/StrategicMapPicture.cs",
    ];

    public override void Run(Workshop workshop)
    {
        var bundle = workshop.Bundle(WmSerializer.ASSETBUNDLE_WORLDMAP);
        var world = new WorldFiles();
        workshop.Write(WorldTiles.FileName, world.ServerTiles().ToBytes());
        bundle.Add(WmSerializer.DEFAULT_MAP, AssetType.Text, Path.GetFileName(WmSerializer.DEFAULT_MAP), WorldFiles.Mapping());
        bundle.Add(StrategicMapPicture.PATH, AssetType.Texture, Path.GetFileName(StrategicMapPicture.PATH), world.Overview());

        // Sectors are computed in parallel, so Sector must tolerate concurrent calls. The loop
        // body runs on the calling thread alone, and files arrive in no fixed order.
        foreach (var (file, type, bytes) in Enumerable.Range(0, WorldFiles.SectorCount).AsParallel().SelectMany(world.Sector))
            bundle.Add(WmSerializer.DEFAULT_RESOURCE_DIR + file, type, file, bytes);
        // The directory is cut off by length without a check, so each model path has to start with
        // DEFAULT_RESOURCE_DIR.
        foreach (var (path, builder) in TileModels.All().Concat(DoodadModels.All()))
            bundle.Add(path, AssetType.Mesh, path[WmSerializer.DEFAULT_RESOURCE_DIR.Length..] + ".mesh", MeshFile.Write(builder.ToMesh(path)));
    }
}
