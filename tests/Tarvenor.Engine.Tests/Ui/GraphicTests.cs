/*
 * Tests the way from graphics to draws: a graphic builds its vertices, the canvas keeps them in
 * one mesh in drawing order, and neighbours that look alike are joined into draws. Tests change
 * objects, call Rig.Step so that the canvas catches up, and then read Mesh, Draws or the range of
 * a graphic. Counted shows how often a graphic was built, and Repeater alters a finished mesh.
 * VertexOf, Widths and At read the results back. Many cases are about work that must not be done,
 * so they check build counts as well as positions.
 */
namespace Tarvenor.Engine.Tests.Ui;

public sealed class GraphicTests : RigTest
{
    readonly SceneObject _canvas = Canvas(1000, 1000);
    Canvas Drawn => _canvas.Get<Canvas>()!;

    [Fact]
    public void Only_what_changed_is_built()
    {
        var box = Box("a", _canvas, 10, 10);
        var a = box.Add<Counted>();
        var b = Box("b", _canvas, 10, 10).Add<Counted>();
        // The second frame has no changes and must build nothing.
        Rig.Step(2);
        Assert.Equal((1, 1), (a.Built, b.Built));
        // None of these three changes needs a build: the canvas moves as a whole, the alpha is
        // written into the existing vertices, and assigning an equal colour is no change.
        _canvas.Transform.Position = new(5, 0, 0);
        a.Renderer.Alpha = 0.5f;
        b.Color = b.Color;
        Rig.Step();
        Assert.Equal((1, 1, 0.5f), (a.Built, b.Built, VertexOf(a).Alpha));
        box.Rect!.AnchoredPosition = new(3, 0);
        // The box has moved just before its canvas is switched off, so the move must not get lost
        // while nothing is drawn.
        _canvas.SetActive(false);
        Rig.Step();
        _canvas.SetActive(true);
        Rig.Step();
        Assert.Equal((1, 1), (a.Built, b.Built));
        // In the world the box is at 5 + 3 = 8. Its vertices are relative to the canvas, where the
        // left edge of a box 10 wide is at 3 - 5 = -2.
        Assert.Equal((8f, -2f), (a.Transform.Position.X, VertexOf(a).Position.X));
        box.Transform.LocalAngles = new(0, 0, 90);
        box.Rect.AnchoredPosition = new(0, 0);
        Rig.Step();
        // Unlike a move, a turn builds the vertices anew. The first corner (-5, -5) turned by 90
        // degrees becomes (5, -5).
        Assert.Equal((2, 5f), (a.Built, MathF.Round(VertexOf(a).Position.X, 3)));
    }

    [Fact]
    public void Letters_stand_on_pixels_wherever_their_text_goes()
    {
        var o = new SceneObject("screen", null, rect: true);
        o.Add<Canvas>();
        var text = Box("t", o, 100, 30).Add<Text>();
        text.Value = "l";
        // From 0.3 to 1.3 the text moves by a whole pixel, while the later steps also change the
        // fraction, so that shifting the old vertices by the same amount would put the letter
        // between pixels.
        foreach (float x in new[] { 0.3f, 1.3f, 1.9f, 40.2f })
        {
            text.SceneObject.Rect!.AnchoredPosition = new(x, 0);
            Rig.Step();
            float left = VertexOf(text).Position.X;
            Assert.Equal(MathF.Round(left), left, 0.001f);
        }
    }

    [Fact]
    public void Letters_that_are_built_while_their_canvas_grows_stand_on_pixels_when_it_rests()
    {
        var o = new SceneObject("screen", null, rect: true);
        o.Add<Canvas>();
        var window = Box("window", o, 400, 400);
        window.Add<Canvas>();
        // The text is built while its window is still a little smaller, as during an opening
        // animation. What was rounded for 0.96 no longer fits at full size, so the letters must be
        // placed again.
        window.Transform.LocalScale = new(0.96f, 0.96f, 1);
        var text = Box("t", window, 100, 30).Add<Text>(t => t.Value = "l");
        text.SceneObject.Rect!.AnchoredPosition = new(10, 10);
        Rig.Step();
        window.Transform.LocalScale = Vector3.One;
        Rig.Step();
        float foot = VertexOf(text).Position.Y;
        Assert.Equal(MathF.Round(foot), foot, 0.001f);
    }

