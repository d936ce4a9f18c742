namespace Tarvenor.CityScene.Cameras;

/// <summary>The city's camera. It circles around the centre of the city; drags give it momentum.</summary>
[LateOrder(10)]
public sealed partial class CameraOrbital : Component, IGameCamera
{
    const float SWIPE_FACTOR = 100;
    const float STEP = 1f / 60;

    static CameraOrbital? s_instance;

    readonly Vector2[] m_movementVectors = new Vector2[3];
    Vector2 m_movementVectorSum;
    int m_nextMovementVectorIdx;
    bool m_hasMovement;
    float m_distanceScale = 1;
    float m_currentPitch, m_targetPitch;
    /// <summary>Degrees per sixtieth of a second.</summary>
    float m_targetMomentum, m_currentMomentum;
    float m_momentumTimer;

    /// <summary>Degrees above the horizon, measured at the centre of the city.</summary>
    [Authored] public float Elevation = 20, MinElevation = 20, MaxElevation = 20;
    /// <summary>Degrees by which the camera looks above the centre.</summary>
    [Authored] public float CameraPitch;
    [Authored] public float DistanceFromCamTarget = 200, YAxisOffsetFromTarget = 0.96f;
    /// <summary>The factor for the target momentum per 1/60 second without input.</summary>
    [Authored] public float MovementDamping = 0.96f;
    /// <summary>The share of the difference to the target momentum that is covered per 1/60 second.</summary>
    [Authored] public float m_momentumSmoothing = 0.1f;
    [Authored] public float m_angleYAxis;

    static CameraOrbital() => Statics.OnReset(() => (s_instance, CameraOribtalInitialized) = (null, null));

    /// <summary>Raised when a camera has started and has its first position.</summary>
    public static event Action<CameraOrbital>? CameraOribtalInitialized;

    /// <summary>The camera that started last; null after its scene was unloaded.</summary>
    public static CameraOrbital? Instance => s_instance.OrNone();

    /// <summary>Degrees. Full turns are not removed.</summary>
    public float Angle => m_angleYAxis;

    public void SetMovement(Vector2 movement)
    {
        m_movementVectorSum += movement - m_movementVectors[m_nextMovementVectorIdx];
        m_movementVectors[m_nextMovementVectorIdx] = movement;
        m_nextMovementVectorIdx = (m_nextMovementVectorIdx + 1) % m_movementVectors.Length;
        var average = m_movementVectorSum / m_movementVectors.Length;
        m_targetMomentum = m_currentMomentum = average.X;
        m_hasMovement = true;
        Elevation = Math.Clamp(Elevation - average.Y * SWIPE_FACTOR * 0.5f, MinElevation, MaxElevation);
    }

    public void StopMovement()
    {
        Array.Clear(m_movementVectors);
        m_movementVectorSum = Vector2.Zero;
        m_hasMovement = false;
        m_targetMomentum = 0;
    }

    public void StopMovementAbruptly()
    {
        StopMovement();
        m_currentMomentum = 0;
        m_targetPitch = m_currentPitch;
    }

    /// <summary>Without effect, because the camera's distance is fixed.</summary>
    public void SetFov(float scaleFactor) { }

    public void MoveByAngle(float angle) => m_angleYAxis += angle;

    /// <summary>Turns at once, so that the position is between the camera and the centre.</summary>
    public void LookAt(Vector3 position, float deviation)
    {
        StopMovementAbruptly();
        m_angleYAxis += -(m_angleYAxis % 360) - 90 - deviation - MathF.Atan2(position.Z, position.X) * Maths.RadiansToDegrees;
    }

    protected override void OnEnabled()
    {
        if (Get<OrbitalCameraInputHandler>() is { } input) input.Enabled = true;
    }

    protected override void OnFirstFrame()
    {
        m_currentPitch = m_targetPitch = CameraPitch;
        s_instance = this;
        Elevation = Math.Clamp(Elevation, MinElevation, MaxElevation);
        OnLateFrame();
        CameraOribtalInitialized?.Invoke(this);
    }

    protected override void OnLateFrame()
    {
        m_currentPitch = Maths.Lerp(m_currentPitch, m_targetPitch, Time.Delta);
        Place();
        if (m_hasMovement) m_hasMovement = false;
        else RunOut();
    }

    void Place()
    {
        float sin = MathF.Sin(Elevation * Maths.DegreesToRadians);
        m_distanceScale = MathF.Sqrt(1 + sin * sin);
        m_angleYAxis += m_currentMomentum * Time.Delta * 60;
        var rotation = Maths.FromAngles(new(Elevation, m_angleYAxis, 0));
        Transform.Position = Vector3.Transform(new(0, 0, -DistanceFromCamTarget * m_distanceScale), rotation) + new Vector3(0, YAxisOffsetFromTarget, 0);
        Transform.Rotation = rotation * Maths.FromAngles(new(-m_currentPitch, 0, 0));
        m_targetPitch = CameraPitch;
    }

    /// <summary>Uses fixed time steps, so that the result does not depend on the frame rate.</summary>
    void RunOut()
    {
        for (m_momentumTimer += Time.Delta; m_momentumTimer >= STEP; m_momentumTimer -= STEP)
        {
            m_currentMomentum += (m_targetMomentum - m_currentMomentum) * m_momentumSmoothing;
            m_targetMomentum *= MovementDamping;
        }
    }
}
