/*
 * Builds its geometry from the override mesh, or else from the sprite's mesh, stretched over the
 * graphic's rectangle. `Build` reads the material's switches into `m_shaderFeatures`, copies the
 * mesh, fills the tangents, maps the texture coordinates for the sprite, and last fits the
 * positions, writing UV1 and normals in the same pass. Without a sprite it stops before adding
 * anything, even if a mesh is set.
 */
using Tarvenor.Ui.Widgets.Effects;
using static Tarvenor.Ui.Widgets.VertexData.ShaderKeywords;
using static Tarvenor.Ui.Widgets.VertexData.UiAppendVDataUtil;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Draws a mesh, or the sprite's own shape, with the vertex data that a material of the shader "Ui/Fx" asks for (see `ShaderKeywords`).</summary>
public sealed class UiAppendVDataRenderer : SpriteMeshGraphic
{
    /// <summary>The source's texture coordinates run from 0 to 1 rather than over the sprite's rectangle in its atlas.</summary>
    [Authored] public bool m_rescaleMeshUV0ToAtlasCoords;
    /// <summary>Applied to the normalized position, which is (0, 0) at the bottom left.</summary>
    [Authored] public Vector2 m_UV1_Scale = Vector2.One, m_UV1_Offset;
    [Authored] public Color m_Color2 = Color.White;
    [Authored] public float m_Mask_Radius, m_Mask_Hardness;
    readonly ShaderFeatures m_shaderFeatures = new();

    protected override void Build(VertexBuilder v)
    {
        if (m_Sprite.OrNone() is not { } sprite) return;
        m_shaderFeatures.PrepareMaterialData(Material, this);
        this.RequireChannels(CHANNELS);
        var mesh = m_overrideWithMesh.OrNone() ?? sprite.Mesh;
        CopyMesh(mesh, v, Color, m_shaderFeatures[USE_IMPORTEDMESHCOLOR]);
        if (m_shaderFeatures[USE_VERTEXCOLOR2] || m_shaderFeatures[USE_ATLASCENTERUV]) v.Tangents.AsSpan().Fill(GetTangent(GetUV0Bounds(v)));
        RemapUv0ToAtlasCoords(sprite, v.Uv0.AsSpan(), m_UV0_Scale, m_UV0_Offset, m_rescaleMeshUV0ToAtlasCoords);
        FitIntoArea(v, BoundsOf(mesh));
    }

    Vector4 GetTangent(in BoundsData uvBounds)
    {
        // The two features want the same channel, so with both on the tangent is 1 throughout and
        // carries neither.
        if (m_shaderFeatures[USE_VERTEXCOLOR2] && m_shaderFeatures[USE_ATLASCENTERUV]) return Vector4.One;
        var tangent = m_shaderFeatures[USE_VERTEXCOLOR2] ? m_Color2.ToVector4() : new(GetUvCenterCoordinate(uvBounds), m_Mask_Radius, m_Mask_Hardness);
        return RescaleTangent(tangent, Transform);
    }

    void FitIntoArea(VertexBuilder v, in BoundsData source)
    {
        var area = BoundsData.FromBottomLeft(Area);
        float uniqueOffset = GetUniqueOffset(Transform);
        bool hasTangentOrNormal = m_shaderFeatures[USE_VERTEXCOLOR2] || m_shaderFeatures[USE_ATLASCENTERUV]
            || m_shaderFeatures[USE_CENTERPOS] || m_shaderFeatures[USE_UNIQUEOFFSET];
        for (int i = 0; i < v.Count; i++)
        {
            // An x of 0 in a mesh from -1 to 1 has the share 0.5, which is 100 in an area from 0
            // to 200. Each axis scales alone, so the mesh's proportions are not kept.
            Vector2 share = source.Normalize(v.Positions[i].AsVector2()), position = area.Denormalize(share);
            v.Positions[i] = new(position, hasTangentOrNormal ? 1 : 0);
            if (m_shaderFeatures[USE_NORMALIZEDUV]) v.Uv1[i] = share * m_UV1_Scale + m_UV1_Offset;
            // The position takes the normal's x and y, so the unique offset goes into z; without
            // it, the offset is in x.
            if (m_shaderFeatures[USE_CENTERPOS]) v.Normals[i] = new(position, uniqueOffset);
            else if (m_shaderFeatures[USE_UNIQUEOFFSET]) v.Normals[i] = new(uniqueOffset, 1, 1);
        }
    }
}
