/*
 * Checks the map's rectangle and the conversion between height levels and drawn heights with plain
 * values, without a scene.
 */
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Client.Tests.WorldMap.Geometry;

public sealed class GeometryTests
{
    static readonly WmRect s_square = new(0, 0, 10, 10);

    [Fact]
    public void A_size_never_becomes_negative()
    {
        Assert.Equal(WmRect.Empty, new WmRect(3, 4, -1, 5));
        var rect = s_square;
        Assert.False(rect.Set(1, 1, -1, 1));
        Assert.False(rect.AddBorder(-1, 0));
        rect.Height = -2;
        // The three changes above must leave the rectangle as it was. The setter of Height returns
        // nothing, so this comparison is what shows that -2 was refused. Resize differs: it turns
        // -1 into 0 and still takes the height of 4.
        Assert.Equal(s_square, rect);
        rect.Resize(-1, 4);
        Assert.Equal(new WmRect(0, 0, 0, 4), rect);
    }

    [Fact]
    public void Far_edges_are_exclusive()
    {
        var neighbour = new WmRect(10, 0, 5, 5);
        Assert.True(s_square.Intersects(0, 0));
        Assert.False(s_square.Intersects(10, 5));
        Assert.False(s_square.Intersects(neighbour));
        neighbour.Intersect(s_square);
        // Rectangles that merely touch give a width of 0, while the position and the height of 5
        // remain.
        Assert.Equal(new WmRect(10, 0, 0, 5), neighbour);
    }

    [Fact]
    public void Subtraction_gives_rows_first_and_then_columns()
    {
        // The hole covers 3 to 7 on both axes. Two rows of full width come first, then the columns
        // beside the hole, limited to its height. The areas 30 + 30 + 12 + 12 make 84 = 100 - 16,
        // so no piece overlaps another.
        Assert.Equal([new(0, 0, 10, 3), new(0, 7, 10, 3), new(0, 3, 3, 4), new(7, 3, 3, 4)], WmRect.AWithoutB(s_square, new(3, 3, 4, 4)));
        Assert.Equal([new(0, 4, 10, 6)], WmRect.AWithoutB(s_square, new(-5, -5, 20, 9)));
        Assert.Equal([s_square], WmRect.AWithoutB(s_square, new(10, 0, 5, 5)));
        Assert.Empty(WmRect.AWithoutB(s_square, s_square));
    }

    [Theory]
    [InlineData(2, 2, 3, 5, true)]       // inside
    [InlineData(-5, 4, 20, 6, true)]     // crosses the whole rectangle
    [InlineData(5, 20, 20, 5, false)]    // passes a corner, although the bounding boxes overlap
    [InlineData(12, 0, 20, 0, false)]    // on the same line as a side
    public void Segments_against_a_rectangle(float x1, float y1, float x2, float y2, bool meets) =>
        Assert.Equal(meets, s_square.LineIntersects(new(x1, y1), new(x2, y2)));

    [Theory]
    [InlineData(0, 0f)]
    [InlineData(1, 1f)]
    [InlineData(2, 1.5f)]
    [InlineData(7, 4f)]
    public void A_drawn_height_reads_back_as_its_level(int level, float height)
    {
        Assert.Equal(height, WmUnitConverter.ConvertLogicalToRenderHeight(level));
        // Reading back must tolerate a height slightly too low: 1.496 is still level 2.
        Assert.Equal(level, WmUnitConverter.ConvertRenderToLogicalHeight(height - 0.004f));
    }
}
