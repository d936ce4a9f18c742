/*
 * Paints an icon in layers: an optional plate or disc, then the glyph. Draw, DrawSelected and
 * DrawFace choose the background and all end in DrawGlyph, which paints a portrait for guardians
 * and outlines for other groups. DrawOutlines puts one dark contour behind everything, and
 * DrawPart adds the colour and edge lighting of each part. Coordinates assume a square of Size
 * units, so callers scale the canvas for other sizes.
 */
using SkiaSharp;
using Tarvenor.Content.Drawing;
using Tarvenor.Content.Figures;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Content.Icons;

/// <summary>Draws icons in a square of 128 units, with the same plate, gradients, outline and lighting for all.</summary>
public static class IconPainter
{
    public const int Size = 128;
    /// <summary>The group whose icons are portraits.</summary>
    const string Guardians = "guardian";

    const float PlateInset = 6, PlateRadius = 28, OutlineWidth = 7, PartGap = 4.5f;
    static readonly Color s_cream = Color.Hex("#FFF8E8");

    public static void Draw(SKCanvas canvas, Icon icon, bool plate, bool pressed = false)
    {
        var tint = Theme.Accents[icon.Accent];
        if (pressed)
        {
            tint = tint.Deeper(0.22f);
            // Moves plate and glyph down together. The canvas isn't saved here, so the shift also
            // applies to what the caller draws next.
            canvas.Translate(0, 3);
        }
        if (plate) DrawPlate(canvas, tint, pressed);
        DrawGlyph(canvas, icon, tint);
    }

    public static void DrawSelected(SKCanvas canvas, Icon icon)
    {
        // Only the plate is golden. Draw is then called without a plate, so the glyph keeps its
        // own accent.
        DrawPlate(canvas, Theme.Gold400.Lighter(0.3f));
        Draw(canvas, icon, plate: false);
    }

    /// <summary>Draws the icon on a disc that fills the square. The interface adds a ring around it.</summary>
    public static void DrawFace(SKCanvas canvas, Icon icon)
    {
        // The border's stroke is twice as wide as edge because it is centred on the rim: the clip
        // cuts off the outer half and leaves 6 units.
        const float middle = Size / 2, zoom = 1.12f, edge = 6;
        var tint = Theme.Accents[icon.Accent];
        using var disc = Ink.Fall(0, Size, tint.Deeper(0.36f), tint.Deeper(0.74f));
        using var border = Ink.Stroke(Theme.Night900, 2 * edge);
        using var round = new SKRoundRect(SKRect.Create(Size, Size), middle);
        canvas.ClipRoundRect(round, antialias: true);
        canvas.DrawPaint(disc);
        // Saved after the clip, so that Restore undoes the zoom but keeps the border within the
        // disc.
        canvas.Save();
        // Scaling about the middle keeps the glyph centred; a point at 0 moves to -7.68, where the
        // clip removes it.
        canvas.Scale(zoom, zoom, middle, middle);
        DrawGlyph(canvas, icon, tint);
        canvas.Restore();
        canvas.DrawCircle(middle, middle, middle, border);
    }

    /// <summary>The coloured tile behind a glyph.</summary>
    public static void DrawPlate(SKCanvas canvas, Color tint, bool pressed = false)
    {
        const float side = Size - 2 * PlateInset;
        using var shadow = Ink.Plain(Color.Black.Faded(0.35f));
        using var face = Ink.Fall(PlateInset, PlateInset + side, tint.Deeper(0.36f), tint.Deeper(0.74f));
        using var border = Ink.Stroke(tint.Lighter(0.25f).Faded(0.82f), 3);
        // A pressed plate loses its shadow and so appears to lie flat on the surface.
        if (!pressed) canvas.DrawRoundRect(PlateInset, PlateInset + 4, side, side, PlateRadius, PlateRadius, shadow);
        canvas.DrawRoundRect(PlateInset, PlateInset, side, side, PlateRadius, PlateRadius, face);
        // A stroke of 3 reaches 1.5 to each side of its path. The inset of 1.5 aligns its outer
        // edge with the plate's, and the smaller radius keeps the corners parallel.
        canvas.DrawRoundRect(PlateInset + 1.5f, PlateInset + 1.5f, side - 3, side - 3, PlateRadius - 1.5f, PlateRadius - 1.5f, border);
    }

