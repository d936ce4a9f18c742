/*
 * Turns each pair of neighbouring points into one stretched instance of the shared square mesh;
 * the points are in world space, so the object's transform does not move them.
 */
namespace Tarvenor.Engine;

/// <summary>Draws a line strip through points in world space. Each segment is a quad that faces the camera, with a gradient between the two colours.</summary>
public sealed class LineRenderer : Renderer
{
    Vector3[] _points = [];

    [field: Authored] public float Width { get; set; } = 1;
    [field: Authored] public Color StartColor { get; set; } = Color.White;
    [field: Authored] public Color EndColor { get; set; } = Color.White;

    /// <summary>Additional points are at the origin.</summary>
    public int Count
    {
        get => _points.Length;
        set => Array.Resize(ref _points, value);
    }

    public override Bounds Bounds => Count == 0 ? new(Transform.Position, default) : Bounds.Of(_points);

    public void SetPoint(int index, Vector3 point) => _points[index] = point;

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (Count < 2 || SharedMaterial is not { } material) return;
        // All segments share the key taken at the first point, so a transparent line is sorted as
        // a whole by that distance.
        ulong key = DrawKey.Of(material, Meshes.Square, 0, SortingOrder, Vector3.Distance(eye, _points[0]));
        for (int i = 1; i < Count; i++)
        {
            Vector3 along = _points[i] - _points[i - 1], middle = (_points[i] + _points[i - 1]) / 2, across = Vector3.Cross(middle - eye, along);
            // Zero when two points coincide or the segment points straight at the eye; normalizing
            // would then give NaN.
            if (across.LengthSquared() == 0) continue;
            across = Vector3.Normalize(across);
            var place = Matrix4x4.Create(new Vector4(along, 0), new(across * Width, 0), new(Vector3.Cross(along, across), 0), new(middle, 1));
            // The colour is taken at the segment's middle: with three points, the two segments get
            // 0.25 and 0.75 of the gradient.
            list.Add(Meshes.Square, 0, material, new(Color.Lerp(StartColor, EndColor, (i - 0.5f) / (Count - 1)), place), key);
        }
    }

    internal override void AddShadowTo(DrawList list) { }
}
