namespace Tarvenor.Engine;

/// A picture cut out of a texture, with edges that keep their width when it is stretched.
public sealed class Sprite : EngineObject
{
    static readonly ushort[] s_quad = [0, 1, 2, 2, 3, 0];

    Mesh? _mesh;

    /// The whole texture.
    public Sprite(Texture texture) : this(texture, new(0, 0, texture.Width, texture.Height)) { }

    /// Part of a texture, in pixels from its lower left corner.
    public Sprite(Texture texture, Rect pixels)
    {
        Texture = texture;
        var scale = new Vector2(1f / texture.Width, 1f / texture.Height);
        OuterUv = new(pixels.Min * scale, pixels.Size * scale);
        Size = pixels.Size;
    }

    public Texture Texture { get; }
    /// Where it lies in the texture, in shares of it.
    public Rect OuterUv { get; }
    /// Pixels.
    public Vector2 Size { get; init; }
    /// Pixels at each edge that are not stretched.
    public Padding Border { get; init; }
    /// Transparent pixels at each edge that were cut off in the texture: they count to the size.
    public Padding Margins { get; init; }
    public float PixelsPerUnit { get; init; } = 1;

    /// The shape that is drawn in a 3D scene, in units round the middle.
    public Vector2[] Vertices { get => field ??= [-Half, new(-Half.X, Half.Y), Half, new(Half.X, -Half.Y)]; init; }
    public Vector2[] Uvs { get => field ??= [OuterUv.Min, new(OuterUv.X, OuterUv.Max.Y), OuterUv.Max, new(OuterUv.Max.X, OuterUv.Y)]; init; }
    public ushort[] Triangles { get; init; } = s_quad;
    public Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(new(Vertices[0], 0), Vector3.Zero);
            foreach (var vertex in Vertices) bounds = bounds.Including(new Vector3(vertex, 0));
            return bounds;
        }
    }

    /// The same shape as a mesh, made at the first access.
    public Mesh Mesh => _mesh ??= CreateMesh();

    internal override void Freed() => Life.Destroy(_mesh);

    Mesh CreateMesh()
    {
        var mesh = new Mesh { Name = Name };
        mesh.SetVertices(Array.ConvertAll(Vertices, vertex => new Vector3(vertex, 0)));
        mesh.SetUv(0, Uvs);
        mesh.SetTriangles(Array.ConvertAll(Triangles, index => (int)index));
        return mesh;
    }

    Vector2 Half => Size / (2 * PixelsPerUnit);
}
