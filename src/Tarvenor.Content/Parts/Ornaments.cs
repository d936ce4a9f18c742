using SkiaSharp;
using Tarvenor.Content.Drawing;

namespace Tarvenor.Content.Parts;

/// <summary>Small white decorations for interface parts, which are tinted where they are used.</summary>
static class Ornaments
{
    const int Gap = 4, PixelsPerUnit = 2;

    /// <summary>Path, size in units, outline.</summary>
    static readonly (string Path, int Width, int Height, string Outline)[] s_all =
    [
        // the stepped corner of panels, which is rotated for the other corners
        ("ornaments/corner", 20, 20, "M0 4.8 Q0 0 4.8 0 H19.2 V4 H12 V8 H8 V12 H4 V19.2 H0 Z"),
        // the band below a panel's header
        ("ornaments/teeth", 16, 8, "M0 0 H16 L8 8 Z"),
        // the tips of speech bubbles and tooltips
        ("ornaments/tail_left", 16, 20, "M16 0 L0 6 L16 20 Z"),
        ("ornaments/tail_right", 16, 20, "M0 0 L16 6 L0 20 Z"),
        ("ornaments/tail_down", 28, 16, "M0 0 H28 L14 16 Z"),
        // the frame of a selected tile, which is scaled with it
        ("ornaments/ring", 104, 104,
            "M26 0 H78 A26 26 0 0 1 104 26 V78 A26 26 0 0 1 78 104 H26 A26 26 0 0 1 0 78 V26 A26 26 0 0 1 26 0 Z "
                + "M26 4 A22 22 0 0 0 4 26 V78 A22 22 0 0 0 26 100 H78 A22 22 0 0 0 100 78 V26 A22 22 0 0 0 78 4 Z"),
    ];

    public static IEnumerable<Picture> All => s_all.Select(o => new Picture(
        o.Path, o.Width * PixelsPerUnit, o.Height * PixelsPerUnit, canvas => Draw(canvas, o.Outline), new() { PixelsPerUnit = PixelsPerUnit }, Gap));

    static void Draw(SKCanvas canvas, string outline)
    {
        canvas.Scale(PixelsPerUnit);
        using var path = SKPath.ParseSvgPathData(outline);
        using var white = Ink.Plain(Color.White);
        canvas.DrawPath(path, white);
    }
}
