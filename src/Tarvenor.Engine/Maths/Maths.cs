/*
 * Offers stateless helpers for interpolation, rotation and comparison, with fallbacks where a
 * plain formula would divide by zero or leave a direction open. The Lerp methods clamp the share,
 * while LerpFree does not. Slerp and LookRotation work with unit vectors and ask AnyPerpendicular
 * for an axis when their input determines none.
 */
namespace Tarvenor.Engine;

/// <summary>Maths functions with defined results for degenerate input, such as zero vectors.</summary>
public static class Maths
{
    const float SMALLEST = 1.401298e-45f;

    public const float DegreesToRadians = MathF.PI / 180;
    public const float RadiansToDegrees = 180 / MathF.PI;

    /// <summary>Returns 0 for NaN.</summary>
    public static float Clamp01(float value) => value > 0 ? Math.Min(value, 1) : 0;
    public static double Clamp01(double value) => value > 0 ? Math.Min(value, 1) : 0;

    public static float Lerp(float from, float to, float share) => LerpFree(from, to, Clamp01(share));
    /// <summary>
    /// Shares outside 0 to 1 extrapolate: from 10 to 20, a share of 1.5 gives 25.
    /// </summary>
    public static float LerpFree(float from, float to, float share) => from + (to - from) * share;
    public static Vector2 Lerp(Vector2 from, Vector2 to, float share) => from + (to - from) * Clamp01(share);
    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => LerpFree(from, to, Clamp01(share));
    public static Vector3 LerpFree(Vector3 from, Vector3 to, float share) => from + (to - from) * share;

    /// <summary>Interpolates the direction and the length separately.</summary>
    public static Vector3 Slerp(Vector3 from, Vector3 to, float share)
    {
        share = Clamp01(share);
        float fromLength = from.Length(), toLength = to.Length();
        // Such short vectors have no reliable direction to turn, so they are blended linearly.
        if (fromLength < 1e-6f || toLength < 1e-6f) return Lerp(from, to, share);
        Vector3 a = from / fromLength, b = to / toLength;
        float cos = Math.Clamp(Vector3.Dot(a, b), -1, 1);
        float length = LerpFree(fromLength, toLength, share);
        // For nearly equal directions, the perpendicular part below would be almost zero, and a
        // normalized blend is close enough to the arc.
        if (cos > 0.9999f) return Normalize(LerpFree(a, b, share)) * length;
        // The unit vector perpendicular to a in the plane of both directions, so that a turns
        // towards b. Opposite directions span no plane, so any perpendicular will do.
        var side = cos < -0.9999f ? AnyPerpendicular(a) : Normalize(b - a * cos);
        float angle = MathF.Acos(cos) * share;
        return (a * MathF.Cos(angle) + side * MathF.Sin(angle)) * length;
    }

    /// <summary>Returns zero for a zero vector.</summary>
    public static Vector3 Normalize(Vector3 v)
    {
        float length = v.Length();
        // Lengths up to 1e-5 count as zero, too.
        return length > 1e-5f ? v / length : Vector3.Zero;
    }
    public static Vector2 Normalize(Vector2 v)
    {
        float length = v.Length();
        return length > 1e-5f ? v / length : Vector2.Zero;
    }

    /// <summary>Returns the identity for a zero vector.</summary>
    public static Quaternion LookRotation(Vector3 direction, Vector3 up)
    {
        var forward = Normalize(direction);
        if (forward == Vector3.Zero) return Quaternion.Identity;
        var right = Normalize(Vector3.Cross(up, forward));
        // The cross product vanishes if up is zero or parallel to the direction.
        if (right == Vector3.Zero) right = AnyPerpendicular(forward);
        // Recomputed because the given up need not be perpendicular to forward. The rows below
        // must be orthonormal to form a rotation; they are the images of the x, y and z axes.
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }
    public static Quaternion LookRotation(Vector3 direction) => LookRotation(direction, Vector3.UnitY);

    /// <summary>The angles are in degrees and applied in the order z, x, y.</summary>
    public static Quaternion FromAngles(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * DegreesToRadians, angles.X * DegreesToRadians, angles.Z * DegreesToRadians);

    /// <summary>Returns the angles from which `FromAngles` creates this rotation, each from 0 to 360.</summary>
    public static Vector3 ToAngles(Quaternion q)
    {
        q = Quaternion.Normalize(q);
        // Rounding can push the sine slightly beyond 1, for which Asin would return NaN.
        float sinX = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float x = MathF.Asin(sinX), y, z;
        // With x at 90 degrees up or down, y and z turn about the same axis. The whole turn is
        // assigned to y.
        if (MathF.Abs(sinX) > 0.99999f)
        {
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            y = MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        // Asin and Atan2 also return negative angles; -30 becomes 330.
        return new(Repeat(x * RadiansToDegrees, 360), Repeat(y * RadiansToDegrees, 360), Repeat(z * RadiansToDegrees, 360));
    }

    /// <summary>Modulo whose result is never negative, unlike the % operator.</summary>
    public static float Repeat(float value, float length) => value - MathF.Floor(value / length) * length;

    /// <summary>Rounds halves to the nearest even number.</summary>
    public static int Round(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);

    /// <summary>
    /// The tolerance grows with the values: around 1000 it is about 0.001. Next to 0 it shrinks to
    /// a few of the smallest floats, so hardly anything but 0 itself matches 0.
    /// </summary>
    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < Math.Max(1e-6f * Math.Max(MathF.Abs(a), MathF.Abs(b)), SMALLEST * 8);
    /// <summary>
    /// The limit is squared and corresponds to a distance of 1e-5.
    /// </summary>
    public static bool SamePoint(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-10f;
    public static bool SamePoint(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < 1e-10f;

    /// <summary>
    /// Expects a unit vector. The second axis is switched when v is close to y, because the cross
    /// product of parallel vectors is zero.
    /// </summary>
    static Vector3 AnyPerpendicular(Vector3 v) =>
        Normalize(Vector3.Cross(v, MathF.Abs(v.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
}
