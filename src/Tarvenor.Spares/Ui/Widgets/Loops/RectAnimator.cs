namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Moves, turns and scales the object along curves, relative to the placement that it had on wake.</summary>
public sealed class RectAnimator : CurveAnimator
{
    [Authored] public Curve m_positionCurveX = s_ramp, m_positionCurveY = s_ramp;
    [Authored] public Curve m_rotationCurveX = s_ramp, m_rotationCurveY = s_ramp, m_rotationCurveZ = s_ramp;
    [Authored] public Curve m_scaleCurveX = s_ramp, m_scaleCurveY = s_ramp;
    /// <summary>What a curve value of 1 stands for: units, degrees, and added scale.</summary>
    [Authored] public float m_positionScale = 100, m_rotationScale = 1, m_Scale;
    Vector3 m_storedPos, m_storedScale;
    Quaternion m_storedRot;

    protected override void OnWake()
    {
        m_storedPos = Transform.LocalPosition;
        m_storedRot = Transform.LocalRotation;
        m_storedScale = Transform.LocalScale;
    }

    protected override void Apply(float samplePos)
    {
        Transform.LocalPosition = m_storedPos + Sample(m_positionCurveX, m_positionCurveY) * m_positionScale;
        Transform.LocalRotation = m_storedRot * Maths.FromAngles(Sample(m_rotationCurveX, m_rotationCurveY, m_rotationCurveZ) * m_rotationScale);
        Transform.LocalScale = m_storedScale + Sample(m_scaleCurveX, m_scaleCurveY) * m_Scale;

        Vector3 Sample(Curve x, Curve y, Curve? z = null) => new(x.Evaluate(samplePos), y.Evaluate(samplePos), z?.Evaluate(samplePos) ?? 0);
    }
}
