namespace Tarvenor.Engine;

/// What a shader property can hold: up to four numbers, a matrix or a texture.
readonly record struct Value(Vector4 Vector, object? Other = null)
{
    public Texture? Texture => (Other as Texture).OrNone();
    public Matrix4x4 Matrix => Other is Matrix4x4 matrix ? matrix : Matrix4x4.Identity;

    public static implicit operator Value(float v) => new(new Vector4(v));
    public static implicit operator Value(Vector4 v) => new(v);
    public static implicit operator Value(Color c) => new(c.ToVector4());
    public static implicit operator Value(in Matrix4x4 m) => new(default, m);
    public static implicit operator Value(Texture? t) => new(default, t);
}
