namespace Tarvenor.Engine;

/// Projections of a left-handed view: depth runs from −1 at the near plane to 1 at the far one.
static class Lens
{
    /// `half` is half of what it shows at distance 1.
    public static Matrix4x4 Perspective(Vector2 half, float near, float far) => new()
    {
        M11 = 1 / half.X,
        M22 = 1 / half.Y,
        M33 = (far + near) / (far - near),
        M34 = 1,
        M43 = -2 * far * near / (far - near),
    };

    /// `half` is half of what it shows.
    public static Matrix4x4 Orthographic(Vector2 half, float near, float far) => new()
    {
        M11 = 1 / half.X,
        M22 = 1 / half.Y,
        M33 = 2 / (far - near),
        M43 = -(far + near) / (far - near),
        M44 = 1,
    };

    /// Enlarges the picture around its middle and then moves it: (1, 0) brings the middle to the left edge.
    public static Matrix4x4 Shifted(in Matrix4x4 lens, Vector2 shift, float scale) => lens * new Matrix4x4
    {
        M11 = scale,
        M22 = scale,
        M33 = 1,
        M41 = -shift.X,
        M42 = -shift.Y,
        M44 = 1,
    };

    /// Puts the near plane onto a plane of the view, so that only what lies on its front side is drawn.
    public static Matrix4x4 CutOff(in Matrix4x4 lens, Vector4 plane)
    {
        Matrix4x4.Invert(lens, out var back);
        var seen = Vector4.Transform(plane, Matrix4x4.Transpose(back));
        var corner = Vector4.Transform(new Vector4(MathF.Sign(seen.X), MathF.Sign(seen.Y), 1, 1), back);
        var depth = plane * (2 / Vector4.Dot(plane, corner));
        return lens with { M13 = depth.X - lens.M14, M23 = depth.Y - lens.M24, M33 = depth.Z - lens.M34, M43 = depth.W - lens.M44 };
    }
}
