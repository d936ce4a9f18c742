namespace Tarvenor.Engine;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Returns true if the ray hits the plane in front of its origin. The distance is also set otherwise; it is 0 for a parallel ray.</summary>
    public bool Meets(Plane plane, out float distance)
    {
        float slope = Vector3.Dot(Direction, plane.Normal);
        float height = Vector3.Dot(Origin, plane.Normal) + plane.Distance;
        distance = Maths.Approximately(slope, 0) ? 0 : -height / slope;
        return distance > 0;
    }
}