    [Fact]
    public void Two_that_redraw_each_other_are_built_once_a_frame()
    {
        var (a, b) = (Box("a", _canvas, 1, 1).Add<Counted>(), Box("b", _canvas, 1, 1).Add<Counted>());
        (a.Do, b.Do) = (_ => b.MarkMeshDirty(), _ => a.MarkMeshDirty());
        // Both wait to be built. The mark that a sets on b is used up when b is built in this
        // frame, whereas the one that b sets on a comes after a's turn and waits for the next.
        Rig.Step();
        Assert.Equal((1, 1), (a.Built, b.Built));
        Rig.Step();
        // Now a alone was waiting. It marks b again, but b has to wait a frame, which keeps the
        // two from calling each other without end.
        Assert.Equal((2, 1), (a.Built, b.Built));
    }

    [Fact]
    public void Vertices_stay_in_drawing_order_and_without_traces_of_what_went()
    {
        // The widths 1 to 5 serve as names, so Widths shows which boxes are in the mesh and in
        // what order.
        SceneObject[] boxes = [.. Enumerable.Range(1, 5).Select(i => Box("b", _canvas, i, 1))];
        var graphics = Array.ConvertAll(boxes, o => o.Add<Counted>());
        Rig.Step();
        Assert.Equal("1 2 3 4 5", Widths());
        boxes[1].SetActive(false);
        Life.Destroy(boxes[3]);
        Rig.Step();
        Assert.Equal("1 3 5", Widths());
        boxes[1].SetActive(true);
        boxes[0].Transform.SetLast();
        Rig.Step();
        Assert.Equal("2 3 5 1", Widths());
        graphics[2].Do = v => v.AddQuad(default, new(33, 1), default, default, Color.White);      // needs more space than its range has
        // Assigning Do tells the graphic nothing, so it has to be marked by hand.
        graphics[2].MarkMeshDirty();
        Rig.Step();
        Assert.Equal("2 3 33 5 1", Widths());
        // The box moves to another canvas and must take its quad out of this mesh.
        boxes[1].Transform.SetParent(Canvas(10, 10).Transform);
        Rig.Step();
        Assert.Equal("3 33 5 1", Widths());
    }

    [Fact]
    public void Canvas_that_moves_into_another_is_drawn_there()
    {
        var page = Canvas(100, 100);
        Box("a", page, 10, 10).Add<Counted>();
        Rig.Step();
        page.Transform.SetParent(_canvas.Transform);
        Rig.Step();
        // The page has lost its own place among the roots. Its draw is now listed by the outer
        // canvas but still refers to the page, whose mesh holds the vertices.
        Assert.Same(page.Get<Canvas>(), Assert.Single(Drawn.Draws).Canvas);
    }

    [Fact]
    public void Triangles_that_are_no_quads_are_drawn_too()
    {
        var a = Box("a", _canvas, 10, 10).Add<Counted>();
        a.Do = v =>
        {
            // Removes the quad that Counted has added before calling Do.
            v.FastClear();
            for (int i = 0; i < 5; i++) v.AddVertex(new(new(i, 0, 0), Color32.White, default));
            v.AddTriangle(4, 3, 2);
            v.AddTriangle(0, 1, 2);
        };
        Rig.Step();
        // The mesh stores quads of four vertices, so a triangle takes one with its last corner
        // doubled: 4, 3, 2 becomes 4, 3, 2, 2.
        Assert.Equal([4, 3, 2, 2, 0, 1, 2, 2], Drawn.Mesh.Vertices.ToArray().Select(v => (int)v.Position.X));
    }

    [Fact]
    public void Modifiers_work_in_order_and_their_channels_arrive_in_the_same_frame()
    {
        var image = Box("a", _canvas, 10, 10).Add<Image>();
        // An image is two triangles, or 6 corners. The first repeater makes 18 of them and the
        // second 36, which are 12 triangles with 4 vertices each.
        image.Add<Repeater>().Times = 3;
        image.Add<Repeater>().Times = 2;
        Rig.Step();
        Assert.Equal(3 * 2 * 2 * 4, Drawn.Mesh.Vertices.ToArray().Count(v => v.Alpha > 0));       // separate triangles
        // The second repeater runs last and its values remain: it received 3 * 6 corners and
        // repeats them 2 times. The channel is requested during the build, yet the values must
        // already arrive in this frame.
        Assert.All(Drawn.Mesh.Extras[..48].ToArray(), e => Assert.Equal(new(3 * 6, 2), e.Uv1));
        // Get finds the repeater that was added first, so the one with 2 times remains and gives 2
        // * 2 * 4 vertices.
        image.Get<Repeater>()!.Enabled = false;
        Rig.Step();
        Assert.Equal(2 * 2 * 4, Drawn.Mesh.Vertices.ToArray().Count(v => v.Alpha > 0));
    }

