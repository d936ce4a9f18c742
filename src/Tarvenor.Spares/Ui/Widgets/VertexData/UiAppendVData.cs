/*
 * Rewrites the vertices that a graphic has built, adding the data its material switches on.
 * `Modify` reads the switches, measures the graphic's area, swaps in the mesh if there is one, and
 * then writes texture coordinates, tangents and normals. The order matters: the mesh is fitted
 * into the area measured before it, and the normals copy the final positions. Enabling the
 * component on a graphic with the default material logs an error and disables it.
 */
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Widgets.Effects;
using static Tarvenor.Ui.Widgets.VertexData.ShaderKeywords;
using static Tarvenor.Ui.Widgets.VertexData.UiAppendVDataUtil;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Adds the vertex data that a material of the shader "Ui/Fx" asks for (see `ShaderKeywords`) to any graphic.</summary>
public sealed class UiAppendVData : MeshModifier
{
    /// <summary>Applied within the bounds of the graphic's own texture coordinates.</summary>
    [Authored] public Vector2 m_UV0_Scale = Vector2.One, m_UV0_Offset;
    /// <summary>Applied to the normalized position, which is (0, 0) at the top left; with a mesh, at the bottom left.</summary>
    [Authored] public Vector2 m_UV1_Scale = Vector2.One, m_UV1_Offset;
    [Authored] public Color m_Color2 = Color.White;
    [Authored] public float m_Mask_Radius, m_Mask_Hardness;
    /// <summary>Replaces the graphic's geometry, fitted into its bounds.</summary>
    [Authored] public Mesh? m_overrideWithMesh;
    /// <summary>Maps texture coordinates from 0 to 1 into the atlas rectangle of the image's sprite.</summary>
    [Authored] public bool m_rescaleMeshUV0ToAtlasCoords;
    readonly ShaderFeatures m_shaderFeatures = new();

    /// <summary>
    /// With bounds from 0.2 to 0.6 in x, 0.3 normalizes to 0.25; a scale of 2 makes it 0.5, which
    /// is 0.4 within the bounds.
    /// </summary>
    public Vector2 TransformUv0(Vector2 uv, in BoundsData bounds) => bounds.Denormalize(bounds.Normalize(uv) * m_UV0_Scale + m_UV0_Offset);

    protected override void OnEnabled()
    {
        if (Graphic?.Material != Graphic.DefaultMaterial) return;
        Logger.Error(SceneObject, $"Graphic component has no UI_FX material assigned. {SceneObject.Name} AppendVData component will be disabled!");
        Enabled = false;
    }

    protected override void Modify(VertexBuilder v)
    {
        // `ReplaceWithMesh` reads the first vertex's colour to tint the whole mesh, so an empty
        // graphic must stop here.
        if (v.Count == 0) return;
        m_shaderFeatures.PrepareMaterialData(Graphic!.Material, this);
        Graphic.RequireChannels(CHANNELS);
        var area = GetBoundsFromPosition(v);
        if (m_overrideWithMesh.OrNone() is { } mesh) ReplaceWithMesh(v, mesh, area);
        else if (m_shaderFeatures[USE_NORMALIZEDUV]) WriteUv1(v, area, m_UV1_Scale, m_UV1_Offset);
        var uvBounds = GetUV0Bounds(v);
        MapUv0(v.Uv0.AsSpan(), uvBounds);
        WriteTangents(v, uvBounds);
        WriteNormals(v);
    }

    void ReplaceWithMesh(VertexBuilder v, Mesh mesh, in BoundsData area)
    {
        CopyMesh(mesh, v, v.Colors[0], m_shaderFeatures[USE_IMPORTEDMESHCOLOR]);
        var meshBounds = GetBoundsFromPosition(v);
        // Must come before the fitting below, as `meshBounds` describes the unfitted positions.
        // Normalized y counts from the top, so the scale is negated and the offset adapted: with
        // scale 1 and offset 0, the bottom's 1 becomes 0.
        if (m_shaderFeatures[USE_NORMALIZEDUV])
            WriteUv1(v, meshBounds, new(m_UV1_Scale.X, -m_UV1_Scale.Y), new(m_UV1_Offset.X, m_UV1_Scale.Y - m_UV1_Offset.Y));
        // Both bounds count y the same way, so the mesh stays upright; its depth is dropped.
        foreach (ref var position in v.Positions.AsSpan()) position = new(area.Denormalize(meshBounds.Normalize(position.AsVector2())), 0);
    }

    static void WriteUv1(VertexBuilder v, in BoundsData bounds, Vector2 scale, Vector2 offset)
    {
        for (int i = 0; i < v.Count; i++) v.Uv1[i] = bounds.Normalize(v.Positions[i].AsVector2()) * scale + offset;
    }

    void MapUv0(Span<Vector2> uvs, in BoundsData uvBounds)
    {
        if (m_rescaleMeshUV0ToAtlasCoords && Graphic is Image { Sprite: { } sprite })
            RemapUv0ToAtlasCoords(sprite, uvs, m_UV0_Scale, m_UV0_Offset, normalized: true);
        if (m_UV0_Scale == Vector2.One && m_UV0_Offset == Vector2.Zero) return;
        foreach (ref var uv in uvs) uv = TransformUv0(uv, uvBounds);
    }

    void WriteTangents(VertexBuilder v, in BoundsData uvBounds)
    {
        if (!m_shaderFeatures[USE_VERTEXCOLOR2] && !m_shaderFeatures[USE_ATLASCENTERUV]) return;
        // Each vertex gets the same tangent; the second colour wins if both features are on.
        v.Tangents.AsSpan().Fill(m_shaderFeatures[USE_VERTEXCOLOR2]
            ? m_Color2.ToVector4()
            : RescaleTangent(new(GetUvCenterCoordinate(uvBounds), m_Mask_Radius, m_Mask_Hardness), Transform));
        foreach (ref var position in v.Positions.AsSpan()) position.Z = 1;
    }

    void WriteNormals(VertexBuilder v)
    {
        float uniqueOffset = GetUniqueOffset(Transform);
        // The position's x and y fill the normal here, which moves the unique offset from x to z.
        if (m_shaderFeatures[USE_CENTERPOS])
            for (int i = 0; i < v.Count; i++)
            {
                v.Normals[i] = v.Positions[i] with { Z = uniqueOffset };
                v.Positions[i] = v.Positions[i] with { Z = 1 };
            }
        else if (m_shaderFeatures[USE_UNIQUEOFFSET])
            foreach (ref var normal in v.Normals.AsSpan()) normal.X = uniqueOffset;
    }
}
