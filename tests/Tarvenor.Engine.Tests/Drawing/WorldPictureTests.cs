/*
 * Renders small scenes of flat plates and compares single pixels with exact colours. The
 * constructor sets up a camera that looks along z with flat white light; tests about shadows turn
 * that light off and add a sun. Stand and Plate build the things, then Seen renders a frame and
 * looks up world positions in the picture. The view reaches from -4 to 4 in x and from 7 to 13 in
 * y, so things and points must lie within it.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

/// <summary>Checks the pixels that the world renders.</summary>
public sealed class WorldPictureTests : IDisposable
{
    const int WIDTH = 80, HEIGHT = 60;
    /// <summary>The lighting is darker near the ground, so the objects are far above it.</summary>
    const float ABOVE_FOOT = 1;

    readonly TestRig _rig = new(WIDTH, HEIGHT);
    readonly Camera _camera;
    readonly Material _lit = new(Shader.Find("World/Lit"));

    public WorldPictureTests()
    {
        // The field initialisers have already created the rig and the material when this runs.
        TestRig.NeedCard();
        // one unit equals ten pixels
        _camera = new SceneObject("Camera").Add<Camera>(c => (c.Orthographic, c.OrthographicSize) = (true, 3));
        _camera.Transform.Position = new(0, 10, -10);
        (RenderState.AmbientFlat, RenderState.AmbientSky) = (true, Color.White);
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Things_that_share_mesh_and_material_keep_their_own_place_and_tint()
    {
        var mesh = Plate(new(Color.White, Surface.Owned));
        Stand(mesh, new(-2, 10, 5), new(1, 0, 0));
        Stand(mesh, new(2, 11, 5), new(0, 0, 1));
        var mirrored = Stand(mesh, new(0, 8.5f, 5), new(0, 1, 0));
        // Mirroring reverses the winding of the triangles, and the plate must still be drawn.
        mirrored.LocalScale = new(-1, 1, 1);
        // The last point lies between the plates and shows the black background.
        Seen((-2, 10, "FF0000"), (2, 11, "0000FF"), (0, 8.5f, "00FF00"), (0, 10, "000000"));
    }

    [Fact]
    public void Near_things_hide_far_ones_and_light_adds_up_over_both()
    {
        Stand(Plate(Color.Hex("#800000")), new(0, 10, 9));
        Stand(Plate(Color.Hex("#000080")), new(0.5f, 10, 5));
        var glow = new Material(Shader.Find("World/Glow"));
        glow.Set(Shader.Id("_TintColor"), new Color(0, 0.5f, 0));
        Stand(Plate(Color.White), new(0, 10, 2), material: glow);
        Stand(Plate(Color.White), new(0, 10, 8), material: glow);
        // At -0.6 both glows lie before the red plate, and twice 0.5 of green gives FF. At 0.6 the
        // blue plate at depth 5 hides the glow at 8, so one is left. At 1.1 there is no glow, as
        // it ends at 0.8.
        Seen((-0.6f, 10, "80FF00"), (0.6f, 10, "008080"), (1.1f, 10, "000080"));
    }

    [Fact]
    public void Sun_throws_a_shadow_that_moves_with_its_thing()
    {
        (RenderState.AmbientSky, RenderState.ShadowDistance) = (Color.Black, 40);
        var sun = new SceneObject("Sun");
        sun.Transform.LookAt(new(0, 0, 1));
        sun.Add<Light>();
        // With a size of 8 the wall fills the whole view, so every point shows either sunlight or
        // shadow.
        Stand(Plate(Color.White, 8), new(0, 10, 9));
        // behind the camera, so that only its shadow is visible
        var thing = Stand(Plate(Color.White), new(-2, 10, -10));
        Seen((-2, 10, "000000"), (2, 10, "FFFFFF"));
        // The sun shines along z, so the shadow has the same x and y as the plate and moves by the
        // same 4 units.
        thing.Position += new Vector3(4, 0, 0);
        Seen((-2, 10, "FFFFFF"), (2, 10, "000000"));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(4, false)]
    [InlineData(4, true)]
    public void Interface_is_drawn_over_the_world_in_the_same_window(int samples, bool hasEffect)
    {
        _camera.Antialiasing = samples;
        Stand(Plate(new Color(1, 0, 0)), new(0, 10, 5));
        // Nothing is on the interface layer, so this second camera draws no object. The red plate
        // disappears if the camera clears the window or loses what was drawn before it.
        var ui = new SceneObject("Interface camera") { Tag = "MainCamera" }.Add<Camera>(c => (c.Depth, c.CullingMask) = (1, Layers.Bit(Layers.Ui)));
        if (hasEffect) ui.Add<Unchanged>();
        Seen((0, 10, "FF0000"));
    }

    /// <summary>The interface shows it over other things.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Picture_of_the_world_in_a_texture_is_opaque(int samples)
    {
        var texture = _camera.Target = new(WIDTH, HEIGHT) { Antialiasing = samples };
        // The clear tint would show in the last byte if alpha reached the texture; it must read
        // FF.
        Stand(Plate(new Color(1, 0, 0)), new(0, 10, 5), Color.Clear);
        _rig.Step();
        byte[] pixel = new byte[4];
        Host.Gpu.Read(texture.Frame(), new(WIDTH / 2, HEIGHT / 2, 1, 1), pixel);
        Assert.Equal("FF0000FF", Convert.ToHexString(pixel));
    }

    [Fact]
    public void Picture_of_a_resting_world_leaves_no_garbage()
    {
        var mesh = Plate(Color.White);
        // The things share mesh and material but lie at 50 depths, and the last one, from x = 4.1
        // on, is outside the view.
        for (int i = 0; i < 50; i++) Stand(mesh, new(i * 0.1f, 10, i));
        _camera.Add<LinearPicture>();
        _rig.Step(30);      // a resource is created after the third frame, unless an earlier test has done so
        Assert.Equal(0, TestRig.AllocatedBytes(() => _rig.Step(10)));
    }

    [Fact]
    public void Figures_that_share_a_mesh_are_drawn_and_cast_shadows_each_in_its_own_pose()
    {
        RenderState.AmbientSky = Color.Black;
        RenderState.ShadowDistance = 40;
        var sun = new SceneObject("Sun").Add<Light>();
        sun.Transform.LookAt(new(0, 0, 1));
        Stand(Plate(Color.White, 8), new(0, 10, 9));
        var mesh = Plate(new Color(1, 0, 0));
        // The 1 ties all vertices to the second matrix of a pose. With the first, the identity,
        // the figures would stay at x = 0.
        mesh.SetUv(0, [.. Enumerable.Repeat(new Vector2(1, 0), mesh.VertexCount)]);
        // Pose 0 moves the plate to x = -2 and pose 1 to x = 2.
        var slide = new PoseClip(1, [[Matrix4x4.Identity, Matrix4x4.CreateTranslation(-2, 0, 0)], [Matrix4x4.Identity, Matrix4x4.CreateTranslation(2, 0, 0)]]);
        var material = new Material(Shader.Find("World/Figure"));

        Figure(new(0, 11, 5)).Pose(slide, 0);
        // This object is in the camera's plane, so only its shadow is visible.
        var caster = Figure(new(0, 8.5f, -10));
        caster.Pose(slide, 1);
        Figure(new(0, 11, 5)).Pose(slide, 1);
        // Figure does not subtract ABOVE_FOOT, so the middle of a plate is one unit above the
        // given place: 12 for the figures and 9.5 for the shadow.
        Seen((-2, 12, "FF0000"), (2, 12, "FF0000"), (0, 12, "FFFFFF"), (2, 9.5f, "000000"), (-2, 9.5f, "FFFFFF"));
        caster.Pose(slide, 0);
        Seen((2, 9.5f, "FFFFFF"), (-2, 9.5f, "000000"));

        SkinnedRenderer Figure(Vector3 at)
        {
            var skin = new SceneObject("Figure").Add<SkinnedRenderer>(s => s.SharedMesh = mesh);
            skin.SharedMaterial = material;
            skin.Transform.Position = at;
            return skin;
        }
    }

    Transform Stand(Mesh mesh, Vector3 at, Color? tint = null, Material? material = null)
    {
        var o = new SceneObject("Thing");
        // The plate's middle is ABOVE_FOOT over its origin, so after this shift the given place is
        // the middle of the plate.
        o.Transform.Position = at - new Vector3(0, ABOVE_FOOT, 0);
        o.Add<MeshFilter>(f => f.SharedMesh = mesh);
        o.Add<MeshRenderer>(r => (r.SharedMaterial, r.Tint) = (material ?? _lit, tint ?? Color.White));
        return o.Transform;
    }

    /// <summary>Vertical, and visible from both sides.</summary>
    static Mesh Plate(Paint paint, float size = 1.6f)
    {
        var b = new MeshBuilder { Vary = 0 };
        // The default size gives edges at 0.2 and 1.8, around a middle of 1.
        float h = size / 2, low = ABOVE_FOOT - h, high = ABOVE_FOOT + h;
        b.Sheet(paint, false, new(-h, low, 0), new(h, low, 0), new(h, high, 0), new(-h, high, 0));
        return b.ToMesh("plate");
    }

    void Seen(params (float X, float Y, string Color)[] points)
    {
        _rig.Step();
        var picture = Host.TakePicture();
        foreach (var (x, y, color) in points)
        {
            // The view is orthographic, so the depth of 0 does not affect the pixel.
            var pixel = _camera.ToScreen(new(x, y, 0));
            // Four bytes per pixel, row by row: the point (-2, 10) is pixel (20, 30) and starts at
            // byte (30 * 80 + 20) * 4 = 9680.
            int at = ((int)pixel.Y * WIDTH + (int)pixel.X) * 4;
            // The place is in both tuples so that a failure names the point.
            Assert.Equal((x, y, color), (x, y, Convert.ToHexString(picture.Bytes.Slice(at, 3))));
        }
    }

    sealed class Unchanged : Component, IImageEffect
    {
        /// <summary>
        /// Copies the picture as it is, so any difference comes from the way through the effect.
        /// </summary>
        public void OnImage(RenderTexture source, RenderTexture? target) => Graphics.Blit(source, target);
    }
}
