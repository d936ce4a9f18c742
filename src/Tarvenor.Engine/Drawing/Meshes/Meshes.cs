namespace Tarvenor.Engine;

/// Meshes that always exist.
public static class Meshes
{
    /// One triangle over the whole picture, for skies and last passes: its shader takes x and y as places in the picture, −1 to 1.
    /// Its bounds reach everywhere, so that no camera leaves it out.
    public static Mesh Backdrop { get; } = MakeBackdrop();

    /// A square of one unit in the plane of X and Y, around its middle.
    public static Mesh Square { get; } = MakeSquare();

    static Mesh MakeSquare()
    {
        var mesh = new Mesh { Name = "square" };
        mesh.SetVertices([new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)]);
        mesh.SetUv(0, [new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        mesh.SetColors([Color32.White, Color32.White, Color32.White, Color32.White]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        return mesh;
    }

    static Mesh MakeBackdrop()
    {
        var mesh = new Mesh { Name = "backdrop" };
        mesh.SetVertices([new(-1, -1, 0), new(-1, 3, 0), new(3, -1, 0)]);
        mesh.SetTriangles([0, 1, 2]);
        mesh.Bounds = new(default, new(1e6f));
        return mesh;
    }
}
