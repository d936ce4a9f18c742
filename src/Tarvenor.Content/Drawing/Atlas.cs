/*
 * Packs pictures onto pages, draws each page as a PNG, and registers one texture per page and one
 * sprite per picture in the bundle. Write places all pictures with Shelves first, then renders the
 * pages in parallel, and finally adds the files and entries one after another.
 */
using SkiaSharp;
using Tarvenor.Content.Output;

namespace Tarvenor.Content.Drawing;

/// <summary>Renders pictures into texture atlases.</summary>
public static class Atlas
{
    public const int Side = 2048;
    /// <summary>The size of each page is a multiple of this, so that pictures do not overlap in its mipmaps.</summary>
    const int Step = 128;

    /// <param name="name">The name of the files and textures.</param>
    public static void Write(BundleWriter bundle, string name, IReadOnlyList<Picture> pictures, TextureSettings settings)
    {
        var shelves = new Shelves(Side);
        // Shelves requires decreasing heights, including the gap. The path breaks ties, so that
        // equal input gives equal pages. ToList runs the placement once and in this order, because
        // Place changes the packer's state.
        var placed = pictures.OrderByDescending(p => p.Height + p.Gap).ThenBy(p => p.Path, StringComparer.Ordinal)
            .Select(p => (Picture: p, At: shelves.Place(p.Width + p.Gap, p.Height + p.Gap))).ToList();
        var pages = placed.GroupBy(p => p.At.Page).ToList();
        // AsOrdered keeps files[i] matched to pages[i]. Drawing functions of different pages may
        // run at the same time, so they must not change shared state.
        var files = pages.AsParallel().AsOrdered().Select(page => Draw([.. page.Select(p => (p.Picture, p.At.X, p.At.Y))])).ToList();

        for (int i = 0; i < pages.Count; i++)
        {
            string file = $"{name}_{i}.png";
            bundle.Write(file, files[i]);
            bundle.Add(AssetEntry.With($"atlases/{bundle.Name}/{name}_{i}", AssetType.Texture, file, settings));
            foreach (var (picture, at) in pages[i])
                bundle.Add(
                    AssetEntry.With(picture.Path, AssetType.Sprite, file, picture.Settings with { Area = new(at.X, at.Y, picture.Width, picture.Height) }));
        }
    }

    static byte[] Draw(List<(Picture Picture, int X, int Y)> page)
    {
        int height = page.Max(p => p.Y + p.Picture.Height + p.Picture.Gap);
        // Rounds the height up to a multiple of Step: 300 becomes 427 / 128 * 128 = 384. Side is
        // itself a multiple, so a full page stays at 2048.
        using var surface = SKSurface.Create(new SKImageInfo(Side, (height + Step - 1) / Step * Step));
        var canvas = surface.Canvas;
        foreach (var (picture, x, y) in page)
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.ClipRect(SKRect.Create(picture.Width, picture.Height));       // also limits the size of shadow layers
            picture.Draw(canvas);
            canvas.Restore();
        }
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
