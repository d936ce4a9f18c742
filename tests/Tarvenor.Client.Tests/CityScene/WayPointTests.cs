/*
 * Lets a citizen walk a straight path of three points and checks the extremes of its position and
 * size.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.CityScene;

public sealed class WayPointTests
{
    [Fact]
    public void Citizen_goes_to_and_fro_and_is_small_at_the_ends()
    {
        using var rig = new TestRig();
        Vector3[] path = [new(0, 0, 0), new(0, 0, 10), new(0, 0, 20)];
        var citizen = new SceneObject("citizen").Add<WayPoint>(w => (w.waypoint, w.scaleAtEndpoints) = (path, true));
        citizen.Transform.Position = path[1];
        // Each extreme starts at the wrong end of its range, so the checks fail unless the citizen
        // really gets there. One that stood still at z = 10 would miss both the 18 and the 2.
        float farthest = 0, nearest = 20, least = 1, most = 0;
        for (int i = 0; i < 60 * 30; i++)
        {
            rig.Step();
            float z = citizen.Transform.Position.Z, size = citizen.Transform.LocalScale.X;
            farthest = Math.Max(farthest, z);
            nearest = Math.Min(nearest, z);
            least = Math.Min(least, size);
            most = Math.Max(most, size);
        }
        Assert.InRange(farthest, 18, 21);
        Assert.InRange(nearest, -1, 2);
        Assert.InRange(least, 0, 0.2f);
        Assert.Equal(1, most, 0.01f);
        Assert.Empty(rig.Errors);
    }
}
