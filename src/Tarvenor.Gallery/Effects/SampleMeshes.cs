using Tarvenor.Ui.Framework;

namespace Tarvenor.Gallery.Effects;

/// <summary>Meshes with blend shapes for the effect pages.</summary>
static class SampleMeshes
{
    const int CORNERS = 16;
    const float INNER_RADIUS = 0.6f;

    /// <summary>A flat star of radius 1 with golden points. Its one blend shape rounds it to a disc.</summary>
    public static Mesh Star()
    {
        var angles = Enumerable.Range(0, CORNERS).Select(i => i * MathF.Tau / CORNERS);
        Vector3[] disc = [.. angles.Select(angle => new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0)), Vector3.Zero];
        Vector3[] star = [.. disc.Select((point, i) => i % 2 == 0 ? point : point * INNER_RADIUS)];
        var mesh = new Mesh { Name = "star" };
        mesh.SetVertices(star);
        mesh.SetUv(0, Array.ConvertAll(star, point => point.AsVector2() / 2 + new Vector2(0.5f)));
        mesh.SetColors(Array.ConvertAll(star, point => (Color32)(point == default ? Color.White : Theme.Gold400)));
        mesh.SetTriangles(Enumerable.Range(0, CORNERS).SelectMany(i => new[] { CORNERS, i, (i + 1) % CORNERS }).ToArray());
        mesh.AddBlendShape(disc.Zip(star, Vector3.Subtract).ToArray());
        return mesh;
    }

    /// <summary>A ball on the origin. Its one blend shape squashes it.</summary>
    public static Mesh Ball(Paint paint, float radius)
    {
        var builder = new MeshBuilder();
        builder.Ball(paint, new(0, radius, 0), new(radius), sides: 12, rings: 8, rough: 0);
        var mesh = builder.ToMesh("ball");
        mesh.SetUv(0, new Vector2[mesh.VertexCount]);       // every vertex follows bone 0
        mesh.AddBlendShape(Array.ConvertAll(mesh.Vertices.ToArray(), point => point * new Vector3(0.35f, -0.45f, 0.35f)));
        return mesh;
    }
}
