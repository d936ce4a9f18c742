/*
 * Checks how a line is cut where it crosses the grid. DDAUtil.GetParams finds the crossed
 * coordinates of one axis, DDA lists the crossings of a whole line, and GridHelper finds the texel
 * that lies behind a crossing in the direction of travel. Walk includes the end points, so its
 * lists begin and end with a vertex of type None.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Marches.Ribbons;
using static Tarvenor.WorldMap.Geometry.EdgeType;

namespace Tarvenor.Client.Tests.WorldMap.Geometry;

public sealed class GridTraversalTests
{
    [Theory]
    [InlineData(1.2f, 1.8f, 1, 0, 0, 0)]
    [InlineData(2, 5, 1, 3, 4, 2)]          // the end points do not count as crossed
    [InlineData(5, 2, 1, 4, 3, 2)]
    [InlineData(2, 2, 1, 0, 0, -1)]
    [InlineData(10, 200, 64, 64, 192, 3)]
    [InlineData(64, 128, 64, 0, 0, 0)]
    public void Crossed_coordinates_of_an_axis(float start, float end, int stepSize, int first, int last, int steps)
    {
        var crossed = DDAUtil.GetParams(start, end, stepSize);
        Assert.Equal(steps, crossed.steps);
        // Without a crossing the first and last coordinates are not compared. From 10 to 200 in
        // steps of 64 the crossed ones are 64, 128 and 192, so there are 3.
        if (steps > 0) Assert.Equal((first, last), (crossed.start, crossed.end));
    }

    [Fact]
    public void Crossings_come_in_the_direction_of_travel_and_grid_points_once()
    {
        Assert.Equal([new(0.5f, 3, None), new(1, 3, Vertical), new(2, 3, Vertical), new(2.5f, 3, None)], Walk(new(0.5f, 3), new(2.5f, 3)));
        Assert.Equal([new(0.5f, 0.5f, None), new(1, 1, Horizontal), new(2, 2, Horizontal), new(2.5f, 2.5f, None)], Walk(new(0.5f, 0.5f), new(2.5f, 2.5f)));
        // This line crosses x = 1 and x = 2, then y = 1 at x = 2.9, then x = 3. The way back meets
        // the same edges in reverse order.
        Assert.Equal([None, Vertical, Vertical, Horizontal, Vertical, None], Walk(new(0.5f, 0.2f), new(3.5f, 1.2f)).Select(v => v.m_edgeType));
        Assert.Equal([None, Vertical, Horizontal, Vertical, Vertical, None], Walk(new(3.5f, 1.2f), new(0.5f, 0.2f)).Select(v => v.m_edgeType));
    }

    [Fact]
    public void The_texel_behind_a_crossing()
    {
        var north = new GridHelper(1, new(0, 1));
        var south = new GridHelper(1, new(0, -1));
        Assert.Equal(new(2.25f, 7.75f), north.GetTexelPivotPoint(new(2.5f, 7.51f)));
        // Both coordinates lie halfway between grid points and go to the even one: 2.5 becomes 2
        // and 3.5 becomes 4.
        Assert.Equal(new IntVector2(2, 4), north.GetGridPoint(new(2.5f, 3.5f)).m_gridPoint);
        Assert.True(Maths.SamePoint(new(4.25f, 6.25f), north.GetAffectedGridPoint(new(4.3f, 6, Horizontal)).m_texelPivot));
        Assert.True(Maths.SamePoint(new(4.25f, 5.75f), south.GetAffectedGridPoint(new(4.3f, 6, Horizontal)).m_texelPivot));
    }

    static List<VertexInfo> Walk(Vector2 start, Vector2 end)
    {
        var result = new List<VertexInfo>();
        new DDAUtil().DDA(new(start, end), includeEndpoints: true, result, 1);
        return result;
    }
}
