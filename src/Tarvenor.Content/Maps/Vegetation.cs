/*
 * Chooses at most one doodad for each grid point of the world and tells whether a point is
 * blocked. The constructor runs Choose for the whole square and stores the results in one array,
 * which the indexer and IsOvergrown read afterwards. Choose works from the relief, the land and
 * noise at the coordinates, and doesn't look at doodads chosen for other points.
 */
using Tarvenor.Rules;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.Content.Maps;

/// <summary>Determines the vegetation and the obstacles at each grid point:
/// groves surrounded by low plants, rows of rocks, landmarks, and floating plants.</summary>
sealed class Vegetation
{
    const int Side = WorldLayout.Side;

    readonly Relief _relief;
    readonly WmDoodadKind?[] _doodads = new WmDoodadKind?[Side * Side];

    public Vegetation(Relief relief)
    {
        _relief = relief;
        // Rows can run in parallel because each writes its own part of the array and Choose reads
        // no entry of it. A rule that looked up a neighbour's doodad here would depend on timing.
        Parallel.For(0, Side, y =>
        {
            for (int x = 0; x < Side; x++) _doodads[y * Side + x] = Choose(x, y);
        });
    }

    /// <summary>
    /// Both coordinates must be from 0 to Side - 1: an x of Side would give the first point of the
    /// next row. IsOvergrown therefore checks the bounds first.
    /// </summary>
    public WmDoodadKind? this[int x, int y] => _doodads[y * Side + x];

    public bool IsBlocked(int x, int y) => !IsDryAndLevel(x, y) || IsOvergrown(x, y);
    public bool IsOvergrown(int x, int y) => WorldTiles.Contains(x, y) && this[x, y] is { } doodad && WmGroundAssets.Blocks(doodad);

    bool IsDryAndLevel(int x, int y) => _relief[x, y] != Relief.River && _relief.IsLevel(x, y);

    WmDoodadKind? Choose(int x, int y)
    {
        if (!_relief.IsLevel(x, y)) return null;
        var land = Land.At(x, y);
        float chance = Noise.Of(x + 9000, y);
        if (_relief[x, y] == Relief.River) return Floating(land, x, y, chance);
        if (Relief.IsThroneClearing(x, y)) return chance < 0.12f ? land.Low[0] : null;

        float grove = Grove(land, x, y);
        if (grove > 0) return HidesFreeGround(land, x, y) ? land.Rim : Pick(land.Tall, Noise.At(x * 0.5f, y * 0.5f + 70) * 0.7f + chance * 0.3f);
        // The kind needs its own noise sample: chance is already below 0.55 here, so it would
        // reach only the first kinds of the list.
        if (grove > -0.05f && chance < 0.55f) return Pick(land.Low, Noise.Of(x, y + 9000));
        // Noise between 0.47 and 0.53 forms narrow lines, and the second sample keeps only parts
        // of them, which gives rows of rocks.
        if (MathF.Abs(Noise.At(x * 0.16f + 50, y * 0.16f) - 0.5f) < 0.03f && Noise.At(x * 0.2f, y * 0.2f + 800) > 0.58f) return land.Rock;
        // The first matching limit wins: 0.001 gives a landmark, 0.01 a rock, 0.05 a low plant and
        // 0.07 or more nothing.
        return chance switch
        {
            < 0.002f => land.Landmark,
            < 0.02f => land.Rock,
            < 0.07f => Pick(land.Low, Noise.Of(x, y + 9000)),
            _ => null,
        };
    }

    WmDoodadKind? Floating(Land land, int x, int y, float chance)
    {
        if (land.IsMild && chance < 0.02f) return WmDoodadKind.Boat;
        return chance > 0.6f && _relief.ToLand(x, y) < 2.5f && Noise.At(x * 0.3f + 7, y * 0.3f) > 0.6f ? land.Floating : null;
    }

    /// <summary>Positive inside a grove.</summary>
    float Grove(Land land, int x, int y) =>
        Noise.At(x * 0.36f + 17, y * 0.36f) * 0.62f + Noise.At(x * 0.09f, y * 0.09f + 33) * 0.38f - land.GrovesFrom
        + land.GrovesByWater * Maths.Clamp01((6 - _relief.ToWater(x, y)) / 3);

    /// <summary>The camera faces north, so a tree covers the next grid point in this direction.</summary>
    bool HidesFreeGround(Land land, int x, int y) => IsDryAndLevel(x, y + 1) && (Grove(land, x, y + 1) <= 0 || Relief.IsThroneClearing(x, y + 1));

    /// <summary>
    /// A share of 0.5 with four kinds gives index 2. The minimum keeps a share of 1 on the last
    /// kind, and the array must not be empty.
    /// </summary>
    static WmDoodadKind Pick(WmDoodadKind[] kinds, float share) => kinds[Math.Min((int)(share * kinds.Length), kinds.Length - 1)];
}
