namespace Tarvenor.CityScene.Feedback;

/// <summary>Turns, scales and moves the sign over an idle building. Values without a range stay unchanged.</summary>
public sealed class BuildingFeedbackIdle : Component
{
    const float LEAST = 0.01f;

    /// <summary>In degrees. It starts at random, so that the signs do not turn in step.</summary>
    float m_currentAngle;

    [Authored] public Transform m_targetObject;
    /// <summary>Degrees per second.</summary>
    [Authored] public float m_rotateSpeed;
    [Authored] public Vector3 m_rotationAxis = Vector3.UnitY;
    /// <summary>The size swings around X, and Y is its maximum.</summary>
    [Authored] public Vector2 m_scaleMinMax;
    [Authored] public Vector3 m_movementMin, m_movementMax;
    /// <summary>Oscillations per second.</summary>
    [Authored] public float m_scaleSpeed, m_movementSpeed = 1;
    /// <summary>Seconds.</summary>
    [Authored] public float m_movementOffset;

    protected override void OnFirstFrame() => m_currentAngle = Rng.Shared.Range(0f, 360);

    protected override void OnFrame()
    {
        if (MathF.Abs(m_rotateSpeed) > LEAST)
        {
            m_currentAngle += Time.Delta * m_rotateSpeed;
            m_targetObject.Rotation = Maths.FromAngles(m_rotationAxis * m_currentAngle);
        }
        float swell = m_scaleMinMax.Y - m_scaleMinMax.X;
        if (MathF.Abs(swell) > LEAST) m_targetObject.LocalScale = new(m_scaleMinMax.X + swell * Swing(Time.Now, m_scaleSpeed));
        if (Vector3.DistanceSquared(m_movementMin, m_movementMax) > LEAST)
            m_targetObject.LocalPosition = Vector3.Lerp(m_movementMin, m_movementMax, Swing(Time.Now + m_movementOffset, m_movementSpeed) / 2 + 0.5f);
    }

    static float Swing(double seconds, float perSecond) => (float)Math.Sin(seconds * perSecond * Math.Tau);
}
