/*
 * Creates antialiased paints from the project's colours. Each call returns a new SKPaint, which
 * the caller owns and should dispose.
 */
using SkiaSharp;

namespace Tarvenor.Content.Drawing;

/// <summary>Short forms for SkiaSharp paints.</summary>
static class Ink
{
    public static SKColor ToSkia(this Color color)
    {
        Color32 bytes = color;
        return new(bytes.R, bytes.G, bytes.B, bytes.A);
    }

    public static SKPaint Plain(Color color) => new() { IsAntialias = true, Color = color.ToSkia() };

    public static SKPaint Stroke(Color color, float width) =>
        new() { IsAntialias = true, Color = color.ToSkia(), Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>
    /// A vertical gradient, since both points have x = 0. Clamp continues the end colours above top
    /// and below foot.
    /// </summary>
    public static SKPaint Fall(float top, float foot, Color topColor, Color footColor) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(new(0, top), new(0, foot), [topColor.ToSkia(), footColor.ToSkia()], SKShaderTileMode.Clamp),
    };
}
