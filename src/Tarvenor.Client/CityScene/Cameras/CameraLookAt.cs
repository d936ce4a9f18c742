namespace Tarvenor.CityScene.Cameras;

/// Turns its object softly towards a point, as long as that is not too far away.
public sealed class CameraLookAt : Component
{
    [Authored] public Transform? m_lookAtTarget;
    /// The part of the turn that a second goes.
    [Authored] public float m_dampen = 0.6f;
    [Authored] public float m_maxDistance = 100;

    public Vector3 TargetOffset { get; set; }

    /// <param name="fallback">For a target that is too far away.</param>
    public Quaternion GetNewRotationValue(Transform turning, Quaternion fallback)
    {
        if (m_lookAtTarget.OrNone() is not { } target) return turning.Rotation;
        var way = target.Position + TargetOffset - turning.Position;
        var goal = way.Length() <= m_maxDistance ? Maths.LookRotation(way) : fallback;
        return Quaternion.Slerp(turning.Rotation, goal, Math.Clamp(Time.Delta * m_dampen, 0, 1));
    }

    protected override void OnLateFrame() => Transform.Rotation = GetNewRotationValue(Transform, Transform.Rotation);
}
