using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Draws a mesh that has exactly one blend shape, and passes the shape's offsets to the shader "Ui/Morph", which animates them.</summary>
public sealed class UiAppendVDataMeshMorpher : SpriteMeshGraphic
{
    /// <summary>The phase of the animation, from 0 to 255.</summary>
    [Authored] public float m_fxAngle;

    protected override void Build(VertexBuilder v)
    {
        if (m_Sprite.OrNone() is not { } sprite || m_overrideWithMesh.OrNone() is not { BlendShapeCount: 1 } mesh) return;
        this.RequireChannels(VertexChannels.Uv1 | VertexChannels.Normal);
        UiAppendVDataUtil.CopyMesh(mesh, v, Color, useMeshColors: false);
        BoundsData source = BoundsOf(mesh), area = BoundsData.FromBottomLeft(Area);
        var offsets = mesh.BlendShape(0);
        for (int i = 0; i < v.Count; i++)
        {
            v.Positions[i] = new(area.Denormalize(source.Normalize(v.Positions[i].AsVector2())), v.Positions[i].Z - mesh.Bounds.Min.Z);
            v.Uv1[i] = offsets[i].AsVector2();
            v.Normals[i] = new(offsets[i].Z, 1, 1);
            if (mesh.Colors.Length == v.Count) v.Colors[i] = Pack(v.Uv0[i], weight: mesh.Colors[i].R);
        }
        UiAppendVDataUtil.RemapUv0ToAtlasCoords(sprite, v.Uv0.AsSpan(), m_UV0_Scale, m_UV0_Offset, normalized: true);
    }

    /// <summary>The vertex colour carries data for the shader instead of a tint.</summary>
    Color32 Pack(Vector2 meshUv, byte weight) => new((byte)(int)m_fxAngle, (byte)(int)(meshUv.X * 255), (byte)(int)(meshUv.Y * 255), weight);
}
