using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>What the graphics and modifiers for the shaders "Ui/Fx" and "Ui/Morph" share.</summary>
public static class UiAppendVDataUtil
{
    public const VertexChannels CHANNELS = VertexChannels.Uv1 | VertexChannels.Normal | VertexChannels.Tangent;

    const float OFFSET_SCATTER = 340.64f, OFFSET_RANGE = 10;

    /// <summary>The bounds of the positions, with the origin at the top left.</summary>
    public static BoundsData GetBoundsFromPosition(VertexBuilder v) => BoundsData.FromTopLeft(v.PositionBounds());

    /// <summary>The bounds of the first texture coordinates, with the origin at the top left.</summary>
    public static BoundsData GetUV0Bounds(VertexBuilder v) => BoundsData.FromTopLeft(VertexStreams.BoundsOf(v.Uv0.AsSpan()));

    public static Vector2 GetUvCenterCoordinate(in BoundsData uvBounds) => uvBounds.Denormalize(new(0.5f));

    /// <summary>A value from -5 to 5 that differs between graphics at different places.</summary>
    public static float GetUniqueOffset(Transform transform) =>
        Maths.Repeat((transform.Position.X + transform.Position.Y) * OFFSET_SCATTER, OFFSET_RANGE) - OFFSET_RANGE / 2;

    /// <summary>Scales y and z by how much the transform's x scale exceeds its scale on these axes. An axis of scale 0 is left alone.</summary>
    public static Vector4 RescaleTangent(Vector4 tangent, Transform transform)
    {
        var scale = transform.WorldScale;
        return tangent * new Vector4(1, scale.Y == 0 ? 1 : scale.X / scale.Y, scale.Z == 0 ? 1 : scale.X / scale.Z, 1);
    }

    /// <summary>Scales and offsets texture coordinates within the sprite's rectangle in its atlas.</summary>
    /// <param name="normalized">The coordinates run from 0 to 1 rather than over the sprite's rectangle.</param>
    public static void RemapUv0ToAtlasCoords(Sprite sprite, Span<Vector2> uvs, Vector2 scale, Vector2 offset, bool normalized)
    {
        var atlas = BoundsData.FromBottomLeft(sprite.OuterUv);
        foreach (ref var uv in uvs) uv = atlas.Denormalize((normalized ? uv : atlas.Normalize(uv)) * scale + offset);
    }

    /// <summary>Replaces the builder's contents with the mesh's positions, first texture coordinates and triangles.</summary>
    /// <param name="useMeshColors">Only counts if the mesh has a colour for each vertex.</param>
    public static void CopyMesh(Mesh mesh, VertexBuilder v, Color32 color, bool useMeshColors)
    {
        v.FastClear();
        useMeshColors &= mesh.Colors.Length == mesh.VertexCount;
        var uvs = mesh.Uv(0);
        for (int i = 0; i < mesh.VertexCount; i++)
            v.AddVertex(new(mesh.Vertices[i], useMeshColors ? mesh.Colors[i] : color, i < uvs.Length ? uvs[i] : default));
        for (int part = 0; part < mesh.SubMeshCount; part++) v.Indices.AddRange(mesh.Triangles(part));
    }
}
