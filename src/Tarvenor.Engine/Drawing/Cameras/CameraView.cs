/*
 * Derives the position, direction and six clipping planes from the view and projection matrices
 * once, so that Sees can test many boxes cheaply. The planes are in world space and point inwards.
 */
namespace Tarvenor.Engine;

/// <summary>The matrices and the frustum planes of a camera at one moment.</summary>
readonly struct CameraView
{
    public readonly Vector3 Position, Forward;
    public readonly Matrix4x4 View, ViewProjection;
    /// <summary>True for a mirrored picture, such as a reflection in water.</summary>
    public readonly bool IsMirrored;
    readonly Vector4 _left, _right, _bottom, _top, _near, _far;

    public CameraView(in Matrix4x4 view, in Matrix4x4 projection)
    {
        View = view;
        ViewProjection = view * projection;
        // Rotation and translation give a determinant of 1, a reflection -1.
        IsMirrored = view.GetDeterminant() < 0;
        Matrix4x4.Invert(view, out var back);
        (Position, Forward) = (back.Translation, new(back.M31, back.M32, back.M33));
        // Vectors are rows here, so the columns of the matrix yield clip x, y, z and w;
        // transposing makes them readable as rows.
        var m = Matrix4x4.Transpose(ViewProjection);
        Vector4 x = new(m.M11, m.M12, m.M13, m.M14), y = new(m.M21, m.M22, m.M23, m.M24),
            z = new(m.M31, m.M32, m.M33, m.M34), w = new(m.M41, m.M42, m.M43, m.M44);
        _left = w + x;
        _right = w - x;
        _bottom = w + y;
        _top = w - y;
        _near = w + z;
        _far = w - z;
    }

    public bool Sees(in Bounds b)
    {
        Vector3 center = b.Center, extents = b.Extents;
        return IsInside(_left, center, extents) && IsInside(_right, center, extents) && IsInside(_near, center, extents)
            && IsInside(_far, center, extents) && IsInside(_bottom, center, extents) && IsInside(_top, center, extents);
    }

    /// <summary>
    /// Tests the box's corner farthest along the normal. The planes are not normalised, since the
    /// sign is enough. Plane (1, 0, 0, 2) with centre x -3 and extent 1 gives 0, which counts as
    /// inside.
    /// </summary>
    static bool IsInside(in Vector4 plane, Vector3 center, Vector3 extents)
    {
        var normal = new Vector3(plane.X, plane.Y, plane.Z);
        return Vector3.Dot(normal, center) + plane.W + Vector3.Dot(Vector3.Abs(normal), extents) >= 0;
    }
}
