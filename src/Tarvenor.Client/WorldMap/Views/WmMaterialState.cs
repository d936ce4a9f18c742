using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>One sector's copies of the shared materials, which carry its own ground paint and water depth.</summary>
public sealed class WmMaterialState(IStaticSectorData staticSectorData)
{
    public const string SPLATMAP_TEXTURE_NAME = "_SplatMap", DEPTHMAP_TEXTURE_NAME = "_DepthTex";

    static readonly int s_splatMapPropId = Shader.Id(SPLATMAP_TEXTURE_NAME), s_depthMapPropId = Shader.Id(DEPTHMAP_TEXTURE_NAME);

    readonly Dictionary<Material, Material> m_sectorMaterials = [];
    Material? m_waterMaterial;
    bool m_isPlain = WmDetail.IsPlain;

    /// <summary>Materials without ground paint stay shared by all sectors, so that equal doodads are drawn together.</summary>
    public Material GetMaterial(Material shared)
    {
        if (m_sectorMaterials.TryGetValue(shared, out var copy)) return copy;
        if (!shared.Has(s_splatMapPropId)) return shared;
        copy = new(shared);
        copy.Set(s_splatMapPropId, staticSectorData.SplatMapData);
        WmDetail.ApplyTo(copy);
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

    /// <summary>Adapts the copies when the player has changed the quality.</summary>
    public void FollowQuality()
    {
        if (m_isPlain == WmDetail.IsPlain) return;
        m_isPlain = WmDetail.IsPlain;
        foreach (var material in m_sectorMaterials.Values) WmDetail.ApplyTo(material);
    }

    public void Clear()
    {
        m_sectorMaterials.Clear();
        m_waterMaterial = null;
    }
}
