/*
 * Lays one flat plane over a sector and colours it; Initialize has to run before UpdateColors,
 * which writes to whatever material the renderer then holds.
 */
namespace Tarvenor.WorldMap.Views;

/// <summary>The water plane of one sector.</summary>
public sealed class WmWater : Component
{
    /// <summary>Closes hairline gaps between neighbouring planes.</summary>
    public const float WATER_PRECISIONFIX_SCALE = 1.0001f;

    static readonly int s_brightColorPropertyId = Shader.Id("_Color"), s_darkColorPropertyId = Shader.Id("_Color2"),
        s_cloudColorPropertyId = Shader.Id("_ColorClouds");

    [Authored] public MeshRenderer m_meshRenderer;
    /// <summary>Without a depth map it shows deep water everywhere.</summary>
    [Authored] public Material m_material;

    /// <summary>
    /// m_material is both the input from which materialState gets a water material and the fallback
    /// when there is no state or it returns null.
    /// </summary>
    public void Initialize(WmMaterialState? materialState) => m_meshRenderer.SharedMaterial = materialState?.GetWaterMaterial(m_material) ?? m_material;

    public void SetSize(Vector2 centre, float width, float height)
    {
        // The map's second axis is the scene's Z; the plane keeps the Y it was built with.
        Transform.LocalPosition = new(centre.X, Transform.LocalPosition.Y, centre.Y);
        // A width of 100 becomes 100.01, so neighbours overlap slightly.
        Transform.LocalScale = new Vector3(width, height, height) * WATER_PRECISIONFIX_SCALE;
    }

    public void UpdateColors(Color bright, Color dark, Color cloud)
    {
        var material = m_meshRenderer.SharedMaterial!;
        material.Set(s_brightColorPropertyId, bright);
        material.Set(s_darkColorPropertyId, dark);
        material.Set(s_cloudColorPropertyId, cloud);
        WmDetail.ApplyTo(material);
    }
}