    [Fact]
    public void Groups_fade_all_below_and_keep_the_pointer_off()
    {
        var outer = Box("outer", _canvas, 100, 100).Add<CanvasGroup>();
        var nested = Box("nested", outer.SceneObject, 100, 100);
        nested.Add<Canvas>();
        var inner = Box("inner", nested, 100, 100).Add<CanvasGroup>();
        var a = Box("a", inner.SceneObject, 10, 10).Add<Image>();
        (outer.Alpha, inner.Alpha) = (0.5f, 0.5f);
        Rig.Step();
        // The factors multiply through the nested canvas: 0.5 * 0.5.
        Assert.Equal(0.25f, VertexOf(a).Alpha);
        outer.Alpha = 1;
        Rig.Step();
        Assert.Equal(0.5f, VertexOf(a).Alpha);
        outer.Alpha = 0;
        inner.IgnoreParents = true;
        inner.Alpha = 0.75f;
        Rig.Step();
        // With IgnoreParents the outer alpha of 0 no longer counts, and the inner value stands
        // alone.
        Assert.Equal(0.75f, VertexOf(a).Alpha);
    }

    [Fact]
    public void Cross_fade_takes_its_time()
    {
        var a = Box("a", _canvas, 10, 10).Add<Counted>();
        a.CrossFadeAlpha(0, 1, unscaled: false);
        Rig.Step(1, 0.25f);
        Assert.Equal(0.75f, a.Renderer.Alpha);
        // The step of 2 seconds goes far beyond the end of the fade. The alpha must stop at
        // exactly 0, and the graphic is still built just once.
        Rig.Step(1, 2);
        Assert.Equal((0f, 1), (a.Renderer.Alpha, a.Built));
    }

    [Fact]
    public void Neighbours_with_the_same_look_go_out_together_and_nested_canvases_between_them()
    {
        var (red, blue) = (new Texture(1, 1), new Texture(1, 1));
        void Add(Texture t, SceneObject parent) => Box("i", parent, 5, 5).Add<RawImage>().Texture = t;
        Add(red, _canvas);
        Add(red, _canvas);
        var nested = Box("n", _canvas, 5, 5);
        nested.Add<Canvas>();
        Add(blue, nested);
        Add(blue, _canvas);
        Add(red, _canvas);
        var front = Box("front", nested, 5, 5).Add<Canvas>();
        front.OverrideSorting = true;
        front.SortingOrder = 1;
        Add(red, front.SceneObject);
        Rig.Step();
        string Draws() =>
            string.Join(' ', Canvases.Roots.SelectMany(r => r.Draws).Select(d => (d.Texture == red ? "red" : "blue") + d.QuadCount + d.Canvas.Name[0]));
        // All boxes lie on top of each other, so the last red one cannot join the first two across
        // the blue ones. The two blue ones stay apart because they belong to different canvases.
        // The front canvas comes last through its sorting order.
        Assert.Equal("red2c blue1n blue1c red1c red1f", Draws());
        front.SortingOrder = -1;
        // Switching off the nested canvas also hides the front one below it, although that one
        // sorts itself.
        nested.Get<Canvas>()!.Enabled = false;
        Rig.Step();
        Assert.Equal("red2c blue1c red1c", Draws());
    }

    [Fact]
    public void Rows_of_the_same_kind_take_no_more_draws_than_one()
    {
        Texture[] textures = [new(1, 1), new(1, 1), new(1, 1)];
        for (int i = 0; i < 10; i++)
        {
            var row = Box("row", _canvas, 400, 56);
            // The rows are exactly as far apart as they are high, and the parts are 40 wide and 48
            // apart. Nothing of the same kind overlaps, so ten backgrounds, ten first parts and
            // ten second parts can each go out in one draw instead of 30.
            row.Rect!.AnchoredPosition = new(0, i * 56 - 250);
            row.Add<RawImage>().Texture = textures[0];
            foreach (int x in new[] { 0, 1 })
            {
                var part = Box("part", row, 40, 40);
                part.Rect!.AnchoredPosition = new(x * 48, 0);
                part.Add<RawImage>().Texture = textures[x + 1];
            }
        }
        Rig.Step();
        Assert.Equal([10, 10, 10], Drawn.Draws.Select(d => d.QuadCount));
    }

