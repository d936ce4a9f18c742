namespace Tarvenor.Engine;

/// <summary>Projection matrices for a left-handed view. The depth ranges from -1 at the near plane to 1 at the far plane.</summary>
static class Lens
{
    /// <summary>`half` is half of the visible size at distance 1.</summary>
    public static Matrix4x4 Perspective(Vector2 half, float near, float far) => new()
    {
        M11 = 1 / half.X,
        M22 = 1 / half.Y,
        M33 = (far + near) / (far - near),
        M34 = 1,
        M43 = -2 * far * near / (far - near),
    };

    /// <summary>`half` is half of the visible size.</summary>
    public static Matrix4x4 Orthographic(Vector2 half, float near, float far) => new()
    {
        M11 = 1 / half.X,
        M22 = 1 / half.Y,
        M33 = 2 / (far - near),
        M43 = -(far + near) / (far - near),
        M44 = 1,
    };

    /// <summary>Magnifies the picture around its centre and then shifts it: (1, 0) moves the centre to the left edge.</summary>
    public static Matrix4x4 Shifted(in Matrix4x4 lens, Vector2 shift, float scale) => lens * new Matrix4x4
    {
        M11 = scale,
        M22 = scale,
        M33 = 1,
        M41 = -shift.X,
        M42 = -shift.Y,
        M44 = 1,
    };

    /// <summary>Replaces the near plane by another plane in view space, so that only objects in front of it are drawn (oblique clipping).</summary>
    public static Matrix4x4 CutOff(in Matrix4x4 lens, Vector4 plane)
    {
        Matrix4x4.Invert(lens, out var back);
        var seen = Vector4.Transform(plane, Matrix4x4.Transpose(back));
        var corner = Vector4.Transform(new Vector4(MathF.Sign(seen.X), MathF.Sign(seen.Y), 1, 1), back);
        var depth = plane * (2 / Vector4.Dot(plane, corner));
        return lens with { M13 = depth.X - lens.M14, M23 = depth.Y - lens.M24, M33 = depth.Z - lens.M34, M43 = depth.W - lens.M44 };
    }
}
