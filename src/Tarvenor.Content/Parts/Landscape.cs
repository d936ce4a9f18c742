/*
 * Builds the wide river picture and one silhouette for each Landmark from the same small set of
 * outlines. Sized wraps a draw method so that it can work in units, whatever the pixel density.
 * Nearly all shapes then go through Put, which places, scales, mirrors and fills an outline.
 * DrawRiver paints from back to front, so the order of its calls decides what hides what.
 */
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Content.Parts;

/// <summary>The river at the foot of full panels, and the landmarks of which one stands on its bank.
/// Nothing in these pictures is lighter than a chosen row, so that texts can be read on them.</summary>
static class Landscape
{
    /// <summary>
    /// Bank is the y of the waterline, counted from the top of the picture, whereas Riverside.Bank
    /// counts from the bottom.
    /// </summary>
    const int Width = Riverside.Width, Height = 420, Bank = Height - Riverside.Bank, LandmarkHeight = 176;

    /// <summary>
    /// The origin of an outline is at its foot and y is negative upwards, so a position given to
    /// Put is the place where the thing stands. Dunes is the exception: it has the coordinates of
    /// the whole picture and is put at 0, 0 with size 1.
    /// </summary>
    const string
        Obelisk = "M-7 0 L-5 -104 L0 -116 L5 -104 L7 0 Z",
        Gate = "M-62 0 L-55 -80 H-60 V-88 H-10 V-80 H-13 V-58 H13 V-80 H10 V-88 H60 V-80 H55 L62 0 H9 V-40 H-9 V0 Z",
        Hall = "M-76 0 V-6 H-70 V-44 H-76 V-54 H76 V-44 H70 V-6 H76 V0 Z M-58 -6 H-44 V-42 H-58 Z M-32 -6 H-18 V-42 H-32 Z M-6 -6 H6 "
            + "V-42 H-6 Z M18 -6 H32 V-42 H18 Z M44 -6 H58 V-42 H44 Z",
        House = "M-26 0 V-24 H-8 V-38 H22 V0 Z",
        Palm = "M-4 0 C-1 -26 2 -48 9 -72 L14 -71 C8 -46 5 -24 5 0 Z "
            + "M11 -74 C-2 -88 -20 -84 -28 -66 C-16 -74 -4 -74 11 -70 C-4 -68 -12 -58 -12 -46 C-4 -58 4 -64 12 -70 C12 -60 16 -50 24 -44 C24 -56 20 -64 13 -71 "
            + "C26 -74 38 -70 46 -58 C44 -76 28 -88 12 -75 C16 -90 28 -96 40 -92 C30 -102 12 -98 10 -77 C6 -94 -8 -100 -20 -94 C-6 -94 4 -88 11 -74 Z",
        Tent = "M-58 0 L-6 -58 L-2 -78 H2 L6 -58 L58 0 H12 L0 -40 L-12 0 Z",
        Standard = "M-2 0 V-128 H2 V-122 H36 L27 -106 L36 -90 H2 V0 Z",
        Lookout = "M-26 0 L-17 -80 H-26 V-102 H-20 V-116 H-32 L0 -140 L32 -116 H20 V-102 H26 V-80 H17 L26 0 H19 L15 -34 H-15 L-19 0 Z "
            + "M-14 -42 H14 L11 -80 H-11 Z M-14 -102 H14 V-116 H-14 Z",
        Stakes = "M-40 0 V-24 L-35 -32 L-30 -24 L-25 -32 L-20 -24 L-15 -32 L-10 -24 L-5 -32 L0 -24 L5 -32 L10 -24 L15 -32 L20 -24 L25 -32 "
            + "L30 -24 L35 -32 L40 -24 V0 Z",
        Tower = "M-24 0 L-19 -84 H-25 V-104 H-17 V-97 H-11 V-104 H-3 V-97 H3 V-104 H11 V-97 H17 V-104 H25 V-84 H19 L24 0 Z",
        Pennant = "M-2 -90 V-142 L28 -132 L2 -122 V-90 Z",
        Wall = "M-66 0 V-52 H-54 V-45 H-42 V-52 H-30 V-45 H-18 V-52 H-6 V-45 H6 V-52 H18 V-45 H30 V-52 H42 V-45 H54 V-52 H66 V0 Z",
        Stall = "M-40 0 V-38 H-50 L-38 -64 H38 L50 -38 A8.3 8.3 0 0 1 33.3 -38 A8.3 8.3 0 0 1 16.7 -38 A8.3 8.3 0 0 1 0 -38 A8.3 8.3 0 0 1 -16.7 -38 "
            + "A8.3 8.3 0 0 1 -33.3 -38 L-35 -38 V-18 H35 V-38 H40 V0 Z",
        Jar = "M-7 0 C-16 -10 -14 -24 -5 -28 V-34 H5 V-28 C14 -24 16 -10 7 0 Z",
        Ship = "M-70 -26 C-64 -10 -58 -8 -40 -8 H-3 V-36 H-44 C-36 -60 -36 -84 -42 -108 H-3 V-120 H3 V-108 H46 C52 -84 52 -60 44 -36 "
            + "H3 V-8 H40 C58 -8 66 -14 74 -34 C74 -10 66 4 44 4 H-44 C-62 4 -70 -8 -70 -26 Z",
        Sphinx = "M-150 0 V-14 Q-150 -24 -138 -24 H-82 L-78 -62 H-88 L-91 -76 L-95 -84 L-90 -92 L-91 -104 Q-78 -124 -54 -118 Q-38 -110 -34 -88 "
            + "L-26 -54 Q20 -64 66 -58 Q114 -54 124 -24 Q128 -10 126 0 Z",
        Hull = "M-46 -12 C-30 -4 26 -4 50 -18 C44 -2 34 4 22 4 H-22 C-34 4 -42 -2 -46 -12 Z",
        Sails = "M-6 -14 L-2 -104 C22 -76 38 -46 42 -20 Z M-12 -14 L-8 -84 C-24 -58 -32 -36 -34 -16 Z",
        Reed = "M-1.5 0 C-1 -40 2 -74 10 -104 L12 -103 C6 -74 3 -40 2.5 0 Z M10 -100 C5 -112 8 -128 17 -138 C20 -124 18 -110 12 -100 Z",
        Blade = "M-3 0 C-4 -34 -14 -62 -30 -84 C-8 -66 4 -36 4 0 Z",
        Dunes = "M0 292 V268 C180 236 340 262 520 270 C760 280 900 250 1100 262 C1300 274 1440 240 1584 258 V292 Z";

