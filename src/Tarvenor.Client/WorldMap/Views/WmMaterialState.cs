using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// One sector's copies of the shared materials, which carry its own ground paint and water depth.
public sealed class WmMaterialState(IStaticSectorData staticSectorData)
{
    public const string SPLATMAP_TEXTURE_NAME = "_SplatMap", DEPTHMAP_TEXTURE_NAME = "_DepthTex";

    static readonly int s_splatMapPropId = Shader.Id(SPLATMAP_TEXTURE_NAME), s_depthMapPropId = Shader.Id(DEPTHMAP_TEXTURE_NAME);

    readonly Dictionary<Material, Material> m_sectorMaterials = [];
    Material? m_waterMaterial;

    /// Materials without ground paint stay shared by all sectors, so that equal doodads are drawn together.
    public Material GetMaterial(Material shared)
    {
        if (m_sectorMaterials.TryGetValue(shared, out var copy)) return copy;
        if (!shared.Has(s_splatMapPropId)) return shared;
        copy = new(shared);
        copy.Set(s_splatMapPropId, staticSectorData.SplatMapData);
        m_sectorMaterials.Add(shared, copy);
        return copy;
    }

    public Material GetWaterMaterial(Material shared)
    {
        if (m_waterMaterial != null) return m_waterMaterial;
        m_waterMaterial = new(shared);
        m_waterMaterial.Set(s_depthMapPropId, staticSectorData.WaterDepthMap);
        return m_waterMaterial;
    }

    public void Clear()
    {
        m_sectorMaterials.Clear();
        m_waterMaterial = null;
    }
}
