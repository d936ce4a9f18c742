/*
 * Builds decorative pieces of the interface as extension methods on the parent object. Stage and
 * Hero are containers: they draw their background and return the object that takes the caller's
 * content, which for Hero is an inner text column and not the banner itself. Rays, Treasure and
 * Logo are complete once created. Their pictures are not pointer targets, so they do not catch
 * clicks.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Decorations for rewards and the login screen.</summary>
public static partial class Parts
{
    /// <summary>A dark band across the screen that groups its content.</summary>
    public static SceneObject Stage(this SceneObject parent)
    {
        const float thickness = 2;
        var stage = parent.Column(padding: new(0, 0, Theme.Pad, Theme.Pad), name: "Stage");
        stage.Plate(Looks.Stage);
        // `end` serves as anchor and pivot alike: 0 puts a line along the bottom edge and 1 along
        // the top, both inside the band. `Free` keeps them out of the column, which would
        // otherwise stack them with the content.
        foreach (float end in new[] { 0f, 1f })
        {
            var line = stage.Box("Line").Free();
            line.Rect!.Hang(new(0, end), new(1, end), new(0.5f, end), Vector2.Zero, new(0, thickness));
            line.Plate(Looks.StageLine);
        }
        return stage;
    }

    /// <summary>Light rays behind a reward, from the centre of the object to its edges.</summary>
    public static Rays Rays(this SceneObject parent) => parent.Box("Rays").Add<Rays>(r => (r.Color, r.PointerTarget) = (Theme.Gold400, false));

    /// <summary>An open chest full of gold.</summary>
    public static Image Treasure(this SceneObject parent, float size = 240)
    {
        var treasure = parent.Box("Treasure").Sized(size, size);
        return treasure.Add<Image>(i => (i.Sprite, i.PointerTarget) = (Art.Ornament("treasure"), false));
    }

    /// <summary>The game's logo: its name below a flower.</summary>
    public static SceneObject Logo(this SceneObject parent)
    {
        const float flower = 112 / PlainPart, height = 120, width = 960, band = 512, teeth = 8, overlap = 32;     // Glyphs are shorter than their line height.
        var logo = parent.Box("Logo").Sized(width, flower - overlap + height + Theme.Tight);
        logo.Add<VerticalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.LowerCenter, false));
        // The layout counts the flower 32 units shorter than it is drawn. The negative inset gives
        // the picture its full height back, so it reaches over the edge of its box.
        var top = logo.Box("Flower").Sized(flower, flower - overlap).Box("Picture");
        top.Rect!.Stretch(0, -overlap, 0, 0);
        top.Add<Image>(i => (i.Sprite, i.PointerTarget) = (Art.Ornament("lotus"), false));
        var name = logo.Text("Tarvenor", Theme.Title with { Size = height, Line = height }, Align.MiddleCenter, "Name");
        (name.Outline, name.OutlineColor) = (2.5f, Theme.Night900);
        var line = logo.Box("Band").Sized(band, teeth).Add<Image>(i =>
        {
            i.Sprite = Art.Ornament("teeth");
            i.Type = ImageType.Tiled;
            i.Color = Theme.Gold400;
            i.PointerTarget = false;
        });
        line.Transform.LocalScale = new(1, -1, 1);
        return logo;
    }

    /// <summary>A wide banner whose picture on the right fades into the dark. Add texts to the returned object.</summary>
    public static SceneObject Hero(this SceneObject parent, Texture? picture, Color edge, float height = 152)
    {
        // In a banner 1000 wide the texts end at 660 and the picture begins at 420. They share the
        // 240 between, where the fade lies over the picture.
        const float textWidth = 0.66f, pictureFrom = 0.42f, side = 24;
        var hero = parent.Box("Hero").Sized(height: height);
        hero.Plate(new(Looks.Fill(12, Theme.Mix(Theme.Night900, Theme.Night700, 0.5f))));
        hero.Add<ShapeMask>();
        if (picture != null)
        {
            var frame = hero.Box("Picture frame");
            frame.Rect!.Hang(new(pictureFrom, 0), Vector2.One, new(0.5f), Vector2.Zero, Vector2.Zero);
            frame.Add<RectMask>();
            var image = frame.Box("Picture");
            image.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (picture, false));
            // The picture covers the whole frame in its own proportions, and the frame's mask cuts
            // what sticks out. The cast keeps the ratio fractional: 300 by 200 gives 1.5.
            image.Add<AspectFitter>(f => (f.Mode, f.Ratio) = (AspectMode.EnvelopeParent, picture.Width / (float)picture.Height));
            frame.Box("Fade").Plate(Looks.HeroFade);
        }
        hero.Box("Edge").Plate(new(Looks.Edge(12, 2, edge)));
        var texts = hero.Column(0, new(side, 0, Theme.Gap, Theme.Gap), "Texts");
        texts.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        texts.Rect!.Hang(Vector2.Zero, new(textWidth, 1), new(0.5f), Vector2.Zero, Vector2.Zero);
        return texts;
    }
}
