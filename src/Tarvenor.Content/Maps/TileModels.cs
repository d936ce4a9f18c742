/*
 * Builds the meshes for flat ground, slopes, water and the selection marker, each paired with its
 * asset path. OfLand repeats the ground and slope meshes for each region, because the region's
 * colours are part of them. Slopes come from Strips, which sweeps a SlopeProfile along the contour
 * line and uses PointOf to place its points for straight edges and both kinds of corner.
 * MapCommand converts the finished builders into mesh files.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;
using static Tarvenor.Content.Maps.SlopeProfile;
using static Tarvenor.WorldMap.Views.WmGroundAssets;

namespace Tarvenor.Content.Maps;

/// <summary>The meshes of terrain tiles, with a size of 1 × 1 around the origin. Edges rise towards +x, and corners towards +x and +z.</summary>
static class TileModels
{
    /// <summary>
    /// Each facet of a corner spans 30 degrees of its quarter circle.
    /// </summary>
    const int Facets = 3;
    /// <summary>
    /// At the same origin, water at this height meets the LakeShore profile between its points at
    /// 0.26 and 0.18, at share 0.58.
    /// </summary>
    const float HalfLevelLakeHeight = 0.2f;

    // The terrain shader uses the vertex alpha as the weight of the ground colour. A paint's surface type is stored in that alpha.
    static readonly Paint s_ground = new(Color.White, Surface.Glow);
    /// <summary>
    /// Used for the lip, whose colour thus lies between the ground above it and the cliff face
    /// below.
    /// </summary>
    const Surface HalfGround = Surface.Lamp;

    static readonly Vector3 s_below = new(0, -9, 0);

    public static IEnumerable<(string Path, MeshBuilder Mesh)> All() =>
    [
        .. Land.All.SelectMany(OfLand),
        (FULL_LEVEL_LAKE, Square(Color.White, WATER_LEVEL)),
        (HALF_LEVEL_LAKE, Square(Color.White, HalfLevelLakeHeight)),
        (WATER_PLANE, Square(Color.White, 0)),
        (SELECTION_RING, Ring()),
    ];

    static IEnumerable<(string, MeshBuilder)> OfLand(Land land)
    {
        for (int i = 0; i < GROUND_VARIATIONS; i++) yield return (WmGroundAssets.Ground(land.Region, i), Meadow(land, i));
        foreach (var type in Slopes)
        {
            // Bank and Beach split one profile at share 0.30. The comparison relies on the order
            // of the Strip enum, where Sand comes after WetSand: Ground, Lip and Face go to Bank,
            // the two sands to Beach. Both conditions must stay complementary, or strips would be
            // missing or doubled.
            yield return (Slope(land.Region, SlopePart.Bank, type), Strips(land, Bank, type, strip => strip < Strip.WetSand));
            yield return (Slope(land.Region, SlopePart.Cliff, type), Strips(land, Cliff, type, _ => true));
            yield return (Slope(land.Region, SlopePart.LakeShore, type), Strips(land, LakeShore, type, _ => true));
            for (int i = 0; i < BEACH_VARIATIONS; i++) yield return (Slope(land.Region, SlopePart.Beach, type, i), Beach(land, type, i));
        }
    }

    static MeshBuilder Square(Paint paint, float y, int seed = 1)
    {
        var b = new MeshBuilder(seed) { Vary = 0 };
        b.Face(paint, s_below, new(-0.5f, y, -0.5f), new(0.5f, y, -0.5f), new(0.5f, y, 0.5f), new(-0.5f, y, 0.5f));
        return b;
    }

    /// <summary>Flat ground. Later variations have more grass.</summary>
    static MeshBuilder Meadow(Land land, int variation)
    {
        var b = Square(s_ground, 0, variation + 7);
        // Set after the square has been added, so only the tufts vary and the ground itself stays
        // uniform.
        b.Vary = 0.08f;
        // Variations 0 to 3 get 0, 1, 1 and 2 tufts in Greenland and Jungle, and one less
        // elsewhere. The -1 for variation 0 just means that the loop doesn't run.
        int tufts = (variation + 1) / 2 - (land.Region is WmRegionType.Greenland or WmRegionType.Jungle ? 0 : 1);
        for (int i = 0; i < tufts; i++) b.Tuft(land.Grass, new(b.Random.Range(-0.45f, 0.45f), 0, b.Random.Range(-0.45f, 0.45f)));
        return b;
    }

    static MeshBuilder Beach(Land land, WmTileType type, int variation)
    {
        var b = Strips(land, Bank, type, strip => strip >= Strip.WetSand, seed: variation + 3);
        // The bank is about 0.46 high at share 0.62, so a foot at 0.45 is slightly sunk into the
        // sand.
        if (land.IsMild && variation == 2) b.Reeds(PointOf(type, 0.62f, 0.45f, 0.5f));
        // At a NegativeCorner, share 1 shrinks to the tile's corner point, which leaves no
        // shoreline to place the pads along.
        if (land.IsMild && variation == 3 && type != WmTileType.NegativeCorner) b.LilyPads(PointOf(type, 1, 0.5f, WATER_LEVEL + 0.015f), 0.75f);
        return b;
    }

    static MeshBuilder Strips(Land land, SlopeProfile profile, WmTileType type, Func<Strip, bool> isWanted, int seed = 1)
    {
        var b = new MeshBuilder(seed) { Vary = 0.025f };
        var points = profile.Points;
        for (int facet = 0; facet < Facets; facet++)
        {
            float from = facet / (float)Facets, to = (facet + 1f) / Facets;
            foreach (var (upper, lower) in points.Zip(points.Skip(1)).Where(pair => isWanted(pair.First.Strip)))
                b.Face(PaintOf(land, upper.Strip), s_below, PointOf(type, upper.Share, from, upper.Height), PointOf(type, upper.Share, to, upper.Height),
                    PointOf(type, lower.Share, to, lower.Height), PointOf(type, lower.Share, from, lower.Height));

            // A curved slope is a quarter circle, so the remaining corner of the tile has to be filled.
            var (rim, far) = type == WmTileType.Corner ? (points[^1], -0.5f) : (points[0], 0.5f);
            // The gap is at the low corner for Corner and at the high corner for NegativeCorner.
            // The strip test gives it to just one of Bank and Beach: Beach fills the low one, Bank
            // the high one. LakeShore starts at share 0.46, so its NegativeCorner stays open at
            // the top.
            if (type != WmTileType.Edge && rim.Share is 0 or 1 && isWanted(rim.Strip))
                b.Face(PaintOf(land, rim.Strip), s_below, new(far, rim.Height, far),
                    PointOf(type, rim.Share, from, rim.Height), PointOf(type, rim.Share, to, rim.Height));
        }
        return b;
    }

    /// <param name="along">The position along the contour line, from 0 to 1.</param>
    static Vector3 PointOf(WmTileType type, float share, float along, float height)
    {
        // Turns `along` into an angle from 0 to 90 degrees. The cases below are the inverse of
        // SlopeProfile.ShareAt for the fixed uphill directions of these meshes, so both must
        // change together, or the depth textures no longer fit the banks. For a Corner at share 1,
        // the arc runs from (-0.5, 0.5) to (0.5, -0.5) in x and z.
        var (sin, cos) = float.SinCosPi(along / 2);
        return type switch
        {
            WmTileType.Edge => new(0.5f - share, height, along - 0.5f),
            WmTileType.Corner => new(0.5f - cos * share, height, 0.5f - sin * share),
            _ => new(cos * (1 - share) - 0.5f, height, sin * (1 - share) - 0.5f),
        };
    }

    static Paint PaintOf(Land land, Strip strip) => strip switch
    {
        Strip.Ground => s_ground,
        Strip.Lip => new(land.Ground * 0.86f, HalfGround),
        Strip.Face => land.Cliff,
        Strip.LowerFace => land.Cliff * 0.82f,
        Strip.Sand => land.Beach * 0.94f,
        _ => land.Beach,
    };

    /// <summary>The selection marker. It is in the XY plane, because the marker is scaled along these axes.</summary>
    static MeshBuilder Ring()
    {
        const int Segments = 40;
        var b = new MeshBuilder { Vary = 0 };
        for (int i = 0; i < Segments; i++)
            b.Sheet(new(Color.White, Surface.Glow), litFromAbove: false, At(i, 0.62f), At(i + 1, 0.62f), At(i + 1, 0.55f), At(i, 0.55f));
        return b;

        // Segment 0 points towards +y, and each step turns by 9 degrees. Segment 40 falls on
        // segment 0 again, which closes the ring.
        static Vector3 At(int segment, float radius) => new Vector3(float.SinPi(2f * segment / Segments), float.CosPi(2f * segment / Segments), 0) * radius;
    }
}
