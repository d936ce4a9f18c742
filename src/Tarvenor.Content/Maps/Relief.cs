using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Content.Maps;

/// <summary>The height of each grid point: 0 is river, 1 is land, 2 is plateau. The result is the same in each run.</summary>
sealed class Relief
{
    public const int River = 0, Lowland = 1, Plateau = 2;

    const int Side = WorldLayout.Side;

    readonly byte[] _levels = new byte[Side * Side];
    readonly float[] _toWater, _toLand;

    public Relief()
    {
        Parallel.For(0, Side, y =>
        {
            for (int x = 0; x < Side; x++) _levels[y * Side + x] = (byte)Plan(x, y);
        });
        // Sectors can be processed in parallel, because there are rivers between them.
        Parallel.For(0, WorldLayout.Sectors * WorldLayout.Sectors, Smooth);
        _toWater = Distances(level => level == River);
        _toLand = Distances(level => level != River);
    }

    /// <summary>Points outside the world are river.</summary>
    public int this[int x, int y] => WorldTiles.Contains(x, y) ? _levels[y * Side + x] : River;

    public static bool IsThroneClearing(int x, int y) => FromCentre(x, y) <= WorldLayout.ThroneClearing;

    /// <summary>Returns the distance to water in tiles, also between grid points.</summary>
    public float ToWater(float x, float y) => Sample(_toWater, x, y);
    public float ToLand(float x, float y) => Sample(_toLand, x, y);

    /// <summary>True if the four tiles around the grid point have the same height.</summary>
    public bool IsLevel(int x, int y)
    {
        int level = this[x, y];
        for (int i = 0; i < 9; i++)
            if (this[x + i % 3 - 1, y + i / 3 - 1] != level) return false;
        return true;
    }

    /// <summary>Returns the tile whose lower left corner is the grid point:
    /// its lowest level, its shape, and the uphill direction (-1, 0 or 1 for each axis).</summary>
    public (int Level, WmTileType Type, Vector2 Uphill) TileAt(int x, int y)
    {
        int a = this[x, y], b = this[x + 1, y], c = this[x, y + 1], d = this[x + 1, y + 1], low = Math.Min(Math.Min(a, b), Math.Min(c, d));
        var type = (a + b + c + d - 4 * low) switch
        {
            0 => WmTileType.Ground,
            1 => WmTileType.Corner,
            2 => WmTileType.Edge,
            _ => WmTileType.NegativeCorner,
        };
        return (low, type, type == WmTileType.Ground ? Vector2.UnitX : new(Math.Sign(b + d - a - c), Math.Sign(c + d - a - b)));
    }

    static float FromCentre(int x, int y) => new Vector2(x - Side / 2, y - Side / 2).Length();

    static int Plan(int x, int y)
    {
        if (WorldLayout.IsRiverMargin(x, y) || IsBay(x, y)) return River;
        if (FromCentre(x, y) <= WorldLayout.ThroneClearing + 3) return Lowland;
        var land = Land.At(x, y);
        if (IsStream(x, y, land.Streams) || Noise.At(x * 0.13f + 700, y * 0.13f) * 0.8f + Noise.At(x * 0.4f, y * 0.4f + 90) * 0.2f > 0.86f) return River;
        return Noise.At(x * 0.12f + 300, y * 0.12f) * 0.7f + Noise.At(x * 0.31f, y * 0.31f + 500) * 0.3f > land.PlateauFrom ? Plateau : Lowland;
    }

    /// <summary>Widens the rivers between sectors irregularly, and rounds the corners of sectors.</summary>
    static bool IsBay(int x, int y)
    {
        const float CornerRadius = 11;
        var intoCorner = Vector2.Max(Vector2.Zero, new(CornerRadius - WorldLayout.FromSectorEdge(x), CornerRadius - WorldLayout.FromSectorEdge(y)));
        float bend = Noise.At(x * 0.07f + 40, y * 0.07f) * 0.6f + Noise.At(x * 0.27f, y * 0.27f + 20) * 0.4f;
        return CornerRadius - intoCorner.Length() < 6.5f * bend - 1;
    }

    /// <summary>Streams follow a contour line of low-frequency noise. Dividing by its gradient keeps their width constant.</summary>
    static bool IsStream(int x, int y, float halfWidth)
    {
        float here = Flow(x, y), slope = new Vector2(Flow(x + 1, y) - here, Flow(x, y + 1) - here).Length();
        return MathF.Abs(here - 0.5f) < halfWidth * (0.7f + 0.7f * Noise.At(x * 0.2f + 11, y * 0.2f)) * MathF.Max(slope, 0.006f);

        static float Flow(int x, int y) =>
            Noise.At(x * 0.021f + y * 0.012f + 5, y * 0.021f - x * 0.012f + 60) * 0.82f + Noise.At(x * 0.075f, y * 0.075f + 9) * 0.18f;
    }

    /// <summary>Lowers points until each tile has one of the four supported shapes and no ridge is narrower than a tile.</summary>
    void Smooth(int sector)
    {
        int left = sector % WorldLayout.Sectors * WorldLayout.SectorSide, bottom = sector / WorldLayout.Sectors * WorldLayout.SectorSide;
        for (bool changed = true; changed;)
        {
            changed = false;
            for (int y = bottom; y < bottom + WorldLayout.SectorSide; y++)
                for (int x = left; x < left + WorldLayout.SectorSide; x++)
                {
                    if (_levels[y * Side + x] == River || CanStand(y * Side + x)) continue;
                    _levels[y * Side + x]--;
                    changed = true;
                }
        }
    }

    bool CanStand(int point)
    {
        int level = _levels[point];
        bool isCornerOfFlatTile = false;
        for (int corner = 0; corner < 4; corner++)
        {
            int dx = corner % 2 * 2 - 1, dy = (corner / 2 * 2 - 1) * Side;
            int beside = _levels[point + dx], above = _levels[point + dy], opposite = _levels[point + dx + dy],
                lowest = Math.Min(Math.Min(beside, above), opposite);
            bool isSaddle = opposite >= level && beside < level && above < level;
            if (lowest < level - 1 || isSaddle) return false;
            isCornerOfFlatTile |= lowest >= level;
        }
        return isCornerOfFlatTile;
    }

    /// <summary>A chamfer distance transform with a forward and a backward pass.</summary>
    float[] Distances(Func<int, bool> isGoal)
    {
        float[] distances = Array.ConvertAll(_levels, level => isGoal(level) ? 0f : 99);
        for (int i = Side + 1; i < distances.Length; i++) Relax(i, -1);
        for (int i = distances.Length - Side - 2; i >= 0; i--) Relax(i, 1);
        return distances;

        // The neighbours at the end of a row are in the next row, which has no effect because both ends are river.
        void Relax(int i, int way) => distances[i] = MathF.Min(distances[i], MathF.Min(
            MathF.Min(distances[i + way], distances[i + way * Side]) + 1,
            MathF.Min(distances[i + way * (Side - 1)], distances[i + way * (Side + 1)]) + 1.414f));
    }

    static float Sample(float[] values, float x, float y)
    {
        int left = Math.Clamp((int)x, 0, Side - 2), bottom = Math.Clamp((int)y, 0, Side - 2), i = bottom * Side + left;
        float u = Maths.Clamp01(x - left), v = Maths.Clamp01(y - bottom);
        return float.Lerp(float.Lerp(values[i], values[i + 1], u), float.Lerp(values[i + Side], values[i + Side + 1], u), v);
    }
}
