namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>An image whose simple quad also carries its corners' coordinates in UV1 and a per-image value in the normal's x.</summary>
public sealed class ImageExt : Image
{
    protected override void Build(VertexBuilder v)
    {
        base.Build(v);
        if (Sprite == null || Type != ImageType.Simple) return;
        this.RequireChannels(VertexChannels.Uv1 | VertexChannels.Normal | VertexChannels.Tangent);
        var area = GetDrawingDimensions(PreserveAspect);
        VertexHelperEx.UnitQuad.CopyTo(v.Uv1.AsSpan());
        v.Normals.AsSpan().Fill(new(area.X + area.Max.X + area.Max.Y, 0, 1));
        v.Tangents.AsSpan().Fill(Vector4.UnitZ);
    }
}
