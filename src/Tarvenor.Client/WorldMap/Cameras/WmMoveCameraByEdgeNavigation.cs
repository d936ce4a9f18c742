namespace Tarvenor.WorldMap.Cameras;

/// <summary>Scrolls the map while a finger that drags an object rests near an edge of the screen.</summary>
public sealed class WmMoveCameraByEdgeNavigation : WmCameraMover
{
    /// <summary>The share of the screen's width and height in which the finger pushes.</summary>
    const float SCREEN_EDGE_NAVIGATION_MARGIN = 0.15f;
    /// <summary>Pixels per tick at a push of a whole screen.</summary>
    const float SCREEN_EDGE_NAVIGATION_POWER = 150;

    protected override void ProcessTouches(int touchCount, Vector2 first, Vector2 second)
    {
        if (touchCount == 1) Push(first);
        else if (touchCount == 0) m_smoothedDelta = Vector3.Zero;
    }

    void Push(Vector2 finger)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        var margin = screen * SCREEN_EDGE_NAVIGATION_MARGIN;
        var push = Vector2.Abs(finger - Vector2.Clamp(finger, margin, screen - margin)) / screen;
        var strength = MathF.Max(push.X, push.Y);
        if (strength == 0 || m_prevTouchCount != 1) return;

        var center = screen / 2;
        var target = center + Maths.Normalize(finger - center) * strength * SCREEN_EDGE_NAVIGATION_POWER;
        var delta = (GroundPoint(center) - GroundPoint(target)) * (Time.Delta / TICK_TIME);
        m_cameraController.MoveCamera(delta);
        SampleVelocity(delta);
    }
}
