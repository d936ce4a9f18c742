using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Reorders graphics so that those with the same rendering state are drawn together: twenty rows with an image and a text take two draws
/// instead of forty. The result looks the same, because overlapping graphics keep their order.
///
/// The canvas is divided into tiles. A graphic's level is the highest level in its tiles, plus one if that has a different look.
/// Graphics are sorted by level, and within a level by look.</summary>
sealed class DrawOrder(Canvas canvas)
{
    /// <summary>In units. The interface uses distances of 8. Very large canvases have larger tiles.</summary>
    const float TILE = 8;
    const int MOST_TILES = 1 << 16;
    /// <summary>The bits of a tile that store the look. The bits above contain its highest level.</summary>
    const int LOOK_BITS = 8;

    static readonly List<(Material Material, Texture? Texture, RectMask? Clip)> s_looks = [];
    static int[] s_tiles = [], s_keys = [], s_starts = [];

    readonly List<Graphic> _graphics = [];
    Vector2 _corner;
    float _tile = TILE;
    int _columns = 1, _rows = 1;

    public List<Graphic> Graphics => _graphics;

    public void Find(CanvasOrder order)
    {
        Cut();
        var all = CollectionsMarshal.AsSpan(order.Graphics);
        CollectionsMarshal.SetCount(_graphics, all.Length);
        var sorted = CollectionsMarshal.AsSpan(_graphics);
        int start = 0, mark = 0;
        for (int i = 0; i <= all.Length; i++)
        {
            // Nothing is moved across nested canvases and masks.
            bool border = i == all.Length || all[i].IsBorder;
            for (; mark < order.Marks.Count && order.Marks[mark].At == i; mark++) border = true;
            if (!border) continue;
            Sort(all[start..i], sorted[start..i]);
            if (i < all.Length && all[i].IsBorder)
            {
                sorted[i] = all[i];
                start = i + 1;
            }
            else
            {
                start = i;
            }
        }
    }

    /// <summary>Returns true if the graphic is still inside the tiles for which it was sorted.</summary>
    public bool Holds(Graphic graphic)
    {
        var (now, then) = (TilesOf(graphic.Range), graphic.Range.Tiles);
        return now.Left >= then.Left && now.Bottom >= then.Bottom && now.Right <= then.Right && now.Top <= then.Top;
    }

    void Cut()
    {
        var rect = canvas.SceneObject.Rect?.Rect ?? default;
        _corner = rect.Min;
        for (_tile = TILE; ; _tile *= 2)
        {
            _columns = Math.Max(1, (int)MathF.Ceiling(rect.Width / _tile));
            _rows = Math.Max(1, (int)MathF.Ceiling(rect.Height / _tile));
            if ((long)_columns * _rows <= MOST_TILES) break;
        }
        if (s_tiles.Length < _columns * _rows) s_tiles = new int[MOST_TILES];
    }

    void Sort(Span<Graphic> from, Span<Graphic> to)
    {
        if (from.Length < 3 || !FindKeys(from, out int levels, out int looks))
        {
            from.CopyTo(to);
            foreach (var graphic in from) graphic.Range.Tiles = TilesOf(graphic.Range);
            return;
        }
        // A counting sort, which is stable. With too many levels, graphics are not sorted by look.
        bool byLook = (levels + 1) * looks <= 8 * from.Length + 64;
        int keys = byLook ? (levels + 1) * looks : levels + 1;
        if (s_starts.Length < keys + 1) s_starts = new int[keys * 2 + 1];
        var starts = s_starts.AsSpan(0, keys + 1);
        starts.Clear();
        for (int i = 0; i < from.Length; i++)
        {
            int level = s_keys[i] >> LOOK_BITS, look = (s_keys[i] & (1 << LOOK_BITS) - 1) - 1;
            starts[(s_keys[i] = byLook ? level * looks + look : level) + 1]++;
        }
        for (int key = 0; key < keys; key++) starts[key + 1] += starts[key];
        for (int i = 0; i < from.Length; i++) to[starts[s_keys[i]]++] = from[i];
    }

    /// <summary>Determines the level and look of each graphic. Returns false if there are more looks than a tile can store.</summary>
    bool FindKeys(Span<Graphic> graphics, out int levels, out int looks)
    {
        s_tiles.AsSpan(0, _columns * _rows).Clear();
        s_looks.Clear();
        if (s_keys.Length < graphics.Length) s_keys = new int[graphics.Length * 2];
        levels = 0;
        for (int i = 0; i < graphics.Length; i++)
        {
            var graphic = graphics[i];
            int look = LookOf(graphic);
            int level = Raise(graphic.Range.Tiles = TilesOf(graphic.Range), look);
            levels = Math.Max(levels, level);
            s_keys[i] = level << LOOK_BITS | look;
        }
        looks = s_looks.Count;
        return looks < 1 << LOOK_BITS;
    }

    /// <summary>Returns the one-based number of the graphic's look. There are few, so a linear search is faster than a hash table.</summary>
    static int LookOf(Graphic graphic)
    {
        var looks = CollectionsMarshal.AsSpan(s_looks);
        for (int i = 0; i < looks.Length; i++)
            if (looks[i].Texture == graphic.Look.Texture && looks[i].Material == graphic.Look.Material && looks[i].Clip == graphic.Around.Clip) return i + 1;
        if (s_looks.Count < 1 << LOOK_BITS) s_looks.Add((graphic.Look.Material, graphic.Look.Texture, graphic.Around.Clip));
        return s_looks.Count;
    }

    int Raise(TileRect tiles, int look)
    {
        int level = 0;
        for (int row = tiles.Bottom; row <= tiles.Top; row++)
            foreach (int tile in s_tiles.AsSpan(row * _columns + tiles.Left, tiles.Right - tiles.Left + 1))
            {
                int above = (tile >> LOOK_BITS) + ((tile & (1 << LOOK_BITS) - 1) == look ? 0 : 1);
                level = Math.Max(level, above);
            }
        for (int row = tiles.Bottom; row <= tiles.Top; row++)
            s_tiles.AsSpan(row * _columns + tiles.Left, tiles.Right - tiles.Left + 1).Fill(level << LOOK_BITS | look);
        return level;
    }

    /// <summary>Touching edges do not count as overlap. Areas outside the canvas belong to the outer tiles.</summary>
    TileRect TilesOf(in CanvasRange range)
    {
        Vector2 min = (range.Min - _corner) / _tile + new Vector2(0.05f), max = (range.Max - _corner) / _tile - new Vector2(0.05f);
        return new(Tile(min.X, _columns), Tile(min.Y, _rows), Tile(Math.Max(min.X, max.X), _columns), Tile(Math.Max(min.Y, max.Y), _rows));
    }

    static ushort Tile(float at, int count) => (ushort)(at > 0 ? Math.Min((int)at, count - 1) : 0);
}
