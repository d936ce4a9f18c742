/*
 * Holds a pair of whole numbers with arithmetic, lengths and equality, and packs it into one
 * number and back. Operators return new pairs, while `Set` changes the pair in place. `==`, `!=`,
 * `IsInvalid` and the object form of `Equals` all end in the same test of both numbers, so they
 * agree.
 */
using System.Globalization;

namespace Tarvenor.Core;

/// <summary>A place or size in whole tiles.</summary>
public struct IntVector2(int x, int y) : IEquatable<IntVector2>
{
    public static readonly IntVector2 zero = new(0, 0);
    /// <summary>Stands for no place at all.</summary>
    public static readonly IntVector2 s_invalid = new(-1, -1);

    public int x = x;
    public int y = y;

    /// <summary>
    /// Undoes `Compressed`: the low 16 bits are x, and the shift keeps the sign of y. (3, -2) packs
    /// to -131069, which gives 3 and -2 again.
    /// </summary>
    public IntVector2(long compressed) : this((int)(compressed & 0xffff), (int)(compressed >> 16)) { }

    /// <summary>One number for the pair, exact for x from 0 to 65535 and y from -32768 to 32767.</summary>
    public readonly long Compressed => x | (y << 16);
    public readonly float Magnitude => MathF.Sqrt(SqrMagnitude);
    public readonly float SqrMagnitude => x * x + y * y;
    /// <summary>
    /// Without the test a pair of zeros would give NaN, from zero times infinity.
    /// </summary>
    public readonly Vector2 normalized => Magnitude is var length and > 0 ? new(x * (1 / length), y * (1 / length)) : Vector2.Zero;

    public static bool IsInvalid(IntVector2 v) => v == s_invalid;
    public static float Distance(IntVector2 a, IntVector2 b) => (a - b).Magnitude;
    public static float SqrDistance(IntVector2 a, IntVector2 b) => (a - b).SqrMagnitude;

    public static IntVector2 operator +(IntVector2 a, IntVector2 b) => new(a.x + b.x, a.y + b.y);
    public static IntVector2 operator -(IntVector2 a, IntVector2 b) => new(a.x - b.x, a.y - b.y);
    public static IntVector2 operator *(IntVector2 a, int factor) => new(a.x * factor, a.y * factor);
    public static bool operator ==(IntVector2 a, IntVector2 b) => a.Equals(b);
    public static bool operator !=(IntVector2 a, IntVector2 b) => !a.Equals(b);

    public void Set(int newX, int newY) => (x, y) = (newX, newY);
    public readonly Vector2 ToVector2() => new(x, y);
    public readonly bool Equals(int otherX, int otherY) => x == otherX && y == otherY;
    public readonly bool Equals(IntVector2 other) => Equals(other.x, other.y);
    public override readonly bool Equals(object? obj) => obj is IntVector2 other && Equals(other);
    /// <summary>
    /// Equal pairs share a hash, but different ones may too: (0, 23) and (1, 0) both give 9016.
    /// </summary>
    public override readonly int GetHashCode() => 8993 + 23 * x + y;
    public override readonly string ToString() => string.Format(CultureInfo.InvariantCulture, "({0:F1}, {1:F1})", x, y);
}
