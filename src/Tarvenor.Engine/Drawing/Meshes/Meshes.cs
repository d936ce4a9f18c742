namespace Tarvenor.Engine;

/// <summary>Shared basic meshes.</summary>
public static class Meshes
{
    /// <summary>A triangle that covers the whole picture, for skies and post-processing. Its shader uses x and y as clip coordinates from -1 to 1.
    /// Its bounds are infinite, so that it is never culled.</summary>
    public static Mesh Backdrop { get; } = MakeBackdrop();

    /// <summary>A centred square with a side length of 1 in the XY plane.</summary>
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
