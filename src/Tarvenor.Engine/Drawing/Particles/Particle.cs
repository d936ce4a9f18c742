namespace Tarvenor.Engine;

/// A single particle. Positions and lengths are in world space.
public struct Particle
{
    public Vector3 Position, Velocity;
    /// The current age and the lifetime, in seconds.
    public float Age, Lifetime;
    public float Size;
    /// In radians, and in radians per second.
    public float Angle, Spin;
}
