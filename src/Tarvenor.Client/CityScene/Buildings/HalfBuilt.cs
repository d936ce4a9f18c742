using System.Runtime.InteropServices;

namespace Tarvenor.CityScene.Buildings;

/// <summary>Cuts a building's mesh off at the height that its construction has reached. The cut is at a slightly different height for each solid, and is closed
/// in the colour of the walls.</summary>
static class HalfBuilt
{
    /// <summary>The difference between the cutting heights, and their number.</summary>
    const float STEP = 0.55f;
    const int STEPS = 4;
    /// <summary>The higher the number of a solid, the lower it is cut, by this much for each number. Two cuts at the same height would flicker where
    /// they overlap. Solids that were modelled first have the lowest numbers, so a tower lies above the band around it.</summary>
    const float APART = 0.0001f;
    const float SAME = 100;

    static readonly Dictionary<(Mesh Whole, int Height), Mesh> s_made = [];

    static HalfBuilt() => Statics.OnReset(s_made.Clear);

    /// <param name="height">In whole units, so that few different meshes are created.</param>
    public static Mesh Of(Mesh whole, int height)
    {
        if (s_made.TryGetValue((whole, height), out var known)) return known;
        var cut = new Cut(whole, height);
        return s_made[(whole, height)] = cut.Make();
    }

    /// <summary>Creates one cut mesh.</summary>
    sealed class Cut(Mesh whole, float height)
    {
        readonly List<Vector3> _points = [], _normals = [];
        readonly List<Color32> _colors = [];
        readonly List<int> _corners = [];

        public Mesh Make()
        {
            var solids = FindSolids();
            var bottoms = new Dictionary<int, float>();
            var triangles = whole.Triangles(0);
            foreach (int corner in triangles)
            {
                ref float bottom = ref CollectionsMarshal.GetValueRefOrAddDefault(bottoms, solids[corner], out bool known);
                float y = whole.Vertices[corner].Y;
                bottom = known ? Math.Min(bottom, y) : y;
            }
            var edges = new Dictionary<int, (List<Vector2> Points, Color32 Color)>();
            for (int i = 0; i < triangles.Length; i += 3)
            {
                int solid = solids[triangles[i]];
                if (bottoms[solid] < height) Take(triangles.Slice(i, 3), HeightOf(solid), solid, edges);
            }
            foreach (var (solid, (points, color)) in edges) Cover(points, HeightOf(solid), color);
            var made = new Mesh { Name = $"{whole.Name} at {height}" };
            made.SetVertices(_points);
            made.SetNormals(_normals);
            made.SetColors(_colors);
            made.SetTriangles(_corners);
            return made;
        }

        /// <summary>Never less than `height`: every solid that begins below `height` is shown, and would float above a wall that ends lower.</summary>
        float HeightOf(int solid) => height + solid % STEPS * STEP + (whole.Vertices.Length - solid) * APART;

        /// <summary>Returns the number of each vertex's solid.</summary>
        int[] FindSolids()
        {
            var vertices = whole.Vertices;
            var solids = new int[vertices.Length];
            var places = new Dictionary<(int, int, int), int>(vertices.Length);
            for (int i = 0; i < vertices.Length; i++)
            {
                var at = vertices[i] * SAME;
                ref int first = ref CollectionsMarshal.GetValueRefOrAddDefault(places,
                    ((int)MathF.Round(at.X), (int)MathF.Round(at.Y), (int)MathF.Round(at.Z)), out bool known);
                if (!known) first = i;
                solids[i] = first;
            }
            var triangles = whole.Triangles(0);
            for (int i = 0; i < triangles.Length; i += 3)
            {
                int a = Root(triangles[i]);
                solids[Root(triangles[i + 1])] = a;
                solids[Root(triangles[i + 2])] = a;
            }
            for (int i = 0; i < solids.Length; i++) solids[i] = Root(i);
            return solids;

            int Root(int i)
            {
                while (solids[i] != i) i = solids[i] = solids[solids[i]];
                return i;
            }
        }

        /// <summary>Adds the part of a triangle below the cut, and records the cut edge.</summary>
        void Take(ReadOnlySpan<int> triangle, float top, int solid, Dictionary<int, (List<Vector2>, Color32)> edges)
        {
            int first = _points.Count;
            for (int i = 0; i < 3; i++)
            {
                int from = triangle[i], to = triangle[(i + 1) % 3];
                var (a, b) = (whole.Vertices[from], whole.Vertices[to]);
                if (a.Y <= top) Add(a, whole.Normals[from], whole.Colors[from]);
                if (a.Y <= top == b.Y <= top) continue;
                float share = (top - a.Y) / (b.Y - a.Y);
                var end = Vector3.Lerp(a, b, share);
                Color32 color = Color.Lerp(whole.Colors[from], whole.Colors[to], share);
                Add(end, whole.Normals[from], color);
                if (!edges.TryGetValue(solid, out var edge)) edges[solid] = edge = ([], color);
                edge.Item1.Add(new(end.X, end.Z));
            }
            for (int i = first + 2; i < _points.Count; i++) _corners.AddRange([first, i - 1, i]);
        }

        /// <summary>Closes a cut solid with the convex hull of its edge.</summary>
        void Cover(List<Vector2> points, float top, Color32 color)
        {
            var hull = Hull(points);
            int first = _points.Count;
            foreach (var point in hull) Add(new(point.X, top, point.Y), Vector3.UnitY, color);
            for (int i = first + 2; i < _points.Count; i++) _corners.AddRange([first, i, i - 1]);
        }

        void Add(Vector3 point, Vector3 normal, Color32 color)
        {
            _points.Add(point);
            _normals.Add(normal);
            _colors.Add(color);
        }

        /// <summary>The convex hull, built from its lower and upper half.</summary>
        static List<Vector2> Hull(List<Vector2> points)
        {
            points.Sort((a, b) => (a.X, a.Y).CompareTo((b.X, b.Y)));
            var hull = new List<Vector2>();
            for (int half = 0; half < 2; half++)
            {
                int least = hull.Count + 1;
                foreach (var point in points)
                {
                    while (hull.Count > least && Turn(hull[^2], hull[^1], point) <= 0) hull.RemoveAt(hull.Count - 1);
                    hull.Add(point);
                }
                hull.RemoveAt(hull.Count - 1);
                points.Reverse();
            }
            return hull;
        }

        static float Turn(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }
}
