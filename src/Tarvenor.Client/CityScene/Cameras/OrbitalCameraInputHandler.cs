/*
 * Turns one-finger drags into steps for the camera. When a touch begins, Begin lays a horizontal
 * plane through the point that was hit; in later frames, Drag compares the points on it under the
 * old and new finger position. m_touchCount and m_touchPos carry the state from frame to frame.
 */
using Tarvenor.Ui.Framework.SceneImages;

namespace Tarvenor.CityScene.Cameras;

/// <summary>Turns the city with one finger, so that the ground below the finger follows it.</summary>
[FrameOrder(-500)]
public sealed class OrbitalCameraInputHandler : Component, ICameraInputHandler
{
    /// <summary>The height at which drags are measured that begin on no object: that of the water.</summary>
    [Authored] public float m_pickPlaneHeight = -4.56f;
    ICameraInput? m_input;
    IGameCamera? m_gameCamera;
    Camera? m_camera;
    int m_touchCount;
    Vector2 m_touchPos;
    Plane m_plane;

    public void FindComponents()
    {
        m_input = Get<ICameraInput>();
        m_gameCamera = Get<IGameCamera>();
        m_camera = Get<Camera>();
    }

    protected override void OnWake() => m_plane = new(Vector3.UnitY, new Vector3(0, m_pickPlaneHeight, 0));
    protected override void OnFirstFrame() => FindComponents();
    /// <summary>
    /// A finger that is still down then starts a new drag instead of continuing from an old
    /// position.
    /// </summary>
    protected override void OnEnabled() => m_touchCount = 0;

    protected override void OnFrame()
    {
        if (m_input.OrNone() is not { } input || m_gameCamera.OrNone() is not { } gameCamera || m_camera.OrNone() is not { } camera) return;
        int count = input.GetTouchCount();
        if (count == 1)
        {
            var position = input.GetTouchPosition(0);
            var ray = ScenePicker.CreateRayFromCameraThroughPosition(camera, position);
            // The old position is cast again with the present camera, so the camera's own turn
            // since then does not count as dragging.
            if (m_touchCount == 0) Begin(gameCamera, ray);
            else Drag(gameCamera, ScenePicker.CreateRayFromCameraThroughPosition(camera, m_touchPos), ray);
            m_touchPos = position;
        }
        m_touchCount = count;
    }

    void Begin(IGameCamera gameCamera, Ray ray)
    {
        gameCamera.StopMovement();
        var pickPoint = Picking.Cast(ray, float.PositiveInfinity, out var hit) ? hit.Point : new(0, m_pickPlaneHeight, 0);
        m_plane = new(Vector3.UnitY, pickPoint);
    }

    void Drag(IGameCamera gameCamera, Ray previous, Ray current)
    {
        if (!previous.Meets(m_plane, out float fromDistance) || !current.Meets(m_plane, out float toDistance)) return;
        Vector3 from = previous.At(fromDistance), to = current.At(toDistance);
        float yaw = (MathF.Atan2(to.X, to.Z) - MathF.Atan2(from.X, from.Z)) * Maths.RadiansToDegrees;
        // Takes the short way round: from 175 to -175 degrees the difference is -350, which
        // becomes 10.
        yaw = Maths.Repeat(yaw + 180, 360) - 180;
        // The camera turns against the finger, in degrees per 1/60 second: 3 degrees within 1/30
        // second give -1.5.
        gameCamera.SetMovement(new(yaw / (Time.Delta * -60), to.Length() - from.Length()));
    }
}
