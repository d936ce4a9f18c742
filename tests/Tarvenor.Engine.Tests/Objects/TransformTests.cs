/*
 * Checks how transforms and rectangles derive their world placement from their parents. World
 * values are computed with rounding, so most comparisons go through Near with its tolerance of a
 * thousandth. The rectangle test is one chain in which each step starts from the layout left by
 * the step before.
 */
namespace Tarvenor.Engine.Tests.Objects;

public sealed class TransformTests : RigTest
{
    [Fact]
    public void World_placement_survives_a_new_parent()
    {
        var parent = new SceneObject("p").Transform;
        parent.Position = new(5, 0, 0);
        parent.LocalAngles = new(0, 90, 0);
        parent.LocalScale = new(2, 2, 2);
        var child = new SceneObject("c").Transform;
        child.Position = new(1, 2, 3);
        child.SetParent(parent);
        Near(new(1, 2, 3), child.Position);
        Near(Vector3.One, child.WorldScale);
        // Keeping the world scale of 1 under a parent scaled by 2 has made the local scale 1/2.
        // Without keepWorld, the local values stay and the world values change.
        child.SetParent(null, keepWorld: false);
        Near(Vector3.One / 2, child.LocalScale);
    }

    [Fact]
    public void Angles_turn_about_z_then_x_then_y()
    {
        var t = new SceneObject("t").Transform;
        t.LocalAngles = new(0, 90, 0);
        Near(Vector3.UnitX, t.Forward);
        // This pair tells the orders apart: x first tips forward down to −Y, where the turn about
        // y leaves it. With y first, forward would end at +X.
        t.LocalAngles = new(90, 90, 0);
        Near(-Vector3.UnitY, t.Forward);
        t.LocalAngles = new(10, 20, 30);
        Near(new(10, 20, 30), t.LocalAngles);
        t.LookAt(new(0, 0, -5));
        Near(-Vector3.UnitZ, t.Forward);
    }

    [Fact]
    public void Clearing_the_changed_mark_never_hides_the_next_move()
    {
        var parent = new SceneObject("p").Transform;
        var child = new SceneObject("c", parent.SceneObject).Transform;
        // The second round is the real test: the mark was cleared but the child's position was not
        // read since the first move, and the parent's next move must still set it.
        for (int x = 1; x < 3; x++)
        {
            child.Changed = false;
            parent.Position = new(x, 0, 0);
            Assert.True(child.Changed);
        }
        Near(new(2, 0, 0), child.Position);
    }

    [Fact]
    public void Rectangle_follows_its_parent_by_anchors()
    {
        var outer = new SceneObject("o", null, rect: true).Rect!;
        outer.SizeDelta = new(200, 100);
        var inner = new SceneObject("i", outer.SceneObject, rect: true).Rect!;
        // The edges keep their distances from the parent's edges: 200 − 10 − 30 = 160 wide and 100
        // − 20 − 40 = 40 high.
        inner.Stretch(left: 10, bottom: 20, right: 30, top: 40);
        Assert.Equal(new Vector2(160, 40), inner.Size);
        Assert.Equal((new Vector2(10, 20), new Vector2(-30, -40)), (inner.OffsetMin, inner.OffsetMax));
        outer.SetSize(new(400, 100));
        Assert.Equal(new Vector2(360, 40), inner.Size);
        var corners = new Vector3[4];
        inner.WorldCorners(corners);
        // With the parent's pivot in its middle, its left edge is at −200 and its lower one at
        // −50; adding 10 and 20 gives −190 and −30.
        Near(new(-190, -30, 0), corners[0]);
        outer.Pivot = Vector2.One;
        inner.WorldCorners(corners);
        // With the pivot in the upper right corner, the parent reaches from −400 to 0 and from
        // −100 to 0, hence −390 and −80.
        Near(new(-390, -80, 0), corners[0]);
        outer.Pivot = new(0.5f);
        inner.Position = Vector3.Zero;
        outer.SetSize(new(200, 100));
        // Placed at the parent's centre, the rectangle keeps x = 0 when the parent narrows from
        // 400 to 200. The height is left out of the comparison.
        Near(new(0, 0, 0), inner.Position with { Y = 0 });
    }

    static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 1e-3f, $"expected {expected}, is {actual}");
}
