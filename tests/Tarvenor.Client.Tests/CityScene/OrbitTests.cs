/*
 * Covers three things: how the orbit camera turns, by command, by momentum and by dragging; where
 * it ends up; and how the sides of the city blend by angle. Most tests build a bare camera with
 * the Camera helper, while the drag test loads the real city scene and uses its camera. Dispose
 * also fails a test for errors that the rig recorded.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Environment;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.CityScene;

/// <summary>Tests the camera that orbits the city, and the light that depends on its position.</summary>
public sealed class OrbitTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose()
    {
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    CameraOrbital Camera(float angle = 0)
    {
        var camera = new SceneObject("camera").Add<CameraOrbital>(c => c.m_angleYAxis = angle);
        _rig.Step();
        return camera;
    }

    /// <summary>
    /// The camera's angle is the place's angle less 180, plus the whole turns already made. From
    /// 725, two turns are 720, so place 0 gives 720 + 0 - 180 = 540, even though 900 would be
    /// nearer.
    /// </summary>
    [Theory]
    [InlineData(0, 725, 540)]
    [InlineData(90, 725, 630)]
    [InlineData(0, 0, -180)]
    public void Turns_to_a_place_and_keeps_whole_turns(float place, float before, float after)
    {
        var camera = Camera(before);
        camera.LookAt(Ground.Polar(place, 50), 0);
        Assert.Equal(after, camera.Angle, 0.01f);
        _rig.Step();
        // The cross product of two unit vectors is zero when they lie on one line, whichever way
        // each points.
        Assert.Equal(0, Vector3.Cross(Maths.Normalize(camera.Transform.Position with { Y = 0 }), Ground.Polar(place, 1)).Length(), 0.001f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(20)]
    public void Runs_out_equally_far_at_every_frame_rate(int framesPerSecond)
    {
        var camera = Camera();
        camera.SetMovement(new(3, 0));          // the average of three frames, two of them without movement
        // Ten seconds in either case, as 600 short or 200 long frames; the coarser steps get a
        // wider tolerance.
        _rig.Step(framesPerSecond * 10, 1f / framesPerSecond);
        Assert.Equal(36, camera.Angle, framesPerSecond == 60 ? 1 : 4f);
    }

    [Fact]
    public void Ground_stays_under_the_finger()
    {
        _rig.With(GameAssemblies.All).Load("city");
        var camera = CameraOrbital.Instance!;
        var lens = camera.Get<Camera>()!;
        Vector2 from = new(860, 330), to = new(1100, 330);
        // Both pixels are projected onto one level plane at the height first touched, so that
        // uneven ground does not distort the distance.
        float height = Picking.Cast(lens.ScreenRay(from), float.PositiveInfinity, out var hit) ? hit.Point.Y : -4.56f;
        var grabbed = Under(from);
        _rig.Press(from);
        for (int i = 1; i <= 24; i++) _rig.MoveTo(Vector2.Lerp(from, to, i / 24f));
        _rig.Step(3);                           // the camera follows the average of three frames
        Assert.Equal(0, Vector3.Distance(Under(to), grabbed), 3f);

        Vector3 Under(Vector2 pixel)
        {
            var ray = lens.ScreenRay(pixel);
            ray.Meets(new(Vector3.UnitY, new Vector3(0, height, 0)), out float distance);
            return ray.At(distance);
        }
    }

    /// <summary>
    /// A blend from side 0 to side 1 runs from 30 to 60 degrees, so 40 gives (40 - 30) / 30 = 1/3,
    /// and 60 already belongs wholly to side 1. Side 0 reaches across the zero angle, as 355 and 10
    /// show.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0, 0)]
    [InlineData(40, 0, 1, 1 / 3f)]
    [InlineData(355, 0, 0, 0)]
    [InlineData(320, 3, 0, 2 / 3f)]
    [InlineData(30, 0, 1, 0)]
    [InlineData(60, 1, 1, 0)]
    public void Sides_blend_into_each_other(float angle, int from, int to, float share)
    {
        var sides = new SceneObject("sides").Add<OrbitModel>(o => o.m_orbitalPiePieces = CitySides.Pieces);
        sides.InitTransitions();
        Assert.True(sides.GetBlend(Ground.Polar(angle, 1), out int first, out int second, out float found));
        Assert.Equal((from, to), (first, second));
        Assert.Equal(share, found, 0.001f);
    }
}
