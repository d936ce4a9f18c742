namespace Tarvenor.WorldMap.Cameras;

/// <summary>What both ways of moving the camera by touch share: a smoothed velocity, and a glide in fixed ticks while no finger is down.</summary>
public abstract class WmCameraMover
{
    protected const float TICK_TIME = 1f / 60;
    /// <summary>The share of the velocity that survives a tick.</summary>
    const float SMOOTHING_FACTOR = 0.95f;
    /// <summary>The weight of the newest sample in the smoothed velocity.</summary>
    const float SAMPLE_WEIGHT = 0.9f;

    protected IWmCameraControllerExtended m_cameraController;
    protected int m_prevTouchCount;
    /// <summary>Units per second.</summary>
    protected Vector3 m_smoothedDelta;
    float m_fixedUpdateTimer;
    bool m_waitForFingerUp;

    public void Initialize(IWmCameraControllerExtended controller)
    {
        m_cameraController = controller;
        m_prevTouchCount = 0;
        m_smoothedDelta = Vector3.Zero;
    }

    /// <summary>Ends the glide and ignores the fingers until all of them were lifted.</summary>
    public void Halt()
    {
        m_smoothedDelta = Vector3.Zero;
        m_waitForFingerUp = true;
    }

    public void Update(int touchCount, Vector2 first, Vector2 second)
    {
        for (m_fixedUpdateTimer += Time.Delta; m_fixedUpdateTimer >= TICK_TIME; m_fixedUpdateTimer -= TICK_TIME)
        {
            if (touchCount > 0) continue;
            m_cameraController.MoveCamera(m_smoothedDelta * TICK_TIME);
            m_smoothedDelta *= SMOOTHING_FACTOR;
        }

        if (!m_cameraController.ProcessInput) m_prevTouchCount = 0;
        else if (m_waitForFingerUp) m_waitForFingerUp = touchCount > 0;
        else
        {
            ProcessTouches(touchCount, first, second);
            m_prevTouchCount = touchCount;
        }
    }

    protected abstract void ProcessTouches(int touchCount, Vector2 first, Vector2 second);

    protected Vector3 GroundPoint(Vector2 screenPoint) => WmCameraUtils.GetGroundPoint(m_cameraController.Camera, screenPoint);

    protected void SampleVelocity(Vector3 delta) => m_smoothedDelta += (delta / Time.Delta - m_smoothedDelta) * SAMPLE_WEIGHT;
}