    /// <summary>Draws one to five gems at the bottom of a plate, which show the rarity.</summary>
    public static void DrawGems(SKCanvas canvas, Color tint, int count)
    {
        const float apart = 16, top = 104;
        using var outline = Ink.Stroke(Theme.Night900, 5);
        using var face = Ink.Plain(tint.Lighter(0.45f));
        using var gem = Icon.Outline("M0 0 L7 7 L0 14 L-7 7 Z");
        for (int i = 0; i < count; i++)
        {
            canvas.Save();
            // Centres the row at 64: three gems are at 48, 64 and 80, two at 56 and 72. The
            // division must be by 2f, since whole numbers would push even counts off centre. A
            // count of 0 draws nothing.
            canvas.Translate(Size / 2 + (i - (count - 1) / 2f) * apart, top);
            canvas.DrawPath(gem, outline);
            canvas.DrawPath(gem, face);
            canvas.Restore();
        }
    }

    static void DrawGlyph(SKCanvas canvas, Icon icon, Color tint)
    {
        using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 4, 3, 3, new(0, 0, 0, 130)) };
        // The glyph is collected in a layer, and Restore draws it with a single shadow. With a
        // shadow for each path, the parts would darken one another.
        canvas.SaveLayer(shadow);
        if (icon.Group == Guardians) Portraits.Draw(canvas, icon.Key, Size);
        else DrawOutlines(canvas, icon, tint);
        canvas.Restore();
    }

    static void DrawOutlines(SKCanvas canvas, Icon icon, Color tint)
    {
        using SKPath body = Icon.Outline(icon.Body), dark = Icon.Outline(icon.Dark), bright = Icon.Outline(icon.Bright);
        // The union gives the contour and also the common bounds for the gradients of all parts.
        using var bodyAndDark = body.Op(dark, SKPathOp.Union);
        using var whole = bodyAndDark.Op(bright, SKPathOp.Union);
        using var outline = Ink.Stroke(Theme.Night900, OutlineWidth);
        canvas.DrawPath(whole, outline);        // behind all other parts, so that small ones keep their colour
        // Each part takes its colours from the height of the whole glyph, so a small part near the
        // bottom gets mostly the foot colour.
        DrawPart(canvas, body, whole.Bounds, tint.Lighter(0.5f), tint, 0.8f);
        DrawPart(canvas, dark, whole.Bounds, tint.Deeper(0.38f), tint.Deeper(0.58f), 0.3f);
        // Skin gets a highlight of its own; other bright parts pass 0, as white on near-white
        // would hardly show.
        if (icon.Skin is { } skin) DrawPart(canvas, bright, whole.Bounds, skin.Lighter(0.22f), skin, 0.4f);
        else DrawPart(canvas, bright, whole.Bounds, Color.White, Theme.Mix(s_cream, tint, 0.25f), 0);
    }

    /// <param name="light">The strength of the highlight along the upper left edges.</param>
    static void DrawPart(SKCanvas canvas, SKPath part, SKRect all, Color top, Color foot, float light)
    {
        // Parts may be empty, and then there is nothing to stroke, fill or clip.
        if (part.IsEmpty) return;
        using var gap = Ink.Stroke(Theme.Night900, PartGap);
        using var face = Ink.Fall(all.Top, all.Bottom, top, foot);
        // The face drawn next covers the inner half of this stroke, which leaves a dark line of
        // 2.25 units between the part and those beneath it.
        canvas.DrawPath(part, gap);
        canvas.DrawPath(part, face);
        canvas.Save();
        // Keeps the soft edges of the lighting inside the part, off the gap around it.
        canvas.ClipPath(part, SKClipOperation.Intersect, antialias: true);
        // Shifting the copy right and down uncovers the upper left edge. The strength scales the
        // opacity: 0.8 gives 0.72, and 0 makes the highlight invisible.
        DrawEdge(canvas, part, new(2.6f, 3.2f), Color.White.Faded(0.9f * light));
        // The opposite shift shades the lower right edge, at the same strength for each part.
        DrawEdge(canvas, part, new(-2.6f, -3.4f), foot.Deeper(0.55f).Faded(0.47f));
        canvas.Restore();
    }

    /// <summary>Draws the difference between a shape and a shifted copy of it.</summary>
    static void DrawEdge(SKCanvas canvas, SKPath part, SKPoint by, Color color)
    {
        // Transform changes the path in place, so it works on a copy; the caller's part is needed
        // again for the second edge.
        using var moved = new SKPath(part);
        moved.Transform(SKMatrix.CreateTranslation(by.X, by.Y));
        using var ink = Ink.Plain(color);
        canvas.Save();
        // Excludes the shifted copy, so filling the part colours only the strip it leaves bare.
        // The Save and Restore around it stop this clip from limiting the next edge.
        canvas.ClipPath(moved, SKClipOperation.Difference, antialias: true);
        canvas.DrawPath(part, ink);
        canvas.Restore();
    }
}