    /// <summary>The outlines of each, with the distance from its centre. A negative size mirrors an outline.</summary>
    static readonly Dictionary<Landmark, (string Outline, float X, float Size)[]> s_landmarks = new()
    {
        [Landmark.Town] =
        [
            (Palm, -262, 1), (House, -226, 0.8f), (House, -172, 1), (Hall, -70, 1),
            (Obelisk, 22, 1), (Gate, 106, 1.1f), (Obelisk, 190, 1), (House, 230, -0.8f), (Palm, 264, -1.1f),
        ],
        [Landmark.Camp] =
        [
            (Stakes, -236, 1), (Tent, -176, 0.9f), (Standard, -118, 1), (Tent, -60, 1.3f), (Standard, 2, 1.15f),
            (Tent, 66, 1), (Lookout, 148, 1.1f), (Stakes, 206, 1), (Stakes, 250, 0.9f),
        ],
        [Landmark.Citadel] =
        [
            (Palm, -268, 0.9f), (Tower, -206, 0.85f), (Wall, -146, 1), (Tower, -84, 1), (Pennant, -84, 1),
            (Wall, 0, 1.4f), (Tower, 0, 1.2f), (Pennant, 0, 1.2f),
            (Tower, 84, 1), (Pennant, 84, 1), (Wall, 146, 1), (Tower, 206, 0.85f), (Palm, 256, -1),
        ],
        [Landmark.Market] =
        [
            (Palm, -262, 1.1f), (House, -220, 1), (Stall, -146, 1), (Jar, -84, 0.9f), (Jar, -64, 0.7f),
            (Stall, -8, 1.15f), (Jar, 62, 0.8f), (Palm, 84, -0.9f), (Ship, 184, 1.05f),
        ],
        [Landmark.Sphinx] = [(Palm, -262, 0.9f), (Obelisk, -200, 1.2f), (Sphinx, -10, 1.15f), (Obelisk, 168, 1.2f), (Hall, 226, 0.6f)],
    };

