/*
 * Describes each picture as vector outlines and hands it on as a Picture with a size, settings and
 * a draw callback. DrawLotus leaves the painting to IconPainter, while DrawTreasure goes through
 * the table s_treasure from first to last. The order of that table is the depth order, since each
 * entry covers what was painted before it.
 */
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Content.Icons;

namespace Tarvenor.Content.Parts;

/// <summary>The two large illustrations of the interface: the lotus of the logo, and an open treasure chest.</summary>
static class Festive
{
    public const string Lotus = "M64 98 C30 94 24 68 24 54 C38 56 46 62 50 70 C46 48 56 32 64 22 C72 32 82 48 78 70 C82 62 90 56 104 54 C104 68 98 94 64 98 Z";
    /// <summary>
    /// These three are painted twice: first as dark strokes 14 wide, then as fills that cover the
    /// inner half, which leaves an edge of 7 units around the chest.
    /// </summary>
    const string Lid = "M32 104 C30 40 72 22 120 22 C168 22 210 40 208 104 Z", Chest = "M26 110 H214 L204 212 H36 Z", Rim = "M18 104 H222 V124 H18 Z";

    /// <summary>The outline, the colours at the top and at the bottom, and the width of the stroke.</summary>
    static readonly (string Outline, string Top, string Foot, float Line)[] s_treasure =
    [
        (Lid, "#0A1230", "", 14), (Chest, "#0A1230", "", 14), (Rim, "#0A1230", "", 14),
        (Lid, "#FFE08A", "#C98A1C", 0),
        ("M48 104 C48 56 82 40 120 40 C158 40 192 56 192 104 Z", "#8A3F22", "#FFC24A", 0),
        ("M40 116 C52 84 78 92 90 74 C104 56 134 56 148 74 C162 90 190 86 200 116 Z", "#FFF3B8", "#F2A92B", 0),
        .. new[] { (84, 94), (118, 76), (150, 92), (102, 102), (172, 104), (64, 106), (134, 104) }.SelectMany(at => Coin(at.Item1, at.Item2)),
        ("M118 58 L134 76 L118 96 L102 76 Z", "#B8FFF5", "#1FA79C", 0), ("M166 74 L178 86 L166 102 L154 86 Z", "#FFC2CB", "#D9455F", 0),
        (Chest, "#B5673A", "#7C4024", 0), ("M120 110 H214 L204 212 H120 Z", "#A45A31", "#6A341D", 0), ("M32 146 H208 M34 180 H206", "#5C2D1A", "", 4),
        ("M26 110 H60 L64 212 H36 Z M180 110 H214 L204 212 H176 Z", "#F7C548", "#B87A14", 0), (Rim, "#FFE08A", "#D9982A", 0),
        ("M96 104 H144 V150 L120 168 L96 150 Z", "#FFE08A", "#C98A1C", 0), ("M120 116 L134 134 L120 152 L106 134 Z", "#8CF2E6", "#1B8F86", 0),
    ];

    public static IEnumerable<Picture> All =>
    [
        new("ornaments/lotus", 2 * IconPainter.Size, 2 * IconPainter.Size, DrawLotus, new() { PixelsPerUnit = 2 }, Gap: 4),
        new("ornaments/treasure", 480, 480, DrawTreasure, new() { PixelsPerUnit = 2 }, Gap: 4),
    ];

    /// <summary>
    /// The bright disc lies 2 units higher and is 1 smaller, so the dark one shows below it. For y
    /// = 94 they end at 106 and 103.
    /// </summary>
    static IEnumerable<(string, string, string, float)> Coin(int x, int y) =>
    [
        (Disc(x, y, 12), "#C98A1C", "#C98A1C", 0), (Disc(x, y - 2, 11), "#FFE27A", "#FFE27A", 0), (Disc(x, y - 2, 6), "#F7C548", "#F7C548", 0),
    ];

    /// <summary>
    /// Starts at the left edge and returns there in two half circles, because a single arc can't
    /// end where it began.
    /// </summary>
    static string Disc(int x, int y, int r) => $"M{x - r} {y} a{r} {r} 0 1 0 {2 * r} 0 a{r} {r} 0 1 0 {-2 * r} 0 Z";

    static void DrawLotus(SKCanvas canvas)
    {
        canvas.Scale(2);
        IconPainter.Draw(canvas, new Icon("", "", "Gold", Lotus, "", ""), plate: false);
    }

    static void DrawTreasure(SKCanvas canvas)
    {
        // The outlines use a space of 240 × 240 units for the 480 pixels.
        canvas.Scale(2);
        foreach (var (outline, top, foot, line) in s_treasure)
        {
            using var path = SKPath.ParseSvgPathData(outline);
            // A stroke reads only the top colour, so its second colour may stay empty. A fill runs
            // between both colours over the height of its own outline.
            using var ink = line > 0 ? Ink.Stroke(Color.Hex(top), line) : Ink.Fall(path.Bounds.Top, path.Bounds.Bottom, Color.Hex(top), Color.Hex(foot));
            canvas.DrawPath(path, ink);
        }
    }
}
