/*
 * Checks the meshes that canvas graphics become, with their shadows, outlines, normals and shared
 * materials, and the reading and writing of quads in a VertexBuilder. Picture makes an image on
 * the canvas. Convert attaches a converter whose mesh and renderer sit on a separate object, then
 * steps a frame so that the mesh exists.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class MeshEffectTests : IDisposable
{
    readonly WidgetRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(false, "1,-1 0,0")]
    [InlineData(true, "1,-1 -1,-1 1,1 -1,1 0,0")]
    public void Shadows_and_outlines_are_copies_beneath_the_graphic(bool outline, string offsets)
    {
        var part = Picture(null);
        UiShadowEffectBase effect = outline ? part.Add<UiOutlineEffect>() : part.Add<UiShadowEffect>();
        effect.EffectColor = Color.Black;
        effect.m_useGraphicAlpha = true;
        part.Get<RawImage>()!.Color = new(1, 1, 1, 128 / 255f);
        var mesh = Convert(part).m_mesh!.SharedMesh!;

        int copies = mesh.VertexCount / 4;
        // The graphic itself is the last quad, so the copies are measured against the fourth
        // vertex from the end, and the last offset is 0,0.
        var moved = Enumerable.Range(0, copies).Select(i => mesh.Vertices[4 * i] - mesh.Vertices[^4]);
        Assert.Equal(offsets, string.Join(' ', moved.Select(way => $"{way.X},{way.Y}")));
        Assert.Equal(Enumerable.Range(0, copies).SelectMany(i => new[] { 0, 1, 2, 2, 3, 0 }.Select(corner => 4 * i + corner)), mesh.Triangles(0).ToArray());
        // The effect's alpha is scaled by that of the graphic, so the copies end up at 127 instead
        // of opaque black.
        Assert.Equal((new Color32(0, 0, 0, 127), new Color32(255, 255, 255, 128)), (mesh.Colors[0], mesh.Colors[^1]));
    }

    [Fact]
    public void Meshes_get_what_is_asked_for_and_share_materials_by_picture()
    {
        Texture first = new(2, 2), second = new(2, 2);
        var (one, twin, other) = (Convert(Picture(first)), Convert(Picture(first), normals: true), Convert(Picture(second)));
        // Asking for normals sets the one bit in which the two masks differ.
        Assert.Equal((0b1000_1001, 0b1000_1011), (one.m_mesh!.SharedMesh!.GetVertexDeclarationBits(), twin.m_mesh!.SharedMesh!.GetVertexDeclarationBits()));
        Assert.Equal(12, one.m_mesh.SharedMesh!.GetTotalVertexAttributeCount());
        var shared = one.m_renderer!.SharedMaterial;
        Assert.Same(shared, twin.m_renderer!.SharedMaterial);
        Assert.Same(second, other.m_renderer!.SharedMaterial!.MainTexture);

        // The shared material outlasts both converters that use it and goes after the third is
        // destroyed too.
        foreach (var converter in new[] { one, twin, other })
        {
            Assert.True(shared.Exists());
            Life.Destroy(converter.SceneObject);
            _rig.Rig.Step(2);
        }
        Assert.False(shared.Exists());
    }

    [Fact]
    public void Quads_are_read_from_triangles_and_written_back_whole()
    {
        var v = new VertexBuilder();
        v.AddStream([.. new[] { 1, 2, 3, 3, 4, 1, 7, 8, 9 }.Select(x => new UiVertex(new(x, 0, 0), Color.White, default))]);
        List<UiVertex> quads = [default];
        List<int> indices = [9];
        // Both lists start with a leftover, which must be cleared. The vertices 1 2 3 3 4 1 make
        // one quad; 7 8 9 are half a quad and are dropped.
        v.GetUiVertexStreamQuads(quads, indices);
        Assert.Equal([1, 2, 3, 4], quads.Select(corner => corner.Position.X));
        Assert.Equal([0, 1, 2, 2, 3, 0], indices);

        // A fifth corner makes no whole quad and is left out. Setting replaces what the builder
        // holds, adding appends with indices raised by 4.
        quads.Add(default);
        v.SetUiVertexStreamQuads(quads);
        v.AddUiVertexStreamQuads(quads);
        Assert.Equal([1, 2, 3, 4, 1, 2, 3, 4], v.Positions.Select(corner => corner.X));
        Assert.Equal([0, 1, 2, 2, 3, 0, 4, 5, 6, 6, 7, 4], v.Indices);
    }

    SceneObject Picture(Texture? texture) => _rig.Canvas.Box("Picture").Add<RawImage>(i => i.Texture = texture).SceneObject;

    UiToMeshConverter Convert(SceneObject part, bool normals = false)
    {
        var thing = new SceneObject("Thing");
        var converter = part.Add<UiToMeshConverter>(c =>
        {
            c.m_mesh = thing.Add<MeshFilter>();
            c.m_renderer = thing.Add<MeshRenderer>();
            c.m_supportNormals = normals;
        });
        _rig.Rig.Step();
        return converter;
    }
}
