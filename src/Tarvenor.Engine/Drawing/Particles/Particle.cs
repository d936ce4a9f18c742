namespace Tarvenor.Engine;

/// <summary>A single particle. Positions and lengths are in world space.</summary>
public struct Particle
{
    public Vector3 Position, Velocity;
    /// <summary>The current age and the lifetime, in seconds.</summary>
    public float Age, Lifetime;
    public float Size;
    /// <summary>In radians, and in radians per second.</summary>
    public float Angle, Spin;
}
