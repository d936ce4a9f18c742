/*
 * Writes one PNG per icon group into the "sheets" folder of the output, then notes the pairs that
 * LookAlikes finds. Run hands each group to Draw, which lays out a grid; DrawCell fills a cell
 * with the sizes and the name, and DrawIcon scales the painter's output to the size wanted.
 */
using SkiaSharp;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Icons;

/// <summary>Renders contact sheets of all icons for visual checks: each icon in three sizes, and small in greyscale.</summary>
public sealed class SheetCommand : Command
{
    const int CellWidth = 208, CellHeight = 158, MostColumns = 8, LongestName = 31;

    /// <summary>
    /// Four rows of five factors. Red, green and blue all receive the same weighted sum, with the
    /// weights that LookAlikes uses, and the last row keeps alpha.
    /// </summary>
    static readonly float[] s_grey = [0.21f, 0.72f, 0.07f, 0, 0, 0.21f, 0.72f, 0.07f, 0, 0, 0.21f, 0.72f, 0.07f, 0, 0, 0, 0, 0, 1, 0];

    public override string Name => "sheet";
    public override string Does => "sheets of all icons to look at, and a list of those that look alike";
    public override Stage Stage => Stage.OnRequest;
    public override IReadOnlyList<string> Sources => [];

    public override void Run(Workshop workshop)
    {
        string folder = Path.Combine(workshop.Output, "sheets");
        Directory.CreateDirectory(folder);
        var icons = Icon.ReadAll(workshop.Content);
        using var face = SKTypeface.FromFile(Path.Combine(workshop.Content, "fonts", "NotoSans-Regular.ttf"));
        // Groups are drawn in parallel, each on its own surface and into its own file; they share
        // the typeface.
        Parallel.ForEach(icons.GroupBy(i => i.Group), group => File.WriteAllBytes(Path.Combine(folder, $"icons-{group.Key}.png"), Draw([.. group], face)));
        workshop.Note($"sheets are in {folder}");
        foreach (var (difference, a, b) in LookAlikes.Find(icons))
            workshop.Note($"look alike when small and grey ({difference:0.0}): {a.Group} {a.Key} and {b.Key}");
    }

    static byte[] Draw(IReadOnlyList<Icon> icons, SKTypeface face)
    {
        int columns = Math.Min(MostColumns, icons.Count);
        // The number of rows is rounded up: 17 icons in 8 columns give (17 + 7) / 8 = 3 rows. A
        // group has at least one icon, so columns isn't 0.
        using var surface = SKSurface.Create(new SKImageInfo(columns * CellWidth, (icons.Count + columns - 1) / columns * CellHeight));
        surface.Canvas.Clear(Theme.Night700.ToSkia());
        for (int i = 0; i < icons.Count; i++) DrawCell(surface.Canvas, icons[i], face, i % columns * CellWidth + 4, i / columns * CellHeight + 2);
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static void DrawCell(SKCanvas canvas, Icon icon, SKTypeface face, float x, float y)
    {
        using var font = new SKFont(face, 11);
        using var ink = Ink.Plain(Color.White);
        using var grey = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(s_grey) };
        DrawIcon(canvas, icon, x, y, 128);
        DrawIcon(canvas, icon, x + 134, y, 64);
        DrawIcon(canvas, icon, x + 134, y + 66, 40);
        // What is drawn until Restore goes into a layer that passes through the grey filter. The
        // layer leaves a margin of 4 around the icon of 40.
        canvas.SaveLayer(SKRect.Create(x + 160, y + 98, 48, 48), grey);
        DrawIcon(canvas, icon, x + 164, y + 102, 40);
        canvas.Restore();
        // The end of a long key is kept: an ellipsis and the last 30 characters make 31 again.
        string name = icon.Key.Length > LongestName ? "…" + icon.Key[^(LongestName - 1)..] : icon.Key;
        canvas.DrawText(name, x + 2, y + 146, SKTextAlign.Left, font, ink);
    }

    static void DrawIcon(SKCanvas canvas, Icon icon, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / IconPainter.Size);
        // The clip comes after the scaling, so it is given in the painter's units and cuts off
        // whatever would reach into neighbouring pictures.
        canvas.ClipRect(SKRect.Create(IconPainter.Size, IconPainter.Size));
        IconPainter.Draw(canvas, icon, IconGroup.Of(icon).Plate);
        canvas.Restore();
    }
}
