using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Icons;

/// <summary>Draws banners: an icon's glyph in front of a landscape with pyramids in the icon's colour.
/// The left half has no details, because texts are placed there.</summary>
static class BannerPainter
{
    /// <summary>Each banner takes 512 × 192 pixels, including the gap.</summary>
    public const int Width = 504, Height = 184, Gap = 8;

    const float GlyphX = 392, GlyphSize = 176;

    /// <summary>The outline of each layer, and the darkness of its colour. Distant layers are lighter.</summary>
    static readonly (string Outline, float Depth)[] s_land =
    [
        ("M-10 150 L70 84 L150 150 Z", 0.40f), ("M70 84 L150 150 L92 150 Z", 0.52f),
        ("M150 156 L262 52 L374 156 Z", 0.46f), ("M262 52 L374 156 L292 156 Z", 0.6f),
        ("M0 140 C90 118 170 134 260 142 C360 150 440 122 512 132 V192 H0 Z", 0.62f),
        ("M0 168 C120 140 220 172 330 164 C410 158 470 168 512 160 V192 H0 Z", 0.74f),
    ];

    public static void Draw(SKCanvas canvas, Icon icon)
    {
        var tint = Theme.Accents[icon.Accent];
        using (var sky = Ink.Fall(0, Height, tint.Deeper(0.72f), tint.Deeper(0.08f))) canvas.DrawPaint(sky);
        DrawSun(canvas, tint);
        foreach (var (outline, depth) in s_land)
        {
            using var path = SKPath.ParseSvgPathData(outline);
            using var ink = Ink.Plain(tint.Deeper(depth));
            canvas.DrawPath(path, ink);
        }
        canvas.Translate(GlyphX - GlyphSize / 2, (Height - GlyphSize) / 2);
        canvas.Scale(GlyphSize / IconPainter.Size);
        IconPainter.Draw(canvas, icon, plate: false);
    }

    /// <summary>The glow behind the glyph.</summary>
    static void DrawSun(SKCanvas canvas, Color tint)
    {
        const float radius = 150;
        using var glow = new SKPaint();
        glow.Shader = SKShader.CreateRadialGradient(new(GlyphX, Height / 2), radius,
            [Theme.Sand100.Faded(0.75f).ToSkia(), tint.Lighter(0.5f).Faded(0).ToSkia()], SKShaderTileMode.Clamp);
        canvas.DrawCircle(GlyphX, Height / 2, radius, glow);
    }
}
