namespace Tarvenor.Engine;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// True only for a point in front of the origin. The distance is set on a miss, too; it is 0 when the ray runs along the plane.
    public bool Meets(Plane plane, out float distance)
    {
        float slope = Vector3.Dot(Direction, plane.Normal);
        float height = Vector3.Dot(Origin, plane.Normal) + plane.Distance;
        distance = Maths.Approximately(slope, 0) ? 0 : -height / slope;
        return distance > 0;
    }
}
