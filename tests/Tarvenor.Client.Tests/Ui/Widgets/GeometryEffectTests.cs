/*
 * Checks the effects that reshape or annotate the vertices of a graphic. A test adds effects to
 * the subject, then calls Build, which redraws it and returns what a Probe at the end of the
 * modifiers has seen. The Show and Positions helpers turn vertices into short texts, so expected
 * geometry can be written as corners. Morpher and two-colour image are graphics themselves and
 * first need the subject's Image removed.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.VertexData;
using static Tarvenor.Ui.Widgets.VertexData.ShaderKeywords;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>The graphic is a quad of 200 × 100 units around the origin. Its sprite covers the range from 0.2 to 0.6 in the atlas.
/// Corners are listed as bottom left, top left, top right, bottom right.</summary>
public sealed class GeometryEffectTests : IDisposable
{
    const string QUAD = "-100,-50 -100,50 100,50 100,-50";

    readonly WidgetRig _rig = new();
    readonly Sprite _sprite = new(new(10, 10), new(2, 2, 4, 4));
    readonly SceneObject _subject;

    public GeometryEffectTests()
    {
        _subject = _rig.Canvas.Box("Subject").Sized(200, 100);
        _subject.Add<Image>(image => image.Sprite = _sprite);
    }

    Image Image => _subject.Get<Image>()!;

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(UiPerspectiveAlignment.Bottom, 0, 450, "-100,-50 -80,50 80,50 100,-50")]
    [InlineData(UiPerspectiveAlignment.Top, 0, -450, "-80,-50 -100,50 100,50 80,-50")]
    [InlineData(UiPerspectiveAlignment.Left, 300, 0, "-100,-50 -100,50 100,25 100,-25")]
    [InlineData(UiPerspectiveAlignment.Right, -300, 50, "-100,0 -100,50 100,50 100,-50")]
    [InlineData(UiPerspectiveAlignment.Bottom, 400, -50, QUAD)]         // the vanishing point is on the fixed edge
    public void The_far_edge_converges_on_the_vanishing_point(UiPerspectiveAlignment alignment, float x, float y, string corners)
    {
        var point = new SceneObject("Vanishing point", _subject).Transform;
        point.LocalPosition = new(x, y, 0);
        var effect = _subject.Add<UiPerspectiveEffect>();
        effect.m_alignment = alignment;
        effect.m_vanishingPointTransform = point;
        Assert.Equal(corners, Positions(Build()));
    }

    [Theory]
    [InlineData(UiShearingAxis.X, UiShearingAlignment.Left, new bool[0], "-100,-50 -100,50 100,150 100,50")]
    [InlineData(UiShearingAxis.X, UiShearingAlignment.Top, new[] { false, true }, "-100,-50 -100,0 100,100 100,0")]
    [InlineData(UiShearingAxis.Y, UiShearingAlignment.Top, new bool[0], "-100,-100 -100,50 100,50 100,-100")]
    public void Shearing_keeps_the_aligned_edge(UiShearingAxis axis, UiShearingAlignment alignment, bool[] used, string corners)
    {
        // The shift is 0.5 times the distance from the aligned edge: 200 units from the left edge
        // raise the right side by 100. Top has no meaning along X, so the second row measures from
        // the centre and shifts by 50 either way. Its array spares vertex 0; vertices beyond the
        // end of the array are moved, as is the whole quad if the array is empty.
        var shear = _subject.Add<UiShearEffect>(effect => effect.m_shear = new(0, 0.5f));
        shear.m_shearingAxis = axis;
        shear.m_shearingAlignment = alignment;
        shear.m_useVertexIndices = used;
        Assert.Equal(corners, Positions(Build()));
    }

    [Fact]
    public void A_subdivided_quad_bends_along_the_circle()
    {
        // Bending moves vertices alone, so the quad first needs a column in the middle. Cells of
        // 100 units split it in two, which gives eight vertices.
        _subject.Add<UiAppendVDataTesselator>(grid => grid.m_tessellationSizeX = grid.m_tessellationSizeY = 100);
        _subject.Add<UiVertexBending>(bending => bending.m_angleScale = new(MathF.PI / 200));
        var v = Build();
        // The angle is x times π/200, a right angle at the outer edges. The circle's centre is at
        // (0,-100), so the top edge has a radius of 150 and the bottom edge 50: the corner
        // (100,50) ends at (150,-100).
        Assert.Equal("-50,-100 -150,-100 0,50 0,-50 0,-50 0,50 150,-100 50,-100", Positions(v));
        Assert.Equal("0.2,0.2 0.2,0.6 0.4,0.6 0.4,0.2", Show(v.Uv0.Take(4)));
    }

    [Theory]
    [InlineData(30, 30, 7 * 4)]
    [InlineData(500, 500, 1)]
    [InlineData(0, 500, 300)]
    public void Cells_are_at_most_the_given_size_and_their_count_is_capped(float width, float height, int quads)
    {
        var grid = _subject.Add<UiAppendVDataTesselator>();
        grid.m_tessellationSizeX = width;
        grid.m_tessellationSizeY = height;
        // Six indices make a quad. Cells of 30 units need 7 columns for 200 and 4 rows for 100,
        // both rounded up. A width of 0 would ask for endless columns and ends at 300 quads.
        Assert.Equal(quads * 6, Build().Indices.Count);
    }

    [Fact]
    public void Triangles_that_form_no_quads_are_not_subdivided()
    {
        Image.Material = Fx();
        var fan = Triangle();
        // Six indices could pass for a quad, but these use just three vertices. The tesselator
        // must hand them on untouched.
        fan.SetTriangles([0, 1, 2, 0, 2, 1]);
        _subject.Add<UiAppendVData>(data => data.m_overrideWithMesh = fan);
        _subject.Add<UiAppendVDataTesselator>();
        Assert.Equal([0, 1, 2, 0, 2, 1], Build().Indices);
    }

    [Theory]
    [InlineData(60, 3, "-33.33,50")]
    [InlineData(45, 4, "-50,50")]
    [InlineData(900, 1, "100,50")]
    public void Tiles_are_whole_and_each_shows_the_whole_sprite(float width, int tiles, string firstTopRight)
    {
        _subject.Add<UiTiledImage>(image => image.m_tileWidth = width);
        var v = Build();
        Assert.Equal(tiles * 4, v.Count);
        // The width is adjusted until whole tiles fill the 200 units: 60 fits 3.33 times, so there
        // are 3 tiles of 66.67 and the first ends at -33.33. A tile wider than the graphic still
        // gives one.
        Assert.Equal(firstTopRight, Positions(v).Split(' ')[2]);
        Assert.Equal("0.2,0.2 0.2,0.6 0.6,0.6 0.6,0.2", Show(v.Uv0.TakeLast(4)));
    }

    [Theory]
    [InlineData(false, "0.2,0.2 0.2,0.6 0.4,0.6 0.4,0.2")]
    [InlineData(true, "0.2,0.2 0.4,0.2 0.4,0.6 0.2,0.6")]
    public void A_part_of_the_picture_stays_within_its_sprite(bool swap, string uvs)
    {
        // The rectangle is relative to the sprite, not the atlas: half of the range from 0.2 to
        // 0.6 ends at 0.4. Swapping the axes exchanges the top left and bottom right corners and
        // keeps the same part of the picture.
        _subject.Add<UiUvModifier>(part => part.m_swapAxes = swap).UvRect = new(0, 0, 0.5f, 1);
        Assert.Equal(uvs, Show(Build().Uv0));
    }

    [Theory]
    [InlineData("1,0.5,0,1", 1, USE_VERTEXCOLOR2)]
    [InlineData("1,0.5,0,1", 1, USE_VERTEXCOLOR2, USE_ATLASCENTERUV)]
    [InlineData("0.4,0.8,6,0.5", 1, USE_ATLASCENTERUV)]                 // the graphic is stretched to twice its width
    [InlineData("0,0,0,0", 0, USE_UNIQUEOFFSET)]
    public void The_material_chooses_what_the_tangent_holds(string tangent, float depth, params ShaderKeywords[] features)
    {
        Image.Material = Fx(features);
        _subject.Transform.LocalScale = new(2, 1, 1);
        var data = _subject.Add<UiAppendVData>(d => d.m_Color2 = new(1, 0.5f, 0));
        data.m_Mask_Radius = 3;
        data.m_Mask_Hardness = 0.5f;
        var v = Build();
        // The second colour wins if both features are on. Otherwise the tangent holds the sprite's
        // centre, the mask radius and the hardness; the centre's 0.4 becomes 0.8 in y and the
        // radius 3 becomes 6, in step with the doubled width, while the hardness stays 0.5.
        Assert.Equal((tangent, depth), (Show(v.Tangents[3].X, v.Tangents[3].Y, v.Tangents[3].Z, v.Tangents[3].W), v.Positions[3].Z));
        Assert.Equal(features.Select(feature => feature.ToString()), Image.Material.Keywords);
    }

    [Fact]
    public void A_mesh_is_fitted_into_the_graphic_and_keeps_its_tint_if_it_has_no_colours()
    {
        Image.Material = Fx(USE_NORMALIZEDUV, USE_IMPORTEDMESHCOLOR);
        Image.Color = Color.Black;
        var data = _subject.Add<UiAppendVData>(d => d.m_UV1_Offset = new(0.1f, 0.25f));
        // For the plain quad the second set of coordinates runs downwards: the bottom gets 1 plus
        // the offset of 0.25, the top just 0.25.
        Assert.Equal("0.1,1.25 0.1,0.25 1.1,0.25 1.1,1.25", Show(Build().Uv1));

        data.m_overrideWithMesh = Triangle();
        data.m_rescaleMeshUV0ToAtlasCoords = true;
        var v = Build();
        Assert.Equal("-100,-50 0,50 100,-50", Positions(v));
        Assert.Equal("0.2,0.2 0.4,0.6 0.6,0.2", Show(v.Uv0));
        // For a mesh the vertical axis is not turned and the offset is subtracted, so 0 becomes
        // -0.25 and 1 becomes 0.75. Horizontally 0.1 is added as before.
        Assert.Equal("0.1,-0.25 0.6,0.75 1.1,-0.25", Show(v.Uv1));
        Assert.Equal(new Color32(0, 0, 0), v.Colors[2]);
    }

    [Fact]
    public void The_morpher_needs_one_blend_shape_and_packs_its_data_into_the_colour()
    {
        // Build redraws the graphic it finds on the subject, so the Image has to go before the
        // morpher takes its place. The Image property must not be used after this.
        Life.DestroyNow(Image);
        var mesh = Triangle();
        mesh.SetColors([Color32.White, new(40, 0, 0), Color32.White]);
        var morpher = _subject.Add<UiAppendVDataMeshMorpher>(m => m.m_Sprite = _sprite);
        morpher.m_overrideWithMesh = mesh;
        morpher.m_fxAngle = 90.7f;
        Assert.Equal(0, Build().Count);

        mesh.AddBlendShape([default, new(1, 2, 3), default]);
        var v = Build();
        Assert.Equal("-100,-50 0,50 100,-50", Positions(v));
        // The offset (1,2,3) of the blend shape is split: x and y go into the second coordinates,
        // z into the normal. The positions stay unmorphed. In the colour, red holds the angle cut
        // to 90 and alpha the 40 from the red of the mesh.
        Assert.Equal((new Color32(90, 127, 255, 40), new Vector2(1, 2), new Vector3(3, 1, 1)), (v.Colors[1], v.Uv1[1], v.Normals[1]));
    }

    [Fact]
    public void A_second_colour_is_packed_into_two_numbers()
    {
        Life.DestroyNow(Image);
        _subject.Add<UiImageWithTwoColorChannels>(image => image.m_secondColor = new(1, 0.5f, 0));
        // Two channels share a number as high times 256 plus low. Red 255 and green 127, cut from
        // 127.5, give 65407; blue 0 and alpha 255 give 255.
        Assert.Equal(new(65407, 255), Build().Uv1[3]);
    }

    /// <summary>
    /// Its bounds, 1 to 3 by 1 to 5, differ from the graphic's, so a mesh that was not fitted shows
    /// up in the positions.
    /// </summary>
    static Mesh Triangle()
    {
        var mesh = new Mesh();
        mesh.SetVertices([new(1, 1, 0), new(2, 5, 0), new(3, 1, 0)]);
        mesh.SetUv(0, [new(0, 0), new(0.5f, 1), new(1, 0)]);
        mesh.SetTriangles([0, 1, 2]);
        return mesh;
    }

    static Material Fx(params ShaderKeywords[] features)
    {
        var material = new Material(Shader.Find("Ui/Fx"));
        foreach (var feature in features) material.Set(Shader.Id($"_{feature}"), 1f);
        return material;
    }

    /// <summary>Rebuilds the graphic, and returns the result of its modifiers.</summary>
    VertexBuilder Build()
    {
        // The probe is added on the first call and must come behind the effects, so add those
        // before. Later calls refill the same builder; read a result before building again.
        var probe = _subject.GetOrAdd<Probe>();
        _subject.Get<Graphic>()!.MarkMeshDirty();
        _rig.Rig.Step();
        return probe.Seen;
    }

    static string Positions(VertexBuilder v) => Show(v.Positions.Select(position => position.AsVector2()));
    static string Show(IEnumerable<Vector2> points) => string.Join(' ', points.Select(point => Show(point.X, point.Y)));
    /// <summary>
    /// Adding 0 turns a negative zero, which rounding can leave, into a plain one; otherwise "-0"
    /// would appear in the text.
    /// </summary>
    static string Show(params float[] numbers) => string.Join(',', numbers.Select(number => MathF.Round(number, 2) + 0f));

    sealed class Probe : MeshModifier
    {
        public VertexBuilder Seen { get; } = new();

        protected override void Modify(VertexBuilder v)
        {
            // Copies the vertices instead of keeping the builder, and clears first so that an
            // earlier build leaves nothing behind.
            Seen.FastClear();
            Seen.AddStream([.. Enumerable.Range(0, v.Count).Select(i => v[i])], v.Indices);
        }
    }
}
