/*
 * Turns each shape of the theme into a small square sprite whose corners keep their size when it
 * is stretched. Of calculates the border and the size in pixels, and Draw paints in units. Sorting
 * by ordinal path keeps the sequence independent of the theme's order and the system's culture.
 */
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Parts;

/// <summary>The shapes of the theme in white. They are as small as possible, with two pixels between the borders.</summary>
static class ShapePictures
{
    const int Middle = 2, Gap = 4;

    public static IEnumerable<Picture> All => Theme.Shapes.OrderBy(s => s.Path, StringComparer.Ordinal).Select(Of);

    static Picture Of(Shape shape)
    {
        // Rounding up keeps the corner whole: a border of 10.5 units at 2 pixels per unit gives
        // 21, and a side of 2 * 21 + 2 = 44.
        int border = (int)MathF.Ceiling(shape.Border * shape.PixelsPerUnit), side = 2 * border + Middle;
        var settings = new SpriteSettings { Border = new(border, border, border, border), PixelsPerUnit = shape.PixelsPerUnit };
        return new(shape.Path, side, side, canvas => Draw(canvas, shape, side / shape.PixelsPerUnit), settings, Gap);
    }

    static void Draw(SKCanvas canvas, Shape shape, float side)
    {
        canvas.Scale(shape.PixelsPerUnit);
        var box = SKRect.Create(shape.Spread, shape.Spread, side - 2 * shape.Spread, side - 2 * shape.Spread);
        using var paint = shape.Line > 0 ? Ink.Stroke(Color.White, shape.Line) : Ink.Plain(Color.White);
        if (shape.Blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shape.Blur);
        // A stroke is centred on its path. Moving the path inwards by half the line, and reducing
        // the radius equally, keeps the outer edge on the box.
        box.Inflate(-shape.Line / 2, -shape.Line / 2);
        canvas.DrawRoundRect(box, shape.Radius - shape.Line / 2, shape.Radius - shape.Line / 2, paint);
    }
}
