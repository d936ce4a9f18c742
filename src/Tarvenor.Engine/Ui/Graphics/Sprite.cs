namespace Tarvenor.Engine;

/// <summary>A part of a texture, with borders that keep their size when it is stretched.</summary>
public sealed class Sprite : EngineObject
{
    static readonly ushort[] s_quad = [0, 1, 2, 2, 3, 0];

    Mesh? _mesh;

    /// <summary>Uses the whole texture.</summary>
    public Sprite(Texture texture) : this(texture, new(0, 0, texture.Width, texture.Height)) { }

    /// <summary>Uses a part of the texture, in pixels from its lower left corner.</summary>
    public Sprite(Texture texture, Rect pixels)
    {
        Texture = texture;
        var scale = new Vector2(1f / texture.Width, 1f / texture.Height);
        OuterUv = new(pixels.Min * scale, pixels.Size * scale);
        Size = pixels.Size;
    }

    public Texture Texture { get; }
    /// <summary>The texture coordinates of the sprite.</summary>
    public Rect OuterUv { get; }
    /// <summary>In pixels.</summary>
    public Vector2 Size { get; init; }
    /// <summary>The border in pixels, which is not stretched.</summary>
    public Padding Border { get; init; }
    /// <summary>Transparent margins in pixels that were removed from the texture. They still count for the size.</summary>
    public Padding Margins { get; init; }
    public float PixelsPerUnit { get; init; } = 1;

    /// <summary>The shape for 3D scenes, in units relative to the centre.</summary>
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

    /// <summary>The shape as a mesh, which is created on first access.</summary>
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
