using Tarvenor.Content.Figures.Rigs;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Builds a flat-shaded mesh whose vertices each belong to one bone: x right, y up, z to the front.</summary>
abstract class SkinBuilder
{
    readonly MeshBuilder _mesh = new();
    readonly List<Vector2> _bones = [];
    Matrix4x4 _place = Matrix4x4.Identity;
    Bone _bone;

    /// <summary>The colour that is blended in on faces that point downwards.</summary>
    protected Paint? Underside { get; set; }

    /// <summary>Also bakes ambient occlusion, so call it only once.</summary>
    protected Mesh ToMesh()
    {
        _mesh.Bake(cell: 0.11f, strength: 0.6f, reach: 0.77f, height: 3.2f);
        var mesh = _mesh.ToMesh(GetType().Name);
        mesh.SetUv(0, _bones);
        return mesh;
    }

    /// <summary>Binds everything that is added inside the scope to a bone.</summary>
    protected Scope On(Bone bone)
    {
        var scope = new Scope(this, _place, _bone);
        _bone = bone;
        return scope;
    }

    /// <summary>Transforms everything that is added inside the scope: scales it, and rotates it about z, x and y in degrees.</summary>
    protected Scope At(Vector3 place, float turnX = 0, float turnY = 0, float turnZ = 0, float scale = 1) => Transformed(
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Maths.FromAngles(new(turnX, turnY, turnZ))) * Matrix4x4.CreateTranslation(place));

    /// <summary>Returns 1 and then -1. Parts that are added in the second iteration are mirrored to the left side.</summary>
    protected IEnumerable<int> BothSides()
    {
        yield return 1;
        using (Transformed(Matrix4x4.CreateScale(-1, 1, 1))) yield return -1;
    }

    /// <summary>A tube through a series of rings. The mesh between rings on different bones is stretched, so joints have no gaps.</summary>
    protected void Tube(Paint paint, int sides, params ReadOnlySpan<Knot> knots)
    {
        var length = knots[^1].At - knots[0].At;
        var up = MathF.Abs(length.Y) > 0.75f * length.Length() ? Vector3.UnitZ : Vector3.UnitY;
        Vector3[] last = [];
        for (int k = 0; k < knots.Length; k++)
        {
            Knot knot = knots[k], before = knots[Math.Max(k - 1, 0)], after = knots[Math.Min(k + 1, knots.Length - 1)];
            var ring = RingAround(knot, Vector3.Normalize(after.At - before.At), up, sides);
            Bone from = before.Bone ?? _bone, to = knot.Bone ?? _bone;
            for (int i = 0; i < last.Length; i++)
                Face(paint, (knot.At + before.At) / 2, [last[i], last[(i + 1) % sides], ring[(i + 1) % sides], ring[i]], [from, from, to, to]);
            if ((k == 0 || k == knots.Length - 1) && knot.Width > 0.01f)
                using (On(to)) Face(paint, k == 0 ? after.At : before.At, ring);
            last = ring;
        }
    }

    /// <summary>A vertical band, for belts, collars and bracelets.</summary>
    protected void Band(Paint paint, Vector3 centre, float width, float depth, float height, int sides = 8) =>
        Tube(paint, sides, new Knot(centre - new Vector3(0, height / 2, 0), width, depth), new Knot(centre + new Vector3(0, height / 2, 0), width, depth));

    protected void Spike(Paint paint, Vector3 foot, Vector3 tip, float radius, int sides = 4, float flat = 1) =>
        Tube(paint, sides, new Knot(foot, radius, radius * flat), new Knot(tip, 0, 0));

    protected void Blob(Paint paint, Vector3 centre, Vector3 radius, int sides = 6, int rings = 3, float rough = 0)
    {
        var points = new Vector3[rings + 1, sides];
        for (int ring = 0; ring <= rings; ring++)
            for (int i = 0; i < sides; i++)
            {
                var (sinUp, cosUp) = MathF.SinCos(ring * MathF.PI / rings);
                var (sin, cos) = MathF.SinCos((i + ring % 2 * 0.5f) * MathF.Tau / sides);
                float dent = ring == 0 || ring == rings ? 1 : 1 + _mesh.Random.Range(-rough, rough);
                points[ring, i] = centre + new Vector3(sin * sinUp, cosUp, cos * sinUp) * radius * dent;
            }
        for (int ring = 0; ring < rings; ring++)
            for (int i = 0; i < sides; i++)
            {
                int next = (i + 1) % sides, left = ring % 2 == 0 ? (i + sides - 1) % sides : i, right = ring % 2 == 0 ? i : next;
                var shaded = paint.Shaded(1.06f - 0.16f * ring / (rings - 1));
                if (ring > 0) Face(shaded, centre, [points[ring, i], points[ring, next], points[ring + 1, right]]);
                if (ring < rings - 1) Face(shaded, centre, [points[ring + 1, left], points[ring + 1, right], points[ring, i]]);
            }
    }

    /// <summary>A box that stands on its base. The top is <paramref name="taper"/> times as wide.</summary>
    protected void Box(Paint paint, Vector3 foot, Vector3 size, float taper = 1)
    {
        Vector3[] low = Square(foot, size / 2), high = Square(foot + new Vector3(0, size.Y, 0), size / 2 * taper);
        var inside = foot + new Vector3(0, size.Y / 2, 0);
        Face(paint, inside, low);
        Face(paint, inside, high);
        for (int i = 0; i < 4; i++) Face(paint, inside, [low[i], low[(i + 1) % 4], high[(i + 1) % 4], high[i]]);

        static Vector3[] Square(Vector3 c, Vector3 half) =>
            [c + new Vector3(-half.X, 0, -half.Z), c + new Vector3(half.X, 0, -half.Z), c + half with { Y = 0 }, c + new Vector3(-half.X, 0, half.Z)];
    }

    /// <summary>A plate in the XY plane that is thicker in the middle, for ears, feathers and flames.</summary>
    protected void Plate(Paint paint, float thickness, params ReadOnlySpan<(float X, float Y)> outline)
    {
        var middle = Vector3.Zero;
        foreach (var (x, y) in outline) middle += new Vector3(x, y, 0) / outline.Length;
        var half = new Vector3(0, 0, thickness / 2);
        for (int i = 0; i < outline.Length; i++)
        {
            var next = outline[(i + 1) % outline.Length];
            Vector3 a = new(outline[i].X, outline[i].Y, 0), b = new(next.X, next.Y, 0);
            Face(paint, middle, [a - half, b - half, middle - half * 1.6f]);
            Face(paint, middle, [a + half, b + half, middle + half * 1.6f]);
            Face(paint, middle, [a - half, b - half, b + half, a + half]);
        }
    }

    /// <summary>A polygon that faces away from a point inside the solid. Without <paramref name="bones"/>, all corners belong to the current bone.</summary>
    protected void Face(Paint paint, Vector3 inside, ReadOnlySpan<Vector3> corners, ReadOnlySpan<Bone> bones = default)
    {
        Span<Vector3> placed = stackalloc Vector3[corners.Length];
        for (int i = 0; i < corners.Length; i++) placed[i] = Vector3.Transform(corners[i], _place);
        inside = Vector3.Transform(inside, _place);
        if (Underside is { } underside && paint.Surface == Surface.Plain)
        {
            var normal = Maths.Normalize(Vector3.Cross(placed[2] - placed[0], placed[^1] - placed[1]));
            float down = Vector3.Dot(normal, placed[0] - inside) < 0 ? normal.Y : -normal.Y;
            paint = paint.Mixed(underside, down * 2.4f - 0.5f);
        }
        _mesh.Face(paint, inside, placed);
        for (int i = 0; _bones.Count < _mesh.VertexCount; i++) _bones.Add(new((int)(bones.IsEmpty ? _bone : bones[i]), 0));
    }

    static Vector3[] RingAround(Knot knot, Vector3 along, Vector3 up, int sides)
    {
        var across = Vector3.Normalize(Vector3.Cross(up, along));
        var over = Vector3.Cross(along, across);
        var ring = new Vector3[sides];
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
            ring[i] = knot.At + across * sin * knot.Width + over * cos * knot.Height;
        }
        return ring;
    }

    Scope Transformed(in Matrix4x4 by)
    {
        var scope = new Scope(this, _place, _bone);
        _place = by * _place;
        return scope;
    }

    /// <summary>Restores the builder's transformation and bone on disposal.</summary>
    protected readonly struct Scope(SkinBuilder builder, Matrix4x4 place, Bone bone) : IDisposable
    {
        public void Dispose()
        {
            builder._place = place;
            builder._bone = bone;
        }
    }
}
