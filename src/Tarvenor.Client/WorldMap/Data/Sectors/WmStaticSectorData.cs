/*
 * Holds one sector's grid, the paths of its splat map and water texture, and the textures and
 * material state that go with them. `Serialize` both reads and writes, and on reading it fills in
 * the grid and the paths. `LoadTextures` needs those paths, so it comes after reading.
 * `UnloadAssets` drops the loaded content but keeps the paths, so the textures can be loaded
 * again, while the grid must be read anew.
 */
using Tarvenor.Net.Serialization;
using Tarvenor.Services.Assets;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// <summary>The content of a sector file.</summary>
public sealed class WmStaticSectorData : IStaticSectorData, ITvSerializable, IRefersToTextures
{
    public const string SECTOR_HEADER_POSTFIX = "_header", DEFAULT_EXTENSION = ".bytes";

    ushort m_version = 1;
    string m_splatMapAssetPath, m_waterTextureAssetPath;

    public WmStaticSectorData() : this(new WmGridData(), "", "") { }

    public WmStaticSectorData(IGridData gridData, string splatMapAssetPath, string waterTextureAssetPath)
    {
        GridData = gridData;
        m_splatMapAssetPath = splatMapAssetPath;
        m_waterTextureAssetPath = waterTextureAssetPath;
        MaterialState = new(this);
    }

    public IGridData GridData { get; private set; }
    public WmMaterialState MaterialState { get; private set; }
    public Texture? SplatMapData { get; private set; }
    public Texture? WaterDepthMap { get; private set; }
    public IReadOnlyList<string> TexturePaths => [m_splatMapAssetPath, m_waterTextureAssetPath];

    public static string GetHeaderFilename(string sectorName) => $"{sectorName}{SECTOR_HEADER_POSTFIX}{DEFAULT_EXTENSION}";

    public void Serialize(SerializerBase serializer, ushort version)
    {
        // The version stored in the data, not the `version` argument, decides how the grid is
        // read. It is kept, so a later write stores the same number.
        m_version = serializer.SerializeUShort(m_version);
        m_splatMapAssetPath = InMapFolder(serializer.SerializeString(m_splatMapAssetPath));
        m_waterTextureAssetPath = InMapFolder(serializer.SerializeString(m_waterTextureAssetPath));
        if (serializer.IsReading) GridData = new WmGridData();
        GridData.Serialize(serializer, m_version);
    }

    public void LoadTextures()
    {
        SplatMapData = ResourceSerializer.LoadAsset<Texture>(m_splatMapAssetPath, WmSerializer.ASSETBUNDLE_WORLDMAP);
        WaterDepthMap = ResourceSerializer.LoadAsset<Texture>(m_waterTextureAssetPath, WmSerializer.ASSETBUNDLE_WORLDMAP);
        // The material state is built from this object, so it is made again once both textures are
        // set.
        UpdateMaterialState();
    }

    /// <summary>Frees the grid, the materials and both textures, also on the GPU.</summary>
    public void UnloadAssets()
    {
        GridData = new WmGridData();
        MaterialState.Clear();
        if (AssetLoader.IsInitialized)      // not while the program ends
            foreach (string path in TexturePaths) AssetLoader.Instance.UnloadAsset(path, WmSerializer.ASSETBUNDLE_WORLDMAP);
        SplatMapData?.Recycle();
        WaterDepthMap?.Recycle();
        SplatMapData = null;
        WaterDepthMap = null;
    }

    void UpdateMaterialState()
    {
        MaterialState.Clear();
        MaterialState = new(this);
    }

    /// <summary>
    /// Keeps only the file name: `old\maps\splat.png` becomes the resource folder plus `splat.png`.
    /// Backslashes are replaced first because `Path.GetFileName` splits on them only on Windows.
    /// </summary>
    static string InMapFolder(string path) => WmSerializer.DEFAULT_RESOURCE_DIR + Path.GetFileName(path.Replace('\\', '/'));
}
