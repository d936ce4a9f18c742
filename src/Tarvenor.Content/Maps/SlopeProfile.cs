using Tarvenor.WorldMap.Data;

namespace Tarvenor.Content.Maps;

/// <summary>The profile of a sloped tile, from its high edge (share 0) to its low edge (share 1). Heights are relative to the tile's lower level.
/// Each point also specifies the material of the strip after it.</summary>
sealed class SlopeProfile(params (float Share, float Height, SlopeProfile.Strip Strip)[] points)
{
    public enum Strip { Ground, Lip, Face, LowerFace, WetSand, Sand }

    public static readonly SlopeProfile Bank =
        new((0, 1, Strip.Ground), (0.16f, 1, Strip.Lip), (0.22f, 0.94f, Strip.Face), (0.30f, 0.70f, Strip.Sand),
            (0.58f, 0.52f, Strip.WetSand), (1, -0.1f, Strip.WetSand));

    public static readonly SlopeProfile Cliff =
        new((0, 0.5f, Strip.Ground), (0.34f, 0.5f, Strip.Lip), (0.40f, 0.44f, Strip.Face),
            (0.47f, 0.22f, Strip.LowerFace), (0.54f, 0, Strip.Ground), (1, 0, Strip.Ground));

    /// <summary>Covers the base of a cliff beside a lake.</summary>
    public static readonly SlopeProfile LakeShore = new((0.46f, 0.26f, Strip.Sand), (0.62f, 0.18f, Strip.WetSand), (1, 0.01f, Strip.WetSand));

    public IReadOnlyList<(float Share, float Height, Strip Strip)> Points => points;

    /// <summary>Returns the position of a point along the slope. Slopes at corners are curved around the single high or low corner.</summary>
    /// <param name="at">Relative to the tile's centre, from -0.5 to 0.5.</param>
    public static float ShareAt(WmTileType type, Vector2 uphill, Vector2 at) => type switch
    {
        WmTileType.Edge => 0.5f - Vector2.Dot(at, uphill),
        WmTileType.Corner => Vector2.Distance(at, uphill / 2),
        WmTileType.NegativeCorner => 1 - Vector2.Distance(at, -uphill / 2),
        _ => 1,
    };

    public float HeightAt(float share)
    {
        int next = 1;
        while (next < points.Length - 1 && points[next].Share < share) next++;
        var (from, to) = (points[next - 1], points[next]);
        return Maths.Lerp(from.Height, to.Height, (share - from.Share) / (to.Share - from.Share));
    }
}
