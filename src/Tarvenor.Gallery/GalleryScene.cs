/*
 * Lays out the gallery window: a strip of page entries at the left edge and an empty stage in the
 * remaining width. Build collects the page names, makes a toggle for each through Entry, and hands
 * toggles, scroll view and stage to GalleryView, which loads the chosen page and moves its
 * canvases onto the stage.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery;

/// <summary>The gallery. Every scene whose name begins with "Gallery." is a page of it. A new page only requires a scene builder.</summary>
[SceneBuilder("Gallery")]
sealed class GalleryScene : ISceneBuilder
{
    const string Prefix = "Gallery.", Welcome = Prefix + "World";
    const float ListWidth = 320, EntryHeight = 40;

    public IEnumerable<float> Build(SceneBuild b)
    {
        b.Permanent = true;
        var canvas = b.ScreenCanvas();
        var stage = canvas.Box("Stage");
        stage.Rect!.Stretch(left: ListWidth);
        var side = canvas.Box("Pages");
        side.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, new(ListWidth, 0));
        side.Plate(Looks.Bar, stopsPointer: true);
        side.Add<RectMask>();

        var content = side.Column(0, new(Theme.Tight), "Content");
        content.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        var group = content.Add<ToggleGroup>();
        // False sorts before true, so the welcome page comes first and the others follow by name,
        // ignoring case. The order matters: GalleryView turns on entry 0 at the start and steps
        // through this list with the arrow keys.
        var entries = Scenes.Names.Where(n => n.StartsWith(Prefix, StringComparison.Ordinal)).OrderBy(n => n != Welcome)
            .ThenBy(n => n, StringComparer.OrdinalIgnoreCase).Select(n => Entry(content, n, group)).ToList();
        var list = side.Add<ScrollView>(s => s.Content = content.Rect);
        canvas.Add<GalleryView>(v =>
        {
            v.List = list;
            v.Entries = entries;
            v.Stage = stage;
        });
        yield return 1;
    }

    /// <summary>The label is the name of the scene.</summary>
    static Toggle Entry(SceneObject list, string scene, ToggleGroup group)
    {
        // The object carries the full scene name because GalleryView loads the page by the entry's
        // name. Only the caption drops the prefix: "Gallery.KitLists" reads "KitLists".
        var entry = list.Box(scene).Sized(height: EntryHeight);
        entry.Add<EmptyGraphic>();
        var pick = entry.Box("Pick").Plate(Looks.Picked);
        var caption = entry.Text(scene[Prefix.Length..], Theme.Strong, name: "Caption");
        caption.SceneObject.Rect!.Stretch(Theme.Gap, 0, Theme.Tight, 0);
        entry.Add<Toggle>(t => t.Group = group);
        entry.Add<ChoicePart>(p =>
        {
            p.Pick = pick;
            p.Caption = caption;
            p.Off = Theme.Sand300;
        });
        return entry.Get<Toggle>()!;
    }
}
