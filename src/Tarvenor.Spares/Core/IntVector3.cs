/*
 * Integer vector with componentwise arithmetic and equality by value; lengths and directions leave
 * the integers and come out as floats.
 */
namespace Tarvenor.Core;

/// <summary>Three whole numbers as a place or a size.</summary>
public struct IntVector3(int x, int y, int z) : IEquatable<IntVector3>
{
    public int x = x;
    public int y = y;
    public int z = z;

    public readonly float Magnitude => MathF.Sqrt(SqrMagnitude);
    /// <summary>
    /// The sum is formed in `int` and only then becomes a float, so it has to fit in 32 bits: a
    /// single axis may reach 46,340.
    /// </summary>
    public readonly float SqrMagnitude => x * x + y * y + z * z;
    /// <summary>
    /// (3, 0, 4) has length 5 and gives (0.6, 0, 0.8). The zero vector has no direction and stays
    /// zero instead of being divided by 0.
    /// </summary>
    public readonly Vector3 normalized => Magnitude is var length and > 0 ? ToVector3() * (1 / length) : Vector3.Zero;

    public static float Distance(IntVector3 a, IntVector3 b) => (a - b).Magnitude;
    public static float SqrDistance(IntVector3 a, IntVector3 b) => (a - b).SqrMagnitude;

    public static IntVector3 operator +(IntVector3 a, IntVector3 b) => new(a.x + b.x, a.y + b.y, a.z + b.z);
    public static IntVector3 operator -(IntVector3 a, IntVector3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);
    public static IntVector3 operator *(IntVector3 a, int factor) => new(a.x * factor, a.y * factor, a.z * factor);
    public static bool operator ==(IntVector3 a, IntVector3 b) => a.Equals(b);
    public static bool operator !=(IntVector3 a, IntVector3 b) => !a.Equals(b);

    public void Set(int newX, int newY, int newZ)
    {
        x = newX;
        y = newY;
        z = newZ;
    }
    public readonly Vector3 ToVector3() => new(x, y, z);
    public readonly bool Equals(int otherX, int otherY, int otherZ) => x == otherX && y == otherY && z == otherZ;
    public readonly bool Equals(IntVector3 other) => Equals(other.x, other.y, other.z);
    public override readonly bool Equals(object? obj) => obj is IntVector3 other && Equals(other);
    /// <summary>
    /// This is ((17 * 23 + x) * 23 + y) * 23 + z multiplied out. The fields are mutable, so a
    /// vector must not change while it is a key in a hash table.
    /// </summary>
    public override readonly int GetHashCode() => 206839 + 529 * x + 23 * y + z;
}
