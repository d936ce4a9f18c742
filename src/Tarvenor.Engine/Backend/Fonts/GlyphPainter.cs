/*
 * Turns one glyph at a time into RGBA pixels in a shared buffer. Paint clears the buffer, lets
 * Skia draw the letter's outline or its picture into it, then strengthens light letters through a
 * table. Both drawing methods flip Skia's downward y axis, so that the rows run from bottom to
 * top.
 */
using SkiaSharp;

namespace Tarvenor.Engine;

/// <summary>Renders glyphs as white letters or coloured pictures, with premultiplied alpha. Rows are ordered from bottom to top.</summary>
static unsafe class GlyphPainter
{
    /// <summary>The gamma correction for the edges of light text.</summary>
    const double LIGHT = 1 / 1.8;

    /// <summary>
    /// 128 becomes 174, while 0 and 255 stay, so only partly covered edges get stronger.
    /// </summary>
    static readonly byte[] s_stronger = [.. Enumerable.Range(0, 256).Select(c => (byte)Math.Round(255 * Math.Pow(c / 255.0, LIGHT)))];
    static readonly SKPaint s_fill = new() { IsAntialias = true, Color = SKColors.White };

    static byte[] s_room = [];

    /// <summary>Returns RGBA pixels, which are valid until the next call.</summary>
    public static ReadOnlySpan<byte> Paint(in GlyphLook look, PixelRect area)
    {
        int size = area.Width * area.Height * 4;
        if (s_room.Length < size) s_room = new byte[size];
        var pixels = s_room.AsSpan(0, size);
        // The buffer may still hold the last glyph, and Skia blends over what is there.
        pixels.Clear();
        fixed (byte* first = pixels)
        {
            var info = new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)first);
            var place = look.Placement(area);
            // Matrix3x2 multiplies row vectors and SKMatrix column vectors, so M21, the slant,
            // goes into the x skew.
            surface.Canvas.SetMatrix(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
            if (look.Face.HasPictures) PaintPicture(surface.Canvas, look);
            else PaintLetter(surface.Canvas, look);
            surface.Canvas.Flush();
        }
        // White premultiplied pixels have four equal channels, and one table keeps them equal. It
        // would distort the colours of a picture.
        if (look.IsLight && !look.Face.HasPictures)
            foreach (ref byte part in pixels) part = s_stronger[part];
        return pixels;
    }

    static void PaintLetter(SKCanvas canvas, in GlyphLook look)
    {
        using var font = new SKFont(look.Face.Typeface, look.PixelSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
        using var shape = font.GetGlyphPath((ushort)look.Glyph);
        if (shape == null) return;
        canvas.Scale(1, -1);
        canvas.DrawPath(shape, s_fill);
        if (look.PixelOutline <= 0) return;
        // A stroke is centred on the contour, so only half of it lies outside: an outline of 1.5
        // pixels needs a stroke of 3.
        using var edge = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.White,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 2 * look.PixelOutline,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, edge);
    }

    static void PaintPicture(SKCanvas canvas, in GlyphLook look)
    {
        using var image = SKImage.FromEncodedData(look.Face.PictureOf(look.Glyph));
        if (image == null) return;
        var ink = look.Face.Ink(look.Glyph);
        canvas.Scale(1, -1);
        // With Y -0.2, height 1 and size 20, the top is -16 and the bottom 4, which the flip turns
        // into 16 above and 4 below the baseline.
        canvas.DrawImage(image,
            new SKRect(ink.X * look.PixelSize, -(ink.Y + ink.Height) * look.PixelSize, (ink.X + ink.Width) * look.PixelSize, -ink.Y * look.PixelSize),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
