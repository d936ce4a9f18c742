namespace Tarvenor.WorldMap.Cameras;

/// <summary>One finger drags the map and lets it glide; two fingers, or the mouse wheel, zoom. Zooming out on and on leads into the strategic map.</summary>
public sealed class WmMoveCamera : WmCameraMover
{
    /// <summary>Units per second.</summary>
    const float MAXIMUM_SMOOTHING_SPEED = 15;
    /// <summary>How far the player zooms past the maximum distance until the strategic map opens: a little under three notches of the wheel.</summary>
    const float OVER_ZOOM_FACTOR = 1.3f;
    /// <summary>After a pause of so many seconds, zooming past the maximum counts from the start.</summary>
    const float OVER_ZOOM_MEMORY = 1;

    Vector3 m_pickedPosition;
    float m_pinchWidth;
    float m_overZoom = 1;
    double m_zoomedAt;

    public event Action? OnZooming;

    protected override void ProcessTouches(int touchCount, Vector2 first, Vector2 second)
    {
        if (touchCount == 1) Drag(GroundPoint(first));
        else if (touchCount == 2) Pinch(Vector2.Distance(first, second));
    }

    void Drag(Vector3 ground)
    {
        if (m_prevTouchCount != 1)
        {
            m_pickedPosition = ground;
            m_smoothedDelta = Vector3.Zero;
            return;
        }
        var delta = ground - m_pickedPosition;
        var before = m_cameraController.CamPos;
        m_cameraController.MoveCamera(delta);
        m_pickedPosition = ground + m_cameraController.CamPos - before;      // the map's edge may have stopped the camera

        // A mouse button usually comes up in a frame without movement, which must not count as a stop.
        var released = m_cameraController.Input?.GetTouchPhase(0) == TouchPhase.Ended;
        if (!released || delta.Length() > m_smoothedDelta.Length() * Time.Delta) SampleVelocity(delta);
        if (m_smoothedDelta.Length() > MAXIMUM_SMOOTHING_SPEED) m_smoothedDelta = Maths.Normalize(m_smoothedDelta) * MAXIMUM_SMOOTHING_SPEED;
    }

    void Pinch(float width)
    {
        if (m_prevTouchCount == 2 && width >= 1 && m_pinchWidth >= 1)
        {
            OnZooming?.Invoke();
            Zoom(m_pinchWidth / width);
        }
        m_pinchWidth = width;
    }

    void Zoom(float factor)
    {
        if (factor < 1 || Time.Now - m_zoomedAt > OVER_ZOOM_MEMORY) m_overZoom = 1;
        m_zoomedAt = Time.Now;
        m_overZoom *= MathF.Max(1, m_cameraController.CurrentCameraDistance * factor / m_cameraController.GetMaximumCameraDistance());
        m_cameraController.Zoom(factor);
        if (m_overZoom < OVER_ZOOM_FACTOR) return;

        m_overZoom = 1;
        m_smoothedDelta = Vector3.Zero;
        m_cameraController.SnapToMinimap();
    }
}