    [Fact]
    public void Drawing_together_never_changes_what_lies_in_front()
    {
        var rng = new Rng(7);
        Texture[] textures = [.. Enumerable.Range(0, 4).Select(_ => new Texture(1, 1))];
        var boxes = new List<RawImage>();
        for (int i = 0; i < 200; i++)
        {
            // Every fiftieth box lies in an earlier one and every fortieth becomes a mask, so that
            // nesting and masks limit the joining too.
            var o = Box("b", i % 50 == 49 ? boxes[i - 9].SceneObject : _canvas, 5 + rng.Range(0, 100), 5 + rng.Range(0, 100));
            boxes.Add(o.Add<RawImage>());
            if (i % 40 == 39) o.Add<ShapeMask>();
        }
        for (int round = 0; round < 20; round++)
        {
            for (int i = 0; i < 30; i++)
            {
                var box = boxes[rng.Range(0, boxes.Count)];
                box.SceneObject.Rect!.AnchoredPosition = new(rng.Range(-600, 600), rng.Range(-600, 600));
                box.Texture = textures[rng.Range(0, 4)];
                if (i % 7 == 0) box.SceneObject.SetActive(!box.SceneObject.ActiveSelf);
            }
            Rig.Step();
            var order = Drawn.Graphics;
            for (int a = 0; a < order.Count; a++)
                for (int b = a + 1; b < order.Count; b++)
                    Assert.True(order[a].Range.Start < order[b].Range.Start || !Overlap(order[a].Range, order[b].Range));
            // The first vertex of each graphic has to lie within a draw of its own texture, or
            // white if it has none. Draws count in quads, ranges in vertices, hence the factor of
            // 4.
            Assert.All(order,
                g => Assert.Contains(Drawn.Draws,
                    d => d.Texture == (g.MainTexture ?? Texture.White) && d.FirstQuad * 4 <= g.Range.Start && (d.FirstQuad + d.QuadCount) * 4 > g.Range.Start));
        }
        // Areas that merely touch share no pixels and do not count as overlapping.
        static bool Overlap(in CanvasRange a, in CanvasRange b) => a.Min.X < b.Max.X && b.Min.X < a.Max.X && a.Min.Y < b.Max.Y && b.Min.Y < a.Max.Y;
    }

    [Fact]
    public void Masks_clip_pictures_and_the_pointer()
    {
        var shape = Box("shape", _canvas, 100, 100);
        shape.Add<Image>();
        shape.Add<ShapeMask>(m => m.ShowShape = false);
        var view = Box("view", shape, 60, 200);
        view.Add<RectMask>();
        var picture = Box("picture", view, 500, 500).Add<Image>();
        var behind = Box("after", _canvas, 10, 10).Add<Image>();
        Rig.Step();
        // The hidden shape opens the mask, the picture is drawn inside one mask, the mask is
        // closed, and the last image is drawn outside it.
        Assert.Equal("OpenHidden0 None1 Close1 None0", string.Join(' ', Drawn.Draws.Select(d => d.Step.ToString() + d.Masks)));
        Assert.Equal(new Rect(-30, -100, 60, 200), Drawn.Draws[1].Clip!.Area);
        // The shape reaches 50 from the centre each way, and the view 30 sideways and 100 up. At
        // (20, 0) both let the picture through, at (40, 0) the view cuts it off and the shape
        // itself is hit, and (0, 70) lies outside the shape. In the centre the later image is in
        // front.
        Assert.Equal((behind, picture, shape.Get<Graphic>(), null), (At(0, 0), At(20, 0), At(40, 0), At(0, 70)));
        picture.Add<CanvasGroup>().BlocksPointer = false;
        Assert.Equal(shape.Get<Graphic>(), At(20, 0));
    }

    [Fact]
    public void Particles_and_meshes_come_after_the_pictures_of_their_canvas()
    {
        var screen = new SceneObject("screen", null, rect: true) { Layer = Layers.Ui };
        screen.Add<Canvas>();
        var mesh = new SceneObject("mesh", screen).Add<MeshRenderer>();
        Box("behind", screen, 5, 5).Add<Image>();
        var nested = Box("nested", screen, 5, 5);
        nested.Add<Canvas>();
        Box("front", nested, 5, 5).Add<Image>();
        Rig.Step();
        string Draws() => string.Join(' ', Canvases.Roots.SelectMany(r => r.Draws).Select(d => d.Canvas.Name + d.QuadCount));
        // The mesh is the first child but is drawn last, after the nested canvas too. Its draw has
        // no quads.
        Assert.Equal(("screen1 nested1 screen0", true), (Draws(), mesh.IsOnCanvas));
        mesh.Enabled = false;
        Rig.Step();
        Assert.Equal(("screen1 nested1", false), (Draws(), mesh.IsOnCanvas));
    }

