/*
 * Flies a camera between the overview and close-ups by telling the zoom component which object is
 * selected, with null for none. The orbit, look-at and zoom components sit on one camera, so the
 * tests read the outcome from its transform and field of view after a number of frames. The last
 * test leaves the zoom out and drives a separate look-at rig through a camera target.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Cameras;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.CityScene;

/// <summary>Tests the camera flights to buildings and back.</summary>
public sealed class ZoomTests : IDisposable
{
    /// <summary>
    /// Initialisers run in textual order, so the rig exists before the camera's scene object is
    /// made.
    /// </summary>
    readonly TestRig _rig = new();
    readonly Camera _camera = new SceneObject("camera").Add<Camera>(c => c.FieldOfView = 42);
    readonly CameraOrbital _orbit;
    readonly CameraLookAt _lookAt;
    readonly CameraZoomToBuilding _zoom;

    public ZoomTests()
    {
        (_orbit, _lookAt) = (_camera.Add<CameraOrbital>(), _camera.Add<CameraLookAt>());
        // Added after the look-at component, because it is handed a reference to it.
        _zoom = _camera.Add<CameraZoomToBuilding>(z => z.m_cameraLookAt = _lookAt);
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    static CityPointOfInterest Thing(float fieldOfView) => new SceneObject("thing").Add<CityPointOfInterest>(p =>
        p.m_buildingCameraTransform = new() { m_position = new(0, 20, 60), m_rotation = Maths.LookRotation(-Vector3.UnitZ), m_fieldOfView = fieldOfView });

    static void AssertNear(Vector3 expected, Vector3 found) => Assert.Equal(0, Vector3.Distance(expected, found), 0.05f);

    /// <summary>
    /// The first row takes the thing's own camera transform as it is. With a field of view of 1
    /// that transform is passed over: the camera stands about 24.1 out on the diagonal (17.07 times
    /// the root of 2), at height 5 and with a field of view of 30.
    /// </summary>
    [Theory]
    [InlineData(25, 0, 20, 60, 25)]
    [InlineData(1, 17.07f, 5, 17.07f, 30)]          // no angle, so the camera looks from outside, at a point without an object
    public void Flies_to_the_close_up_and_three_times_as_fast_back(float own, float x, float y, float z, float fieldOfView)
    {
        var overview = _camera.Transform.Position;
        _zoom.NotifySelectedBuildingChanged(Thing(own).SceneObject);
        _rig.Step(60);
        AssertNear(new(x, y, z), _camera.Transform.Position);
        Assert.Equal(fieldOfView, _camera.FieldOfView, 0.01f);

        _zoom.NotifySelectedBuildingChanged(null);
        // Pins the length of the way back: still under way after 5 frames, arrived after 10.
        _rig.Step(5);
        Assert.False(_zoom.InOverview);
        _rig.Step(5);
        Assert.True(_zoom.InOverview);
        AssertNear(overview, _camera.Transform.Position);
        Assert.Equal(42, _camera.FieldOfView, 0.01f);
    }

    [Fact]
    public void Letting_go_of_nothing_moves_nothing()
    {
        var overview = _camera.Transform.Position;
        _zoom.NotifySelectedBuildingChanged(null);
        _rig.Step(2);
        // Compared exactly, without tolerance, so even a tiny drift would fail.
        Assert.Equal((overview, 42), (_camera.Transform.Position, _camera.FieldOfView));
    }

    [Fact]
    public void Turn_to_a_place_waits_until_the_camera_is_back()
    {
        var place = new SceneObject("place");
        place.Transform.Position = Ground.Polar(100, 50);
        _zoom.NotifySelectedBuildingChanged(Thing(25).SceneObject);
        // Asked for during the close-up, the turn has to be kept and not dropped: the angle stays
        // 0 for 120 frames and changes only once the selection is gone.
        _orbit.ScrollToBuildingSlot(place, deviation: 0);
        _rig.Step(120);
        Assert.Equal(0, _orbit.Angle);

        _zoom.NotifySelectedBuildingChanged(null);
        _rig.Step(60);
        AssertNear(Ground.Polar(100, 1), Maths.Normalize(_camera.Transform.Position with { Y = 0 }));
    }

    [Fact]
    public void Close_up_follows_what_moves()
    {
        var (thing, head) = (Thing(25), new SceneObject("head").Transform);
        thing.m_dynamicLookTarget = thing.Add<CameraTarget>(t => t.m_cameraTarget = head);
        _zoom.NotifySelectedBuildingChanged(thing.SceneObject);
        // Moved after the selection, so a target read only once would not do. From the camera at
        // (0, 20, 60) to the head is (30, 0, -30), which gives the direction (1, 0, -1).
        head.Position = new(30, 20, 30);
        _rig.Step(600);
        AssertNear(Maths.Normalize(new Vector3(1, 0, -1)), _camera.Transform.Forward);
    }

    [Fact]
    public void Target_leads_a_camera_to_one_of_its_settings()
    {
        var holder = new SceneObject("holder").Add<CameraLookAt>(l => l.m_distance = 10);
        var camera = new SceneObject("lens", holder.SceneObject).Add<Camera>();
        camera.Transform.LocalPosition = -Vector3.UnitZ;
        var target = new SceneObject("figure").Add<CameraTargetExtended>(t => t.m_extendedSettings = [new(), new(20, new(0, 0, 4), new(0, 1, -2))]);
        (target.m_cameraTarget, target.Transform.Position) = (target.Transform, new(0, 0, 30));
        target.Apply(holder, 1, camera);
        _rig.Step(240);
        // Along z that is target 30, plus setting offset 4, less distance 10, less 2 for the
        // camera's new local position: 22. The earlier local offset of -1 is replaced, not added.
        AssertNear(new(0, 1, 22), camera.Transform.Position);
        Assert.Equal(20, camera.FieldOfView, 0.01f);
    }
}
