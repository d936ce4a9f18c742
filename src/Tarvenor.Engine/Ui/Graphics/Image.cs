namespace Tarvenor.Engine;

/// <summary>An image with a sprite, or with a plain colour.</summary>
public class Image : Graphic
{
    [field: Authored] public Sprite? Sprite { get => field.OrNone(); set => Change(ref field, value); }
    [field: Authored] public ImageType Type { get; set => Change(ref field, value); }
    /// <summary>Keeps the sprite's aspect ratio, at the largest size that fits. Applies to simple and filled images.</summary>
    [field: Authored] public bool PreserveAspect { get; set => Change(ref field, value); }
    /// <summary>False to draw only the border of a sliced or tiled image.</summary>
    [field: Authored] public bool FillCenter { get; set => Change(ref field, value); } = true;
    [field: Authored] public FillMethod FillMethod { get; set => Change(ref field, value); }
    [field: Authored] public FillOrigin FillOrigin { get; set => Change(ref field, value); }
    [field: Authored] public bool FillClockwise { get; set => Change(ref field, value); } = true;
    /// <summary>From 0 to 1.</summary>
    [field: Authored] public float FillAmount { get; set => Change(ref field, Maths.Clamp01(value)); } = 1;

    public override Texture? MainTexture => Sprite?.Texture.OrNone();

    protected override void Build(VertexBuilder v)
    {
        switch (Type)
        {
            case ImageType.Sliced when Sprite != null: ImageMeshes.Slice(v, Area, Sprite, Color, FillCenter); break;
            case ImageType.Tiled when Sprite != null: ImageMeshes.Tile(v, Area, Sprite, Color, FillCenter); break;
            case ImageType.Filled: ImageMeshes.Fill(v, DrawnArea, Uv, Color, this); break;
            default: v.AddQuad(DrawnArea.Min, DrawnArea.Max, Uv.Min, Uv.Max, Color); break;
        }
    }

    internal override bool KeepsArea => Type == ImageType.Filled;

    Rect Uv => Sprite?.OuterUv ?? default;
    Rect DrawnArea => GetDrawingDimensions(PreserveAspect);

    /// <summary>Returns the area that is covered by the sprite's pixels, without its transparent margins.</summary>
    public Rect GetDrawingDimensions(bool preserveAspect)
    {
        var area = Area;
        if (Sprite is not { Size: { X: > 0, Y: > 0 } size } sprite) return area;
        if (preserveAspect) area = Fit(area, size.X / size.Y, OwnRect.Pivot);
        if (sprite.Margins == default) return area;
        var margins = sprite.Margins;
        return Rect.FromMinMax(
            area.Min + area.Size * new Vector2(margins.Left, margins.Bottom) / size,
            area.Max - area.Size * new Vector2(margins.Right, margins.Top) / size);
    }

    static Rect Fit(Rect area, float aspect, Vector2 pivot)
    {
        var size = aspect * area.Height > area.Width ? new Vector2(area.Width, area.Width / aspect) : new Vector2(area.Height * aspect, area.Height);
        return new(area.Min + (area.Size - size) * pivot, size);
    }
}
