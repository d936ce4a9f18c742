namespace Tarvenor.CityScene.Buildings;

/// Turns and bobs over a building that waits for an order.
public sealed class BuildingFeedbackIdle : Component
{
    [Authored] public Transform m_targetObject;
    /// Degrees per second.
    [Authored] public float m_rotateSpeed;
    [Authored] public Vector3 m_movementMin, m_movementMax;
    /// Times up and down in a second.
    [Authored] public float m_movementSpeed = 1;

    /// No two buildings in step.
    float m_offset;

    protected override void OnFirstFrame() => m_offset = Rng.Shared.Range(0, 1 / m_movementSpeed);

    protected override void OnFrame()
    {
        double now = Time.Now + m_offset;
        m_targetObject.LocalRotation = Maths.FromAngles(new(0, (float)(now * m_rotateSpeed % 360), 0));
        float turn = (float)(now * m_movementSpeed % 1) * MathF.Tau;
        m_targetObject.LocalPosition = Vector3.Lerp(m_movementMin, m_movementMax, MathF.Sin(turn) / 2 + 0.5f);
    }
}
