/*
 * Draws each icon in a small size, reduces it to grey values and compares it with the others of
 * its group. Find runs Shrink in parallel, then passes the arrays pairwise to Difference and
 * returns the pairs below Limit, the most similar first.
 */
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Icons;

/// <summary>Finds similar icons within a group that players could confuse in small sizes, or if they are colour-blind.</summary>
static class LookAlikes
{
    /// <summary>
    /// The outer 5 pixels are ignored, so 30 x 30 = 900 pixels of an icon are compared.
    /// </summary>
    const int Size = 40, Edge = 5, Middle = Size - 2 * Edge;
    /// <summary>The minimum mean difference of the central area in greyscale, from 0 to 255.</summary>
    const float Limit = 11;

    public static IEnumerable<(float Difference, Icon A, Icon B)> Find(IReadOnlyList<Icon> icons) =>
        icons.AsParallel().AsOrdered().Select(icon => (Icon: icon, Grey: Shrink(icon))).GroupBy(i => i.Icon.Group).SelectMany(group =>
        {
            var all = group.ToList();
            // Because b starts after a, a pair occurs once and no icon meets itself: four icons
            // give 6 pairs.
            return from a in Enumerable.Range(0, all.Count)
                   from b in Enumerable.Range(a + 1, all.Count - a - 1)
                   let difference = Difference(all[a].Grey, all[b].Grey)
                   where difference < Limit
                   select (difference, all[a].Icon, all[b].Icon);
        }).OrderBy(pair => pair.difference).ThenBy(pair => pair.Item2.Key, StringComparer.Ordinal);

    static float[] Shrink(Icon icon)
    {
        using var bitmap = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Theme.Night700.ToSkia());
        canvas.Scale(Size / (float)IconPainter.Size);
        IconPainter.Draw(canvas, icon, IconGroup.Of(icon).Plate);
        var grey = new float[Middle * Middle];
        for (int i = 0; i < grey.Length; i++)
        {
            // Row by row through the central area: i = 31 is column 1 of row 1, which is pixel (6,
            // 6).
            var c = bitmap.GetPixel(Edge + i % Middle, Edge + i / Middle);
            grey[i] = 0.21f * c.Red + 0.72f * c.Green + 0.07f * c.Blue;
        }
        return grey;
    }

    static float Difference(float[] a, float[] b)
    {
        float sum = 0;
        for (int i = 0; i < a.Length; i++) sum += MathF.Abs(a[i] - b[i]);
        return sum / a.Length;
    }
}
