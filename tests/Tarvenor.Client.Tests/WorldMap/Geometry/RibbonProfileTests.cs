/*
 * Checks the heights of the ribbon that WmMarchCreator lays over the ground as a list of elements.
 * Grid builds a square height grid from a function, so a test can describe its ground by a string
 * or by random hills. The elements are compared as text, or HeightAt turns them back into a height
 * at a given distance, which is held against GroundAt.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches.Ribbons;
using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.Client.Tests.WorldMap.Geometry;

public sealed class RibbonProfileTests
{
    const int SIDE = 64;
    const float WIDTH = 0.4f;

    [Theory]
    [InlineData("1111111111", 1.5f, 8.5f, "Straight 7")]
    [InlineData("0000000000", 1.5f, 8.5f, "Straight 7")]                                        // across water
    [InlineData("1111122222", 1.5f, 8.5f, "Straight 2.5, HalfUp 0.5, Straight 4")]
    [InlineData("2222211111", 1.5f, 8.5f, "Straight 3, HalfDown 0.5, Straight 3.5")]
    [InlineData("2222222211", 1.5f, 7.8f, "Straight 5.81, HalfDown 0.5, Straight 0.01")]        // is shortened to leave space for the step
    [InlineData("2222222211", 7.4f, 7.8f, "HalfDownInQuarterStep 0.25, Straight 0.15")]         // without enough space
    [InlineData("1111122222", 8.5f, 1.5f, "Straight 4, HalfDown 0.5, Straight 2.5")]
    public void Steps_between_levels(string levels, float start, float end, string profile)
    {
        // Each digit is the level of one column. Columns outside the string take the nearest
        // digit, so the ground goes on unchanged there.
        var grid = Grid((x, _) => levels[Math.Clamp(x, 0, levels.Length - 1)] - '0');
        // The way runs along x. For "1111122222" the ribbon is straight from 1.5 to 4, climbs
        // until 4.5 and is straight for the last 4, which makes 7 in all.
        var elements = new WmMarchCreator(WIDTH).CreateMarch(grid, new(start, 20), new(end, 20), out var rotation)!;
        Assert.Equal(profile, string.Join(", ", elements.Select(e => FormattableString.Invariant($"{e.m_type} {e.m_length:0.##}"))));
        Assert.Equal(start < end ? 90 : 270, rotation, 0.01f);
    }

    [Fact]
    public void A_ribbon_reaches_its_end_and_never_sinks_into_a_hill()
    {
        // The fixed seed repeats the same hills and ways, so a failure can be reproduced.
        var random = new Random(5);
        var hills = Enumerable.Range(0, 60).Select(_ => new Rectangle(random.Next(SIDE), random.Next(SIDE), random.Next(2, 7), random.Next(2, 7))).ToArray();
        var grid = Grid((x, y) => hills.Any(hill => hill.Contains(x, y)) ? 2 : 1);
        for (int i = 0; i < 300; i++)
        {
            Vector2 start = new(random.Next(SIDE), random.Next(SIDE)), way = new Vector2(random.Next(SIDE), random.Next(SIDE)) - start;
            // The creator may return null for a way, for which there is nothing to measure.
            if (new WmMarchCreator(WIDTH).CreateMarch(grid, start, start + way, out _) is not { } elements) continue;
            Assert.Equal(way.Length(), elements.Sum(e => e.m_length), 0.03f);
            var direction = Vector2.Normalize(way);
            var side = new Vector2(-direction.Y, direction.X) * WIDTH / 2;
            // The first and last 0.6 of the way are not checked, so a way of less than 1.2 is
            // checked for its length alone.
            for (float t = 0.6f; t < way.Length() - 0.6f; t += 0.05f)
            {
                var centre = start + direction * t;
                // The ribbon reaches 0.2 to each side of its centre line, so a hill under one edge
                // counts as well.
                float ground = Math.Max(GroundAt(grid, centre), Math.Max(GroundAt(grid, centre + side), GroundAt(grid, centre - side)));
                // A ribbon may dip a little while it climbs a step. One that stays at height 1
                // under a hill of 1.5 is 0.5 too low and fails.
                Assert.True(HeightAt(elements, t) > ground - 0.3f, $"At {t} of the way from {start} to {start + way}");
            }
        }
    }

    [Fact]
    public void A_ribbon_that_fails_does_not_spoil_the_next_one()
    {
        var creator = new WmMarchCreator(WIDTH);
        // The null grid makes the first call throw. The same creator must then return a single
        // element of length 7, without anything left from the diagonal way.
        Assert.Throws<NullReferenceException>(() => creator.CreateMarch(null!, new(1.5f, 20), new(8.5f, 27), out _));
        Assert.Equal(7, Assert.Single(creator.CreateMarch(Grid((_, _) => 1), new(1.5f, 20), new(8.5f, 20), out _)!).m_length, 0.01f);
    }

    /// <summary>
    /// Knows the heights of levels 1 and 2 only, which are the levels of the random hills.
    /// </summary>
    static float GroundAt(WmGridData grid, Vector2 point) => grid.GetGridPointHeight(Maths.Round(point.X), Maths.Round(point.Y)) == 2 ? 1.5f : 1;

    static float HeightAt(List<MarchElement> elements, float way)
    {
        // Whole elements are taken off the distance until it falls into one. The last element
        // takes whatever remains, so a rounding error at the end does not run past the list.
        int i = 0;
        while (i < elements.Count - 1 && way > elements[i].m_length) way -= elements[i++].m_length;
        return elements[i].m_start.Y + ClimbOf(elements[i].m_type) * ShareOfClimb(way / elements[i].m_length);
    }

    static WmGridData Grid(Func<int, int, int> levelAt)
    {
        var grid = new WmGridData(SIDE, SIDE);
        for (int i = 0; i < SIDE * SIDE; i++) grid.SetGridPointHeight(i % SIDE, i / SIDE, (byte)levelAt(i % SIDE, i / SIDE));
        for (int i = 0; i < SIDE * SIDE; i++)
        {
            // A tile is flat when its four corners have one level. The neighbours are asked from
            // the function and not from the grid, so levelAt must also accept SIDE, one beyond the
            // last column and row.
            int x = i % SIDE, y = i / SIDE, level = levelAt(x, y);
            bool isFlat = level == levelAt(x + 1, y) && level == levelAt(x, y + 1) && level == levelAt(x + 1, y + 1);
            grid.SetTileType(x, y, isFlat ? WmTileType.Ground : WmTileType.Edge);
        }
        return grid;
    }

    readonly record struct Rectangle(int X, int Y, int Width, int Height)
    {
        public bool Contains(int x, int y) => x >= X && x < X + Width && y >= Y && y < Y + Height;
    }
}
