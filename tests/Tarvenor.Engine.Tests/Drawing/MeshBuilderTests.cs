/*
 * Checks the meshes that MeshBuilder makes, and that a reused dynamic mesh forgets its old
 * vertices. Solids are tested through their signed volume and normals, baked light through the
 * colours of single vertices.
 */
namespace Tarvenor.Engine.Tests.Drawing;

public sealed class MeshBuilderTests
{
    static readonly Paint s_paint = Color.Grey;

    [Fact]
    public void A_dynamic_mesh_that_shrinks_shows_nothing_of_its_earlier_content()
    {
        var mesh = new Mesh { Dynamic = true };
        mesh.SetVertices([Vector3.Zero, Vector3.One, new(9), new(9)]);
        // The dropped vertices lay at 9, so bounds that still counted them would not end at 1.
        mesh.SetVertices([Vector3.Zero, Vector3.One]);
        Assert.Equal(2, mesh.Vertices.Length);
        Assert.Equal(Vector3.One, mesh.Bounds.Max);
    }

    /// <summary>Solids have no floor, so the volume between their faces and the origin at their base is calculated.
    /// A single inverted face or a hole makes it smaller.</summary>
    [Theory]
    [InlineData("box", 2 * 3 * 4)]
    [InlineData("box with cut edges", 23.9)]
    [InlineData("high box that leans", 65.07)]
    [InlineData("pyramid", 2 * 3 * 2 / 3.0)]
    [InlineData("cone", Math.PI * 4 * 3 / 3)]
    [InlineData("box that stands turned and doubled", 2 * 3 * 4 * 8)]
    public void Faces_look_outwards_and_leave_no_hole(string solid, double volume)
    {
        var b = new MeshBuilder();
        switch (solid)
        {
            // Every solid must have its base in the plane through the origin, or the missing floor
            // would change the sum. Leaning box: 5 / 3 * (16 + 10.24 + 12.8) = 65.07, as a taper
            // of 0.8 shrinks the top from 4 to 3.2.
            case "box": b.Box(s_paint, 0, 0, 0, 2, 3, 4); break;
            case "box with cut edges": b.Box(s_paint, 0, 0, 0, 2, 3, 4, cut: 0.1f); break;
            case "high box that leans": b.Box(s_paint, 0, 0, 0, 4, 5, 4, taper: 0.8f); break;
            case "pyramid": b.Box(s_paint, 0, 0, 0, 2, 3, 2, taper: 0); break;
            case "cone": b.Lathe(s_paint, 0, 0, 0, 64, (2, 0), (0, 3)); break;
            default: b.At(0, 0, 0, 30, () => b.Box(s_paint, 0, 0, 0, 2, 3, 4), scale: 2); break;
        }
        var mesh = b.ToMesh(solid);
        double filled = 0;
        var corners = mesh.Triangles(0);
        for (int i = 0; i < corners.Length; i += 3)
        {
            Vector3 p = mesh.Vertices[corners[i]], q = mesh.Vertices[corners[i + 1]], r = mesh.Vertices[corners[i + 2]];
            // Each triangle and the origin span a tetrahedron with a signed volume, so an inverted
            // face subtracts its part.
            filled += Vector3.Dot(p, Vector3.Cross(q, r)) / 6;
            Assert.True(Vector3.Dot(Vector3.Cross(q - p, r - p), mesh.Normals[corners[i]]) > 0);
        }
        // The cone has 64 flat sides and holds about 0.16 % less than a round one, which the
        // tolerance of 1 % allows.
        Assert.Equal(volume, filled, volume * 0.01);
    }

    [Fact]
    public void Corners_get_dark_and_stay_warm_while_lamps_keep_shining()
    {
        var b = new MeshBuilder { Vary = 0 };
        b.Floor((_, _) => s_paint, 0, 20, 20, 20);
        b.Box(s_paint, 0, 0, 0, 4, 6, 4);
        b.Sheet(new(Color.White, Surface.Glow), false, new(2.1f, 1, 0), new(2.1f, 2, 0), new(2.1f, 1, 1));
        b.Bake();
        var mesh = b.ToMesh("wall on the ground");
        // Takes the colour of the nearest vertex, so a place need not match one exactly.
        Color32 At(Vector3 place) => mesh.Colors[Enumerable.Range(0, mesh.VertexCount).MinBy(i => Vector3.Distance(mesh.Vertices[i], place))];
        // The box reaches to x = 2, so the corner is 1 away from its wall and the open place 7.
        // The paint is grey, so any surplus of red comes from Bake.
        Color32 corner = At(new(3, 0, 0)), open = At(new(9, 0, 9));
        Assert.InRange(corner.G, 1, open.G - 15);
        Assert.True(corner.R > corner.G);
        Assert.Equal(Color32.White, At(new(2.1f, 2, 0)));
    }
}
