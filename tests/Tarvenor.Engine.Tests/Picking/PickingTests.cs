/*
 * Checks ray casts against colliders and the movement of a walker over them. The first test puts
 * three colliders along one ray and takes away the nearest step by step, so that the next one
 * behind it must be met; the order of its lines therefore matters. The qualifier in Engine.Picking
 * is needed because the plain name would mean this test namespace.
 */
namespace Tarvenor.Engine.Tests.Picking;

public sealed class PickingTests : RigTest
{
    static readonly Ray s_ahead = new(default, Vector3.UnitZ);

    [Fact]
    public void Nearest_collider_on_a_wanted_layer_is_met_in_its_own_scale_and_turn()
    {
        At("sphere", 30).Add<SphereCollider>(c => c.Radius = 1);                            // scaled by 2, so it begins at 28
        var box = At("box", 20);
        box.Add<BoxCollider>(c => (c.Center, c.Size) = (new(1, 0, 0), new(4, 8, 2)));       // from −1 to 3, rotated towards the ray, so it begins at 14
        box.Transform.LocalAngles = new(0, 90, 0);
        var mesh = At("mesh", 10);
        mesh.Add<MeshCollider>(c => c.Mesh = Floor());
        // The turn by −90 about x makes the floor stand upright, with its upper side facing the
        // ray.
        mesh.Transform.LocalAngles = new(-90, 0, 0);

        Meets("mesh", 10);
        mesh.Layer = Layers.Terrain;
        Meets("box", 14, ~Layers.Bit(Layers.Terrain));
        mesh.SetActive(false);
        Meets("box", 14);
        box.Get<BoxCollider>()!.Enabled = false;
        Meets("sphere", 28);
        // The sphere begins at 28, just beyond this limit.
        Assert.False(Engine.Picking.Cast(s_ahead, 27.9f, out _));
        // A ray that starts in the middle of the sphere does not meet it from within.
        Assert.False(Engine.Picking.Cast(new(new(0, 0, 30), Vector3.UnitZ), float.PositiveInfinity, out _));
    }

    [Fact]
    public void Walker_follows_the_ground_and_falls_where_there_is_none()
    {
        // The box reaches from x = 0 to 10, and its top is at 0.3.
        new SceneObject("Stairs").Add<BoxCollider>(c => (c.Center, c.Size) = (new(5, 0, 0), new(10, 0.6f, 10)));
        var walker = new SceneObject("Walker");
        walker.Add<SphereCollider>();
        var mover = walker.Add<GroundMover>();
        mover.Move(new(1, -1, 0));
        // The fall by 1 ends on the box at 0.3.
        Assert.Equal(new(1, 0.3f, 0), walker.Transform.Position);
        mover.Move(new(-2, -1, 0));
        // At x = −1 there is no ground, so the whole fall counts: 0.3 − 1 = −0.7.
        Assert.Equal(new(-1, -0.7f, 0), walker.Transform.Position);
    }

    static SceneObject At(string name, float z)
    {
        var o = new SceneObject(name);
        o.Transform.Position = new(0, 0, z);
        o.Transform.LocalScale = new(2);
        return o;
    }

    static Mesh Floor()
    {
        var b = new MeshBuilder();
        b.Floor((_, _) => Color.White, 0, 4, 4, 1);
        return b.ToMesh("floor");
    }

    static void Meets(string name, float distance, int layers = Layers.All)
    {
        Assert.True(Engine.Picking.Cast(s_ahead, float.PositiveInfinity, out var hit, layers));
        Assert.Equal((name, distance), (hit.Collider.Name, MathF.Round(hit.Distance, 3)));
        // The ray starts at the origin and runs along z, so the distance is also the z of the
        // point met.
        Assert.Equal(distance, hit.Point.Z, 0.001f);
    }
}
