namespace Tarvenor.Engine;

/// One of many small pictures. Places and lengths are those of the world.
public struct Particle
{
    public Vector3 Position, Velocity;
    /// Seconds: how long it has been there, and how long it stays.
    public float Age, Lifetime;
    public float Size;
    /// Radians, and radians a second.
    public float Angle, Spin;
}
