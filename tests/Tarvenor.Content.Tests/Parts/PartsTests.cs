/*
 * Checks the drawn parts of the user interface by their pixels. One test runs the content tool
 * into a temporary folder, loads the index of the built-in bundle and looks up each shape of the
 * theme there. The other draws the landscapes directly into bitmaps and needs no files.
 */
using SkiaSharp;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Drawing;
using Tarvenor.Content.Parts;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Tests.Parts;

public sealed class PartsTests
{
    [Fact]
    public void Each_shape_of_the_theme_has_a_place_of_its_own()
    {
        using var folder = new TempFolder();
        var tool = new CommandLine(TextWriter.Null, TextWriter.Null);
        string content = Path.Combine(folder.Path, "content");
        Assert.Equal(0, tool.Run(["ui", content, folder.Path]));
        Assert.Equal(0, tool.Run(["bundles", content, folder.Path]));

        string builtIn = Path.Combine(folder.Path, ContentLayout.BuiltIn);
        var sprites = AssetIndex.Load(builtIn).Assets.Where(a => a.Type == AssetType.Sprite).ToDictionary(a => a.Path);
        var taken = new List<(string File, Rect Area)>();
        foreach (var shape in Theme.Shapes)
        {
            var sprite = sprites[shape.Path];
            var area = sprite.Read<SpriteSettings>().Area;
            var place = new Rect(area.X, area.Y, area.Width, area.Height);
            // Compared before the shape itself is added, or it would overlap itself. Equal areas
            // are allowed in different files.
            Assert.DoesNotContain(taken, t => t.File == sprite.File && t.Area.Overlaps(place));
            taken.Add((sprite.File!, place));

            using var page = SKBitmap.Decode(Path.Combine(builtIn, sprite.File!));
            // A shape with a line is an outline and must be transparent in the middle; one without
            // is filled and must be opaque.
            int middle = page.GetPixel(area.X + area.Width / 2, area.Y + area.Height / 2).Alpha;
            Assert.Equal(shape.Line > 0 ? 0 : 255, middle, tolerance: 2);
        }
    }

    [Fact]
    public void Texts_are_as_readable_on_the_landscape_as_on_a_chosen_row()
    {
        foreach (var picture in Landscape.All)
        {
            using var bitmap = new SKBitmap(picture.Width, picture.Height);
            using var canvas = new SKCanvas(bitmap);
            // The landscape is judged on top of the panel's colour, so translucent parts count as
            // they are seen.
            canvas.Clear(Theme.PanelTop.ToSkia());
            picture.Draw(canvas);
            // The single brightest pixel decides. The weights add up to 1, so brightness runs from
            // 0 to 255.
            Assert.InRange(bitmap.Pixels.Max(Brightness), 0, Brightness(Theme.Night600.ToSkia()));
        }

        static float Brightness(SKColor color) => 0.21f * color.Red + 0.72f * color.Green + 0.07f * color.Blue;
    }
}
