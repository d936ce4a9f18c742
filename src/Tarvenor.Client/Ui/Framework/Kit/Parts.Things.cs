/*
 * Builds square pictures with small extras attached, and the rows and headers that contain them.
 * Tile, Power and Face follow one pattern: a box of the requested size, a centred image from
 * Square, extras that hang over its edge, and a part that receives the pieces before it is given
 * its content. Player puts a Face into a clickable row, and Thing puts a Tile into an About
 * header. Ring and Lock start hidden, and PillPart.Show hides a pill whose text is empty.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Tiles of items, powers and players.</summary>
public static partial class Parts
{
    /// <param name="picture">A sprite without plate; see `Art.Glyph`.</param>
    public static TilePart Tile(this SceneObject parent, float size, Sprite? picture, UiRarity rarity, string amount = "")
    {
        // On a plate with gems the picture is slightly smaller and higher.
        const float glyph = 0.86f, glyphLeft = 9 / 128f, glyphTop = 5 / 128f;
        var tile = parent.Box("Tile").Sized(size, size);
        // The plate covers only 116/128 of its sprite, so the image is made larger until the plate
        // fills the tile. For a size of 120 the image is about 132.4 wide, and its margin reaches
        // 6.2 beyond each side.
        float whole = size / PlatedPart;
        var ring = tile.Ring(size);
        var plate = tile.Square("Plate", whole);
        var image = plate.SceneObject.Box("Picture").Add<Image>(i => i.PointerTarget = false);
        // The offsets are fractions of the whole sprite, not of the tile: at a size of 120 the
        // picture is 113.9 wide and starts 9.3 from the left and 5.2 from the top of the plate
        // image.
        image.SceneObject.Rect!.PutAt(whole * glyphLeft, whole * glyphTop, new(whole * glyph));
        var part = tile.Add<TilePart>(p =>
        {
            p.Plate = plate;
            p.Picture = image;
            p.Ring = ring;
            p.Lock = tile.Lock();
            p.Amount = tile.Pill(26, new(1, 1), new(6, 6));
        });
        part.Show(picture, rarity, amount);
        return part;
    }

    /// <param name="level">Such as "4 / 10".</param>
    public static PowerPart Power(this SceneObject parent, float size, string icon, Color tint, string level = "")
    {
        const float bar = 16;
        var power = parent.Box("Power").Sized(size, size);
        var ring = power.Ring(size);
        // Expects an icon with a plate, since the size makes up for that sprite's margin here,
        // without the help of Icon and PartOf.
        var picture = power.Square("Picture", size / PlatedPart);
        picture.Sprite = Art.Icon(icon);
        var progress = power.Bar(0, Theme.Gold400, thin: true);
        // The bar's lower edge, 18 units up, clears the level pill, which reaches from 12 below
        // the bottom edge to 14 above it.
        progress.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, 18), new(-16, bar));
        var part = power.Add<PowerPart>(p =>
        {
            p.Picture = picture;
            p.Ring = ring;
            p.Lock = power.Lock();
            p.Progress = progress;
            p.Level = power.Pill(26, new(0.5f, 0), new(0, -12));
        });
        part.Level.Show(level, tint);
        part.ShowProgress(null);
        return part;
    }

    /// <param name="size">56, 72 or 120.</param>
    public static FacePart Face(this SceneObject parent, float size, string avatar, Color ring, int level = 0)
    {
        const float edge = 3;
        var face = parent.Box("Face").Sized(size, size);
        var picture = face.Square("Picture", size);
        // The ring is white because a Plate multiplies its layers by its own colour, so one look
        // can take on any colour. A radius of half the size makes it a circle.
        var around = face.Box("Ring").Plate(new(Looks.Edge(size / 2, edge, Color.White)));
        var part = face.Add<FacePart>(p =>
        {
            p.Picture = picture;
            p.Ring = around;
            p.Level = face.Pill(24, new(0.5f, 0), new(0, -8), least: 48);
        });
        part.Show(avatar, ring, level);
        return part;
    }

    /// <summary>A list row that shows a player.</summary>
    /// <param name="rank">The name of a rank icon, if any.</param>
    public static RowPart Player<TControl>(this SceneObject parent, string avatar, string name, string second, string power,
        string level, Relation relation, string rank = "") where TControl : Selectable, new()
    {
        const float numbers = 128;
        var row = parent.Row<TControl>(Theme.Row72, name);
        var o = row.SceneObject;
        o.Face(Theme.Row56, avatar, Theme.Of(relation));
        if (rank != "") o.Icon(rank, 40);
        // Pair returns the texts, so widths are set on their parent, the column. The names take
        // the free width, and the numbers below get a fixed 128, so that they line up from row to
        // row.
        var (_, below) = o.Pair(name, second, below: Theme.Label);
        if (relation == Relation.Own) below.Color = Theme.Of(relation);
        below.Transform.Parent!.SceneObject.Flexible();
        var (value, _) = o.Pair(power, level, Theme.Value, Theme.Label, Align.MiddleRight);
        value.Transform.Parent!.SceneObject.Sized(width: numbers);
        return row;
    }

    /// <summary>The header of a detail column: a picture with name, kind and one line of description beside it.</summary>
    public static SceneObject About(this SceneObject parent, string name, string kind, string line, Color color, Action<SceneObject>? picture = null)
    {
        const float height = 120;
        var about = parent.Line(name: name).Sized(height: height);
        // Runs before the texts are added, which puts the picture to their left. Without it the
        // texts start at the left end.
        picture?.Invoke(about);
        var texts = about.Column(0, name: "Texts").Flexible();
        texts.Text(name, Theme.Subtitle, name: "Name");
        texts.Text(kind, Theme.Strong.In(color), name: "Kind").SceneObject.Sized(height: 32);
        texts.Text(line, Theme.Small, name: "Line");
        return about;
    }

    /// <summary>An `About` header with an item tile as its picture.</summary>
    public static SceneObject Thing(this SceneObject parent, Sprite? picture, UiRarity rarity, string name, string kind, string line) =>
        parent.About(name, kind, line, Theme.Of(rarity), about => about.Tile(120, picture, rarity));

    /// <summary>A label for the amount in the corner of a picture.</summary>
    public static PillPart AmountPill(this SceneObject on) => on.Pill(26, Vector2.One, new(6, 6));

    static Image Ring(this SceneObject o, float size)
    {
        const float around = 4;
        var ring = o.Square("Ring", size + 2 * around);
        (ring.Sprite, ring.Color) = (Art.Ornament("ring"), Theme.Turquoise400);
        ring.SceneObject.SetActive(false);
        return ring;
    }

    /// <summary>
    /// Returns the image inside the icon's box, but it is the box that is hidden. To show the lock,
    /// activate the object of the image's parent.
    /// </summary>
    static Image Lock(this SceneObject o)
    {
        var sign = o.Icon("symbol/lock", 32);
        var room = sign.Transform.Parent!.SceneObject;
        room.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), new(2, 0), new(32));
        room.SetActive(false);
        return sign;
    }

    /// <summary>A small label attached to a corner of the parent.</summary>
    static PillPart Pill(this SceneObject on, float height, Vector2 corner, Vector2 beyond, float least = 28)
    {
        var pill = on.Box("Pill").Free();
        pill.Get<LayoutElement>()!.MinWidth = least;
        // One point serves as anchor and pivot, so the pill grows away from it: at (1, 1) a longer
        // text widens it to the left, at (0.5, 0) to both sides. `beyond` then shifts it, such as
        // 6 to the right and 6 up for amounts.
        pill.Rect!.Hang(corner, corner, corner, beyond, new(least, height));
        pill.Plate(Looks.Pill(Theme.Gold700));
        pill.Add<HorizontalLayout>(l => (l.Padding, l.ChildAlign) = (new(6, 6, 0, 0), Align.MiddleCenter));
        // The height stays as set above; only the width follows the text, and `least` keeps a pill
        // with a single digit from becoming too narrow.
        pill.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var label = pill.Text("", Theme.Strong, Align.MiddleCenter, "Label");
        return pill.Add<PillPart>(p => p.Label = label);
    }

    static Image Square(this SceneObject o, string name, float size)
    {
        var square = o.Box(name);
        square.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
        return square.Add<Image>(i => i.PointerTarget = false);
    }
}
