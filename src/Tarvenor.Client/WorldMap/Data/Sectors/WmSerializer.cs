/*
 * Loads the sector mapping in two steps: Read fetches an asset and parses it into a wire message,
 * then ConvertProtobuf2GameData checks that message and builds a WmSectorMapping from it.
 * ReadSectors joins the two and turns the failures they expect into a log entry and false; other
 * exceptions pass through to the caller.
 */
using System.Diagnostics.CodeAnalysis;
using Tarvenor.Proto;
using Tarvenor.Services.Assets;

namespace Tarvenor.WorldMap.Data;

/// <summary>Reads the file that says which sector file lies where. A missing or damaged file is logged and answers false.</summary>
public static class WmSerializer
{
    public const int MAP_SECTORS_VERSION = 1, MAP_DATA_VERSION = 1;
    public const string DEFAULT_RESOURCE_DIR = "Assets/Content/WorldMap/";
    public const string DEFAULT_MAP = DEFAULT_RESOURCE_DIR + "worldmap_5x5.mapping.bytes";
    public const string ASSETBUNDLE_WORLDMAP = AssetBundleConstants.WORLDMAP_ASSET_BUNDLE;

    /// <summary>Local tile indices and global coordinates are 16 bits wide.</summary>
    const int MAX_SECTOR_DIMENSION = 8, MAX_DIMENSION = 255;

    public static bool ReadSectorsSync([NotNullWhen(true)] out WmSectorMapping? sectorMapping) => ReadSectors(DEFAULT_MAP, out sectorMapping);

    public static bool ReadSectors(string path, [NotNullWhen(true)] out WmSectorMapping? sectorMapping)
    {
        sectorMapping = null;
        if (!Read<Shr.MapSectors>(path, out var sectors)) return false;
        try
        {
            ConvertProtobuf2GameData(sectors, out sectorMapping);
            return true;
        }
        catch (InvalidDataException e)
        {
            ResourceSerializer.LogUnreadable(path, e.Message);
            // The conversion may already have assigned a partly filled mapping before a bad index
            // made it throw, so it is cleared here.
            sectorMapping = null;
            return false;
        }
    }

    public static bool Read<T>(string path, [NotNullWhen(true)] out T? container) where T : WireMessage, new()
    {
        try
        {
            var asset = ResourceSerializer.LoadAsset<TextAsset>(path, ASSETBUNDLE_WORLDMAP) ?? throw new FileNotFoundException("it is missing");
            // The bytes are parsed before the finally block unloads the asset.
            container = WireMessage.Read<T>(asset.Bytes);
            return true;
        }
        catch (Exception e) when (e is WireException or FileNotFoundException)
        {
            ResourceSerializer.LogUnreadable(path, e.Message);
            container = null;
            return false;
        }
        finally
        {
            // Runs on success and failure alike, even if the asset was missing.
            AssetLoader.Instance.UnloadAsset(path, ASSETBUNDLE_WORLDMAP);
        }
    }

    /// <summary>Throws InvalidDataException for a message that describes no usable map.</summary>
    public static void ConvertProtobuf2GameData(Shr.MapSectors mapSectors, out WmSectorMapping mapping)
    {
        // These limits keep later casts to ushort exact: 255 * 255 sectors and 255 << 8 = 65280
        // tiles a side both fit, while 256 << 8 would wrap to 0.
        if (mapSectors is not { dimension: > 0 and <= MAX_DIMENSION, sectorDimension: > 0 and <= MAX_SECTOR_DIMENSION })
            throw new InvalidDataException($"there is no map of {mapSectors.dimension} sectors a side with 2^{mapSectors.sectorDimension} tiles each");
        // The two lists are parallel: sector[i] is the file for position index[i]. Surplus file
        // names are ignored.
        if (mapSectors.index.Count == 0 || mapSectors.sector.Count < mapSectors.index.Count)
            throw new InvalidDataException($"it names {mapSectors.sector.Count} files for {mapSectors.index.Count} sectors");

        mapping = new((ushort)mapSectors.dimension, (ushort)mapSectors.sectorDimension) { EnvironmentRadius = mapSectors.environmentRadius };
        for (int i = 0; i < mapSectors.index.Count; i++)
        {
            int index = mapSectors.index[i];
            // The cast to uint also rejects negative indices. Positions that the message leaves
            // out keep a null file, and for a repeated one the last entry wins.
            if ((uint)index >= mapping.SectorCount) throw new InvalidDataException($"sector {index} lies outside the map");
            mapping.SetSector((ushort)index, mapSectors.sector[i]);
        }
    }
}