    [Fact]
    public void Screen_canvas_is_as_high_as_its_reference_and_fills_the_world_of_the_interface()
    {
        var o = new SceneObject("tutorial", null, rect: true);
        o.Add<Canvas>();
        o.Add<CanvasScaler>(s => s.ReferenceResolution = new(2560, 1440));
        Rig.Step();
        // The screen is 1080 high, so the scale is 1080 / 1440 = 0.75.
        Assert.Equal((new(2560, 1440), 0.75f, 0.75f), (o.Rect!.Size, o.Transform.WorldScale.X, o.Get<Canvas>()!.ScaleFactor));
        Assert.True(Rects.ScreenToLocal(o.Rect, new(1920, 0), null, out var corner));
        // The lower right corner of the screen is half the canvas size away from its centre.
        Assert.Equal(new(1280, -720), corner);
    }

    [Fact]
    public void A_screen_canvas_in_an_upright_window_is_as_wide_as_in_one_of_4_to_3()
    {
        Host.Window = new NullWindow(600, 900);
        var o = new SceneObject("dialog", null, rect: true);
        o.Add<Canvas>();
        o.Add<CanvasScaler>(s => s.ReferenceResolution = new(2560, 1440));
        Rig.Step();
        // Fitting the height of 1440 alone would leave a width of 960 in this window. The width is
        // held at that of 4 to 3, 1440 * 4 / 3 = 1920, and the height follows as 1920 * 900 / 600
        // = 2880.
        Assert.Equal(new(1920, 2880), o.Rect!.Size);
    }

    [Fact]
    public void What_wakes_finds_the_size_of_its_canvas_and_copies_keep_its_channels()
    {
        var o = new SceneObject("template", null, rect: true);
        // The template stays switched off, so the probe logs for the copy alone.
        o.SetActive(false);
        o.Add<Canvas>(c => c.ExtraChannels = VertexChannels.Uv1);
        o.Add<CanvasScaler>(s => s.ReferenceResolution = new(2560, 1440));
        var inner = new SceneObject("inner", o, rect: true);
        inner.Rect!.Stretch();
        inner.Add<Image>();
        inner.Add<Probe>().Do = (p, step) => Log.Add($"{p.SceneObject.Rect!.Size.Y}");
        var copy = Life.Clone(o);
        copy.SetActive(true);
        Rig.Step();
        // The size must be right from the first wake call on, before any frame has laid out the
        // canvas.
        Logged("wake:inner 1440 on:inner 1440 first:inner 1440");
        // One quad has 4 vertices, and the copy has kept the request for the extra channel.
        Assert.Equal(4, copy.Get<Canvas>()!.Mesh.Extras.Length);
    }

    /// <summary>
    /// Coordinates count from the centre of a screen of 1920 by 1080.
    /// </summary>
    Graphic? At(float x, float y) => Canvases.FrontMost(new Vector2(960, 540) + new Vector2(x, y), _ => true);
    /// <summary>
    /// For a Counted this is the lower left corner of its area, in coordinates of the canvas.
    /// </summary>
    static CanvasVertex VertexOf(Graphic g) => g.Canvas!.Mesh.Vertices[g.Range.Start];

    /// <summary>Returns the widths of all quads that have one.</summary>
    string Widths() => string.Join(' ', Drawn.Mesh.Vertices.ToArray().Chunk(4).Select(q => q[2].Position.X - q[0].Position.X).Where(w => w > 0));

    /// <summary>
    /// Draws its area as a single quad and counts the builds. Do runs after the quad is added, so a
    /// test can add to it, clear it, or mark other graphics in the middle of a build.
    /// </summary>
    sealed class Counted : Graphic
    {
        public int Built;
        public Action<VertexBuilder>? Do;
        protected override void Build(VertexBuilder v)
        {
            Built++;
            v.AddQuad(Area.Min, Area.Max, default, default, Color);
            Do?.Invoke(v);
        }
    }

    /// <summary>Repeats the mesh several times, and writes the number of corners that it has received to the second texture coordinates.</summary>
    sealed class Repeater : MeshModifier
    {
        public int Times;
        protected override void Modify(VertexBuilder v)
        {
            Graphic!.Canvas!.ExtraChannels |= VertexChannels.Uv1;
            var stream = new List<UiVertex>();
            // The triangles have to be copied out before the builder is cleared, three corners for
            // each.
            v.TriangleStream(stream);
            v.FastClear();
            for (int i = 0; i < Times; i++) v.AddStream(stream);
            // Overwrites what an earlier modifier has written, so the values in the mesh are those
            // of the last one.
            for (int i = 0; i < v.Count; i++) v.Uv1[i] = new(stream.Count, Times);
        }
    }
}