    /// <summary>Stands in the river's picture, beside the landmark.</summary>
    static readonly (string Outline, float X, float Size)[] s_village =
        [(Palm, 40, 0.9f), (House, 84, 0.8f), (Palm, 130, 1), (Palm, 1350, 0.8f), (House, 1410, 0.9f), (Palm, 1464, 1.1f), (Palm, 1500, -0.85f)];

    /// <summary>
    /// The name of the enum value becomes the path, as in landmarks/Town. Each Landmark needs an
    /// entry in s_landmarks; a missing one throws when the picture is drawn, not when this list is
    /// made.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        Sized("ornaments/river", Width, Height, DrawRiver),
        .. Enum.GetValues<Landmark>().Select(mark =>
            Sized($"landmarks/{mark}", Riverside.LandmarkWidth, LandmarkHeight, canvas => DrawLandmark(canvas, s_landmarks[mark]))),
    ];

    static Color Built => Theme.Mix(Theme.Night900, Theme.Night800, 0.75f);
    static Color Near => Theme.Mix(Theme.Night900, Theme.Night800, 0.35f);

    /// <summary>
    /// The pixel size is the size in units times Detail, with fractions cut off. The canvas is
    /// scaled by the same factor before draw runs, so coordinates inside draw methods never contain
    /// Detail.
    /// </summary>
    static Picture Sized(string path, int width, int height, Action<SKCanvas> draw)
    {
        return new(path, (int)(width * Riverside.Detail), (int)(height * Riverside.Detail), DrawSmaller, new(), Gap: 4);

        void DrawSmaller(SKCanvas canvas)
        {
            canvas.Scale(Riverside.Detail);
            draw(canvas);
        }
    }

    /// <summary>
    /// Feet stand on the lower edge of the picture, and x counts from its middle. A scaled part has
    /// to fit into the 176 units of height: the citadel's middle pennant is the tallest with 142 *
    /// 1.2 = 170.4.
    /// </summary>
    static void DrawLandmark(SKCanvas canvas, (string Outline, float X, float Size)[] parts)
    {
        foreach (var (outline, x, size) in parts) Put(canvas, outline, Riverside.LandmarkWidth / 2 + x, LandmarkHeight, size, Built);
    }

    /// <summary>
    /// Sky and sun come first, then the pyramids, whose feet the dunes can cover, then the village
    /// and the water. The reflection has to follow the water, which would otherwise be painted over
    /// it. Boats and reeds come last, as they are nearest.
    /// </summary>
    static void DrawRiver(SKCanvas canvas)
    {
        DrawSun(canvas, 560, 176);
        Pyramid(canvas, 90, 150, 104);
        Pyramid(canvas, 1020, 250, 190);
        Pyramid(canvas, 1250, 170, 126);
        Put(canvas, Dunes, 0, 0, 1, Theme.Mix(Theme.Night800, Theme.Night700, 0.75f));
        DrawVillage(canvas, Built);
        DrawWater(canvas);
        canvas.Save();
        // Together with the negative scale this maps y to Bank + ReflectionHeight * (Bank - y).
        // The waterline stays where it is, and a point 100 above it lands 100 * ReflectionHeight
        // below it. The translation must precede the scale, or it would be flipped and shortened
        // too. Restore ends the mirroring before the boats are drawn.
        canvas.Translate(0, Bank * (1 + Riverside.ReflectionHeight));
        canvas.Scale(1, -Riverside.ReflectionHeight);
        DrawVillage(canvas, Built.Faded(Riverside.ReflectionStrength));
        canvas.Restore();
        Boat(canvas, 836, 326, 0.7f);
        Boat(canvas, 1210, 352, -1.15f);
        // Fifteen plants grow inwards from each side and get smaller towards the middle, with a
        // sine to make the heights uneven. Every third one, starting with i = 1, is a blade. The
        // feet are 6 units below the picture, so that no stem ends in view.
        for (int i = 0; i < 15; i++)
        {
            string plant = i % 3 == 1 ? Blade : Reed;
            Put(canvas, plant, 26 + 13 * i, Height + 6, 1.25f - 0.055f * i + 0.2f * MathF.Sin(i * 2.1f), Near);
            // The minus mirrors the plants of the right side. The bracket has to stay positive for
            // that: at i = 14 it is at least 1.15 - 0.7 - 0.2 = 0.25.
            Put(canvas, plant, Width - 20 - 14 * i, Height + 6, -(1.15f - 0.05f * i + 0.2f * MathF.Sin(i * 1.7f)), Near);
        }
    }

    /// <summary>
    /// Called once for the village itself and once under the mirrored canvas with a faded colour,
    /// so both always match.
    /// </summary>
    static void DrawVillage(SKCanvas canvas, Color color)
    {
        foreach (var (outline, x, size) in s_village) Put(canvas, outline, x, Bank, size, color);
    }

    /// <summary>
    /// Lays three layers over the sky: a haze that thickens towards the bank, a round glow, and the
    /// disc of the sun. None of them reaches below the bank.
    /// </summary>
    static void DrawSun(SKCanvas canvas, float x, float y)
    {
        using var haze = Ink.Fall(Bank - 230, Bank, Theme.Night600.Faded(0), Theme.Night600.Faded(0.5f));
        canvas.DrawRect(0, 0, Width, Bank, haze);
        using var glow = new SKPaint();
        // Clamp continues the last colour beyond the radius of 176. As that colour is fully
        // transparent, the rectangle over the whole sky shows no edge.
        glow.Shader = SKShader.CreateRadialGradient(
            new(x, y), 176, [Theme.Night600.Faded(0.5f).ToSkia(), Theme.Night600.Faded(0).ToSkia()], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, Width, Bank, glow);
        using var sun = Ink.Plain(Theme.Night600.Faded(0.6f));
        canvas.DrawCircle(x, y, 78, sun);
    }

    static void DrawWater(SKCanvas canvas)
    {
        const int glints = 46;
        using var water = Ink.Fall(Bank, Height, Theme.Mix(Theme.Night700, Theme.Night600, 0.2f), Theme.Night800);
        canvas.DrawRect(0, Bank, Width, Height - Bank, water);
        using var glint = Ink.Plain(Theme.Night600.Faded(0.5f));
        for (int i = 0; i < glints; i++)
        {
            // Multiplying by 377 and taking the remainder scatters the glints without a random
            // generator, so each run gives the same picture: i = 0, 1, 2 start from 91, 468 and
            // 845. Depth runs from 0 to 45/46, which makes the glints longer towards the viewer,
            // from 24 to about 92 units.
            float depth = i / (float)glints, x = (i * 377 + 91) % Width, length = 24 + 70 * depth;
            canvas.DrawRoundRect(x - length / 2, Bank + 8 + 104 * depth, length, 2, 1, 1, glint);
        }
    }

    /// <summary>
    /// Here half is half the width of the foot, which lies 12 units above the waterline. The second
    /// outline is the shaded face: from the top to the right corner and back along the foot to 0.28
    /// of half, so for 150 it spans about 42 to 150. Path data needs a decimal point, hence the
    /// invariant format; a comma from the system's culture would be read as a separator.
    /// </summary>
    static void Pyramid(SKCanvas canvas, float x, float half, float height)
    {
        const float foot = Bank - 12;
        Put(canvas, FormattableString.Invariant($"M{-half} 0 L0 {-height} L{half} 0 Z"), x, foot, 1, Theme.Night600.Faded(0.55f));
        Put(canvas, FormattableString.Invariant($"M0 {-height} L{half} 0 H{half * 0.28f} Z"), x, foot, 1, Theme.Night700.Faded(0.6f));
    }

    /// <summary>
    /// The hull is painted after the sails and covers their lower ends. A negative size turns the
    /// boat round.
    /// </summary>
    static void Boat(SKCanvas canvas, float x, float y, float size)
    {
        Put(canvas, Sails, x, y, size, Theme.Night600);
        Put(canvas, Hull, x, y, size, Near);
    }

    /// <summary>
    /// Fills one outline in one colour, with x and y as the position of its origin.
    /// </summary>
    static void Put(SKCanvas canvas, string outline, float x, float y, float size, Color color)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        // Even-odd turns an outline inside another into a hole, whatever its direction, as for the
        // openings of Hall. Overlapping pieces within one outline would cut holes as well.
        path.FillType = SKPathFillType.EvenOdd;
        // Only the horizontal scale keeps the sign, so a negative size mirrors without turning the
        // shape upside down. With -0.8 the point (-26, -24) becomes (20.8, -19.2) before it is
        // moved.
        path.Transform(SKMatrix.CreateScaleTranslation(size, MathF.Abs(size), x, y));
        using var ink = Ink.Plain(color);
        canvas.DrawPath(path, ink);
    }
}
