namespace Tarvenor.Engine;

/// <summary>The plane of all points p with Dot(Normal, p) + Distance = 0.</summary>
public readonly record struct Plane(Vector3 Normal, float Distance)
{
    public Plane(Vector3 normal, Vector3 point) : this(normal, -Vector3.Dot(normal, point)) { }
}
