namespace Tarvenor.CityScene.Gfx;

/// <summary>Follows another object: smoothly at an offset, or rigidly at a fixed height above it.</summary>
public sealed class CameraTransformOffset : Component
{
    [Authored] public Transform? m_OffsetTarget;
    [Authored] public bool m_useDampen;
    /// <summary>The share of the remaining distance that is covered per second.</summary>
    [Authored] public float m_dampen = 0.6f;
    /// <summary>Without damping only y counts, as the height in the world.</summary>
    [Authored] public Vector3 m_offSet;

    protected override void OnFrame()
    {
        if (m_OffsetTarget.OrNone() is not { } target) return;
        Transform.Position = m_useDampen
            ? Maths.Lerp(Transform.Position, target.Position + m_offSet, Time.Delta * m_dampen)
            : target.Position with { Y = m_offSet.Y };
    }
}
