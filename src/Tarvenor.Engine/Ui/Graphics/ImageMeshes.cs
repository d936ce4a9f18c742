/*
 * Turns a sprite's area into quads in a VertexBuilder. Slice and Tile both start with Cut, which
 * places four grid lines per axis for positions and texture coordinates, and AddPart draws one
 * cell between them. Tile replaces the middle cell with repeated quads. Fill draws either one
 * cropped bar or up to four quadrants around a pivot, each built by AddQuarter. Cropping applies
 * equally to positions and texture coordinates, so the picture is cut off instead of squeezed.
 */
namespace Tarvenor.Engine;

/// <summary>Creates the meshes of sliced, tiled and filled images.</summary>
static class ImageMeshes
{
    /// <summary>The maximum number of tiles along one side. Beyond it, the tiles are enlarged.</summary>
    const int MOST_TILES = 100;

    /// <summary>The directions, clockwise from the top.</summary>
    static readonly Vector2[] s_clock = [Vector2.UnitY, Vector2.UnitX, -Vector2.UnitY, -Vector2.UnitX];

    public static void Slice(VertexBuilder v, Rect area, Sprite sprite, Color32 color, bool center)
    {
        Span<Vector2> at = stackalloc Vector2[4], uv = stackalloc Vector2[4];
        Cut(area, sprite, at, uv);
        for (int x = 0; x < 3; x++)
            for (int y = 0; y < 3; y++)
                if (center || x != 1 || y != 1) AddPart(v, at, uv, x, y, color);
    }

    public static void Tile(VertexBuilder v, Rect area, Sprite sprite, Color32 color, bool center)
    {
        Span<Vector2> at = stackalloc Vector2[4], uv = stackalloc Vector2[4];
        Cut(area, sprite, at, uv);
        // The middle of the sprite counts as at least one pixel, so the step of the loops below is
        // above zero even if the borders take up the whole sprite.
        Vector2 room = at[2] - at[1], tile = Vector2.Max(sprite.Size - Sum(sprite.Border), Vector2.One) / sprite.PixelsPerUnit;
        tile = Vector2.Max(tile, room / MOST_TILES);
        for (float x = 0; x < room.X; x += tile.X)
        {
            // The last tile is cut to what remains. With a room of 250 and tiles of 100, the
            // shares are 1, 1 and 0.5.
            float shareX = Math.Min(1, (room.X - x) / tile.X);
            for (float y = 0; y < room.Y; y += tile.Y)
            {
                if (!center) break;
                var share = new Vector2(shareX, Math.Min(1, (room.Y - y) / tile.Y));
                var min = at[1] + new Vector2(x, y);
                v.AddQuad(min, min + tile * share, uv[1], uv[1] + (uv[2] - uv[1]) * share, color);
            }
        }
        // The edges are stretched along their side, not repeated like the middle.
        for (int x = 0; x < 3; x++)
            for (int y = 0; y < 3; y++)
                if (x != 1 || y != 1) AddPart(v, at, uv, x, y, color);
    }

    public static void Fill(VertexBuilder v, Rect area, Rect uv, Color32 color, Image image)
    {
        if (image.FillAmount <= 0) return;
        if (image.FillMethod is FillMethod.Horizontal or FillMethod.Vertical) FillBar(v, area, uv, color, image);
        else FillClock(v, area, uv, color, image);
    }

    static void FillBar(VertexBuilder v, Rect area, Rect uv, Color32 color, Image image)
    {
        var share = image.FillMethod == FillMethod.Horizontal ? new Vector2(image.FillAmount, 1) : new Vector2(1, image.FillAmount);
        // The unfilled part in front of the bar. For 0.25 from the right it is (0.75, 0), so the
        // bar runs from 0.75 to 1. The other axis has a share of 1 and stays at 0.
        var free = image.FillOrigin is FillOrigin.Right or FillOrigin.Top ? Vector2.One - share : Vector2.Zero;
        v.AddQuad(area.Min + area.Size * free, area.Min + area.Size * (free + share), uv.Min + uv.Size * free, uv.Min + uv.Size * (free + share), color);
    }

    /// <summary>Fills the area that a hand has passed while rotating around the pivot through one, two or four quadrants.</summary>
    static void FillClock(VertexBuilder v, Rect area, Rect uv, Color32 color, Image image)
    {
        var (pivot, start, quarters) = Clock(image.FillMethod, image.FillOrigin);
        for (int i = 0; i < quarters; i++)
        {
            // Each quadrant takes its part of the total. An amount of 0.6 over four quadrants
            // gives 2.4, thus shares of 1, 1 and 0.4, and the fourth is skipped.
            float share = Math.Min(1, image.FillAmount * quarters - i);
            if (share <= 0) return;
            // Counterclockwise starts at the far end of the same range and walks back. The mask in
            // the call wraps direction 4 to 0.
            int from = image.FillClockwise ? start + i : start + quarters - i, to = image.FillClockwise ? from + 1 : from - 1;
            AddQuarter(v, area, uv, color, pivot, from & 3, to & 3, share);
        }
    }

