/*
 * Keeps numbers in a vector, and a texture or boxed matrix in one object reference, told apart by
 * its type.
 */
using System.Runtime.CompilerServices;

namespace Tarvenor.Engine;

/// <summary>The value of a shader property: up to four numbers, a matrix or a texture.</summary>
readonly struct Value(Vector4 vector, object? other = null)
{
    public Vector4 Vector { get; } = vector;
    public object? Other { get; } = other;

    public Texture? Texture => (Other as Texture).OrNone();
    /// <summary>
    /// Refers to the shared identity when `Other` holds no matrix, as in `default`.
    /// </summary>
    public ref readonly Matrix4x4 Matrix => ref (Other as StrongBox<Matrix4x4> ?? s_identity).Value;

    static readonly StrongBox<Matrix4x4> s_identity = new(Matrix4x4.Identity);

    /// <summary>
    /// Fills all four components, so 0.5 becomes (0.5, 0.5, 0.5, 0.5).
    /// </summary>
    public static implicit operator Value(float v) => new(new Vector4(v));
    public static implicit operator Value(Vector4 v) => new(v);
    public static implicit operator Value(Color c) => new(c.ToVector4());
    public static implicit operator Value(Texture? t) => new(default, t);
}
