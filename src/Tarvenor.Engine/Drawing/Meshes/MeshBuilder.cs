using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Builds low-poly meshes with flat shading: x is right, y is up and z is forward.
/// The colours of faces vary slightly, so that large walls look less uniform.</summary>
public sealed class MeshBuilder(int seed = 1)
{
    internal readonly List<Vector3> Points = [], Normals = [];
    internal readonly List<Color32> Colors = [];
    internal readonly List<int> Corners = [];

    Matrix4x4 _place = Matrix4x4.Identity;

    /// <summary>For the random placement of details. The same seed leads to the same numbers.</summary>
    public Rng Random { get; } = new(seed);
    /// <summary>The variation of the faces' brightness. The variation of their warmth is 0.4 times this value.</summary>
    public float Vary { get; set; } = 0.045f;
    public int VertexCount => Points.Count;

    /// <summary>Transforms everything that the action adds.</summary>
    public void At(in Matrix4x4 place, Action draw)
    {
        var outer = _place;
        _place = place * outer;
        draw();
        _place = outer;
    }

    /// <summary>Rotates clockwise as seen from above, in degrees.</summary>
    public void At(float x, float y, float z, float turn, Action draw, float scale = 1) => At(Place(new(x, y, z), turn, scale), draw);

    public static Matrix4x4 Place(Vector3 at, float turn = 0, float scale = 1) =>
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(turn * Maths.DegreesToRadians) * Matrix4x4.CreateTranslation(at);

    /// <summary>Adds a flat polygon that faces away from a point inside the solid.</summary>
    public void Face(Paint paint, Vector3 inside, params ReadOnlySpan<Vector3> corners)
    {
        Span<Vector3> placed = stackalloc Vector3[corners.Length];
        for (int i = 0; i < corners.Length; i++) placed[i] = Vector3.Transform(corners[i], _place);
        var normal = NormalOf(placed);
        if (normal == Vector3.Zero) return;
        bool outwards = Vector3.Dot(normal, placed[0] - Vector3.Transform(inside, _place)) >= 0;
        Put(placed, outwards ? normal : -normal, Varied(paint), !outwards);
    }

    /// <summary>Adds a thin polygon that is visible from both sides, such as cloth or leaves. With `litFromAbove` it has a vertical normal and is lit like the
    /// ground; with its own normal, grass would look like thorns.</summary>
    public void Sheet(Paint paint, bool litFromAbove, params ReadOnlySpan<Vector3> corners)
    {
        Span<Vector3> placed = stackalloc Vector3[corners.Length];
        for (int i = 0; i < corners.Length; i++) placed[i] = Vector3.Transform(corners[i], _place);
        var normal = NormalOf(placed);
        if (normal == Vector3.Zero) return;
        var color = Varied(paint);
        Put(placed, litFromAbove ? Vector3.UnitY : normal, color, turned: false);
        Put(placed, litFromAbove ? Vector3.UnitY : -normal, color, turned: true);
    }

    /// <summary>Adds the faces of another mesh with a transformation.</summary>
    public void Add(MeshBuilder other, in Matrix4x4 place)
    {
        var all = place * _place;
        int first = Points.Count;
        foreach (var p in other.Points) Points.Add(Vector3.Transform(p, all));
        foreach (var n in other.Normals) Normals.Add(Maths.Normalize(Vector3.TransformNormal(n, all)));
        Colors.AddRange(other.Colors);
        foreach (int corner in other.Corners) Corners.Add(first + corner);
    }

    public Mesh ToMesh(string name)
    {
        var mesh = new Mesh { Name = name };
        mesh.SetVertices(Points);
        mesh.SetNormals(Normals);
        mesh.SetColors(Colors);
        mesh.SetTriangles(Corners);
        return mesh;
    }

    Color32 Varied(Paint paint)
    {
        float light = 1 + Random.Range(-Vary, Vary), warmth = Random.Range(-Vary, Vary) * 0.4f;
        var c = paint.Color;
        return (paint with { Color = new(c.R * (light + warmth), c.G * light, c.B * (light - warmth)) }).Packed;
    }

    void Put(ReadOnlySpan<Vector3> corners, Vector3 normal, Color32 color, bool turned)
    {
        int first = Points.Count;
        Points.AddRange(corners);
        CollectionsMarshal.SetCount(Normals, first + corners.Length);
        CollectionsMarshal.AsSpan(Normals)[first..].Fill(normal);
        CollectionsMarshal.SetCount(Colors, first + corners.Length);
        CollectionsMarshal.AsSpan(Colors)[first..].Fill(color);
        for (int i = 2; i < corners.Length; i++)
            if (corners[i] != corners[i - 1]) Corners.AddRange([first, first + (turned ? i : i - 1), first + (turned ? i - 1 : i)]);
    }

    /// <summary>Returns the normal of the first three corners that are not collinear.</summary>
    static Vector3 NormalOf(ReadOnlySpan<Vector3> p)
    {
        for (int i = 2; i < p.Length; i++)
        {
            var cross = Vector3.Cross(p[i - 1] - p[0], p[i] - p[0]);
            if (cross.LengthSquared() > 1e-9f) return Vector3.Normalize(cross);
        }
        return Vector3.Zero;
    }
}