    /// <summary>Returns the pivot as a fraction of the area, the first direction of the clockwise rotation, and the number of quadrants.</summary>
    static (Vector2 Pivot, int Start, int Quarters) Clock(FillMethod method, FillOrigin origin) => (method, origin) switch
    {
        (FillMethod.Radial90, FillOrigin.UpperLeft) => (new(0, 1), 1, 1),
        (FillMethod.Radial90, FillOrigin.UpperRight) => (new(1, 1), 2, 1),
        (FillMethod.Radial90, FillOrigin.LowerRight) => (new(1, 0), 3, 1),
        (FillMethod.Radial90, _) => (new(0, 0), 0, 1),
        (FillMethod.Radial180, FillOrigin.Left) => (new(0, 0.5f), 0, 2),
        (FillMethod.Radial180, FillOrigin.Top) => (new(0.5f, 1), 1, 2),
        (FillMethod.Radial180, FillOrigin.Right) => (new(1, 0.5f), 2, 2),
        (FillMethod.Radial180, _) => (new(0.5f, 0), 3, 2),
        (_, FillOrigin.Right) => (new(0.5f), 1, 4),
        (_, FillOrigin.Bottom) => (new(0.5f), 2, 4),
        (_, FillOrigin.Left) => (new(0.5f), 3, 4),
        _ => (new(0.5f), 0, 4),
    };

    static void AddQuarter(VertexBuilder v, Rect area, Rect uv, Color32 color, Vector2 pivot, int from, int to, float share)
    {
        Vector2 first = Reach(pivot, from), last = Reach(pivot, to);
        // The hand's position along the far side, as a fraction of the quadrant's extent, so that
        // it meets the corner at a share of 0.5 for any aspect ratio. The limit keeps the angle
        // below 90 degrees, where the tangent has no finite value.
        float slope = MathF.Tan(Math.Min(share, 0.999999f) * MathF.PI / 2);
        // Up to half, the hand ends on the side opposite the pivot, and the fourth corner falls
        // onto the pivot to leave a triangle. Beyond half, the shape includes the quadrant's outer
        // corner, and the hand ends on the adjacent side.
        Span<Vector2> corners =
        [
            pivot, pivot + first, share > 0.5f ? pivot + first + last : pivot + first + last * slope, share > 0.5f ? pivot + last + first / slope : pivot,
        ];
        bool up = from == 0 || to == 0, right = from == 1 || to == 1;
        int own = up ? right ? 0 : 3 : right ? 1 : 2;       // the corner of the quadrant at which the pivot is
        // A step of 3 is one backwards modulo 4. Corners listed counterclockwise thus still land
        // in the builder's fixed order, and the triangles keep their winding.
        int step = ((from + 1) & 3) == to ? 1 : 3;
        v.AddQuads(1, out var positions, out var colors, out var uvs);
        colors.Fill(color);
        for (int i = 0; i < 4; i++)
        {
            int corner = (own + i * step) & 3;
            positions[corner] = new(area.Min + area.Size * corners[i], 0);
            uvs[corner] = uv.Min + uv.Size * corners[i];
        }
    }

    /// <summary>
    /// The vector from the pivot to the edge of the area, in fractions of the area. From a pivot of
    /// (0.5, 0), up gives (0, 1) and right gives (0.5, 0).
    /// </summary>
    static Vector2 Reach(Vector2 pivot, int direction)
    {
        var d = s_clock[direction];
        return d * (d.X + d.Y > 0 ? Vector2.One - pivot : pivot);
    }

    /// <summary>Calculates the lower left corners of the nine parts, and the upper right corner of the last one.</summary>
    static void Cut(Rect area, Sprite sprite, Span<Vector2> at, Span<Vector2> uv)
    {
        var border = sprite.Border;
        Vector2 low = new(border.Left, border.Bottom), high = new(border.Right, border.Top);
        // Borders that do not fit are scaled down per axis until they meet. Borders of 20 and 20
        // in a width of 30 shrink by 0.75 to 15 each. The small minimum prevents a division by
        // zero without borders.
        var shrink = Vector2.Min(Vector2.One, area.Size / Vector2.Max((low + high) / sprite.PixelsPerUnit, new(0.001f)));
        (at[0], at[3]) = (area.Min, area.Max);
        (at[1], at[2]) = (area.Min + low / sprite.PixelsPerUnit * shrink, area.Max - high / sprite.PixelsPerUnit * shrink);
        var pixel = sprite.OuterUv.Size / sprite.Size;
        (uv[0], uv[3]) = (sprite.OuterUv.Min, sprite.OuterUv.Max);
        (uv[1], uv[2]) = (uv[0] + low * pixel, uv[3] - high * pixel);
    }

    static void AddPart(VertexBuilder v, Span<Vector2> at, Span<Vector2> uv, int x, int y, Color32 color)
    {
        Vector2 min = new(at[x].X, at[y].Y), max = new(at[x + 1].X, at[y + 1].Y);
        // Parts without extent are left out, such as those of a missing border or a middle with no
        // room.
        if (max.X > min.X && max.Y > min.Y) v.AddQuad(min, max, new(uv[x].X, uv[y].Y), new(uv[x + 1].X, uv[y + 1].Y), color);
    }

    static Vector2 Sum(Padding border) => new(border.Left + border.Right, border.Top + border.Bottom);
}
