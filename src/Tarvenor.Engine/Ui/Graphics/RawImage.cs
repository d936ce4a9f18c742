/*
 * Draws one quad over the graphic's area, with UvRect choosing the part of the texture, which is
 * stretched to fit without regard to its aspect ratio.
 */
namespace Tarvenor.Engine;

/// <summary>Draws a whole texture or a part of it.</summary>
public class RawImage : Graphic
{
    [field: Authored] public Texture? Texture { get; set => Change(ref field, value); }
    [field: Authored] public Rect UvRect { get; set => Change(ref field, value); } = new(0, 0, 1, 1);

    public override Texture? MainTexture => Texture.OrNone();

    protected override void Build(VertexBuilder v)
    {
        var rect = Area;
        v.AddQuad(rect.Min, rect.Max, UvRect.Min, UvRect.Max, Color);
    }
}
