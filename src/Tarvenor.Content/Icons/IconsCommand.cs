/*
 * Draws the pictures of the icons, the signs and the rarity plates, and writes them into one atlas
 * per bundle. Run collects pairs of a bundle and a picture, then groups them by bundle. PicturesOf
 * takes the bundle and the variants of an icon from its IconGroup, while signs and plates go to
 * the built-in bundle. A picture holds a callback instead of pixels, so the painters run when that
 * callback is invoked.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Databases;
using Tarvenor.Content.Drawing;
using Tarvenor.Ui.Framework;
using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Icons;

/// <summary>Renders all icons and signs into atlases, one set for each bundle.</summary>
public sealed class IconsCommand : Command
{
    /// <summary>Icons are also displayed at a third of their size, which requires mipmaps.</summary>
    static readonly TextureSettings s_settings = new() { MipMaps = true };

    public override string Name => "icons";
    public override string Does => "icons and signs";
    public override IReadOnlyList<string> Sources =>
    [
        "content/icons.txt", "content/signs.txt", "src/Tarvenor.Client/Ui/Framework/Theme*.cs", "src/Tarvenor.Client/Ui/Framework/Sign.cs",
        "src/Tarvenor.Content/Figures/**/*.cs", "src/Tarvenor.Engine/Drawing/Meshes/*.cs",
    ];

    public override void Run(Workshop workshop)
    {
        var icons = Icon.ReadAll(workshop.Content);
        var builtIn = SignPictures.Read(workshop).Concat(PlatePictures).Select(picture => (Bundle: ContentLayout.BuiltIn, picture));
        // Item2 is the picture, which has no name in the tuple. One icon can feed two bundles,
        // because its banner goes to IconGroup.ForScreens.
        foreach (var bundle in icons.SelectMany(PicturesOf).Concat(builtIn).GroupBy(p => p.Bundle, p => p.Item2))
            Atlas.Write(workshop.Bundle(bundle.Key), "icons", [.. bundle], s_settings);
    }

    static IEnumerable<(string Bundle, Picture)> PicturesOf(Icon icon)
    {
        var group = IconGroup.Of(icon);
        // The group is part of the path, so that equal keys in different groups don't collide.
        // Banners and faces use the key alone, so two icons with the same key would get the same
        // path there.
        string name = $"{icon.Group}/{icon.Key}";
        yield return (group.Bundle, Square($"icons/{name}", canvas => IconPainter.Draw(canvas, icon, group.Plate)));
        if (group.Pressed) yield return (group.Bundle, Square($"icons/{name}_pressed", canvas => IconPainter.Draw(canvas, icon, group.Plate, pressed: true)));
        if (group.Tile) yield return (group.Bundle, Square($"glyphs/{name}", canvas => IconPainter.Draw(canvas, icon, plate: false)));
        if (group.Selected) yield return (group.Bundle, Square($"icons/{name}_selected", canvas => IconPainter.DrawSelected(canvas, icon)));
        // An icon gets a banner through its group, or individually if its key is among the events.
        if (group.Banner || IconRecords.Events.Contains(icon.Key))
            yield return (IconGroup.ForScreens,
                new($"banners/{icon.Key}", BannerPainter.Width, BannerPainter.Height, canvas => BannerPainter.Draw(canvas, icon), new(), BannerPainter.Gap));
        if (group.Round) yield return (group.Bundle, Square($"faces/{icon.Key}", canvas => IconPainter.DrawFace(canvas, icon)));
    }

    /// <summary>Plates with one to five gems, for objects whose rarity is only known at runtime.</summary>
    static IEnumerable<Picture> PlatePictures => Enum.GetValues<UiRarity>().Select(rarity => Square($"plates/{rarity}", canvas =>
    {
        IconPainter.DrawPlate(canvas, Theme.Of(rarity));
        // The numeric value of the rarity is the number of gems, so renumbering UiRarity changes
        // the plates.
        IconPainter.DrawGems(canvas, Theme.Of(rarity), (int)rarity);
    }));

    static Picture Square(string path, Action<SkiaSharp.SKCanvas> draw) => new(path, IconPainter.Size, IconPainter.Size, draw, new());
}
