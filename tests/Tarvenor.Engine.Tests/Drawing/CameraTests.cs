/*
 * Checks how a camera converts between pixels, viewport and world, which camera counts as the main
 * one, in what order cameras draw, and when a renderer learns that it has come into view. The
 * tests build their cameras with Make and advance the engine with Rig.Step. Then they compare
 * either return values or the words that the probe components and the Rendered event have written
 * to the shared Log. The order of those words is the order of the calls, so it is part of what is
 * tested.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Drawing;

public sealed class CameraTests : RigTest
{
    [Theory]
    [InlineData(false, 0, 0, 1)]
    [InlineData(false, 0.38, -0.2, 1.5)]
    [InlineData(true, 0, 0, 1)]
    [InlineData(true, -1, 0.5, 0.5)]
    public void Rays_go_where_points_are_seen(bool orthographic, float shiftX, float shiftY, float scale)
    {
        var camera = Make("Eye", c =>
        {
            c.Orthographic = orthographic;
            c.LensShift = new(shiftX, shiftY);
            c.LensScale = scale;
        });
        // The camera stands off the origin and is turned about two axes, so a mix-up of axes or a
        // forgotten part of the transform changes the result.
        camera.Transform.Position = new(3, 20, -7);
        camera.Transform.LocalAngles = new(35, 120, 0);
        // The picture is 1920 by 1080, so these are a corner, the exact middle and a point near
        // the right edge.
        foreach (var pixel in new Vector2[] { new(0, 0), new(960, 540), new(1900, 300) })
        {
            var point = camera.ScreenRay(pixel).At(40);
            var seen = camera.ToScreen(point);
            Assert.Equal(pixel.X, seen.X, 0.1f);
            Assert.Equal(pixel.Y, seen.Y, 0.1f);
            Assert.Equal(0, Vector3.Distance(point, camera.FromViewport(camera.ToViewport(point))), 0.001f);

            // the rendered position matches
            var drawn = Vector4.Transform(new Vector4(point, 1), camera.View().ViewProjection)
                / Vector4.Transform(new Vector4(point, 1), camera.View().ViewProjection).W;
            // Half the width is 960, so pixel 0 must land on -1, pixel 960 on 0 and pixel 1900 on
            // about 0.98.
            Assert.Equal(pixel.X / 960 - 1, drawn.X, 0.001f);
            Assert.Equal(pixel.Y / 540 - 1, drawn.Y, 0.001f);
            Assert.InRange(drawn.Z, -1, 1);
        }
    }

    [Fact]
    public void Full_lens_shift_brings_the_middle_to_the_left_edge()
    {
        // One unit of lens shift is half the picture's width: the point straight ahead moves from
        // x = 960 to 0, while y stays at 540 and the third value stays the distance, 10.
        var camera = Make("Eye", c => c.LensShift = new(1, 0));
        Assert.Equal(new(0, 540, 10), camera.ToScreen(new(0, 0, 10)));
    }

    [Fact]
    public void Main_is_the_interface_or_else_the_oldest_with_the_tag()
    {
        var first = Make("City", tag: "MainCamera");
        Make("Map", tag: "MainCamera");
        Make("Portrait");
        Assert.Same(first, Camera.Main);
        // This camera is the newest with the tag, so it can win only through its mask, which holds
        // nothing but the interface layer.
        var ui = Make("Interface", c => c.CullingMask = Layers.Bit(Layers.Ui), tag: "MainCamera");
        Assert.Same(ui, Camera.Main);
        ui.Enabled = false;
        Assert.Same(first, Camera.Main);
    }

    [Fact]
    public void Cameras_draw_by_depth_each_with_hooks_and_effects_also_without_a_card()
    {
        // The late camera is created first, so the expected order can come only from Depth.
        foreach (var (name, depth) in new[] { ("late", 5f), ("early", -1f) })
        {
            var camera = Make(name, c => c.Depth = depth);
            camera.Add<HookProbe>();
            camera.Add<EffectProbe>();
            camera.Add<EffectProbe>();
        }
        var sleeping = Make("asked");
        sleeping.Enabled = false;
        Camera.Rendered += c => Log.Add(c.Name + ":drawn");

        // A disabled camera draws once per request. It takes its place between depths -1 and 5,
        // and is missing again in the second frame.
        sleeping.RequestRender();
        Rig.Step();
        Logged("early:before early:after early:to-next early:to-window early:drawn asked:drawn late:before late:after late:to-next late:to-window late:drawn");
        Rig.Step();
        Logged("early:before early:after early:to-next early:to-window early:drawn late:before late:after late:to-next late:to-window late:drawn");
    }

    [Fact]
    public void Renderers_hear_when_they_come_into_view()
    {
        var camera = Make("Eye");
        var thing = new SceneObject("Thing");
        thing.Add<MeshFilter>(f => f.SharedMesh = new MeshBuilder().ToMesh("empty"));
        thing.Add<MeshRenderer>();
        thing.Add<VisibleProbe>();
        thing.Transform.Position = new(0, 0, 10);
        // Two frames in view give one word, because the message marks the change and not the
        // state.
        Rig.Step(2);
        Logged("seen");
        Assert.True(thing.Transform.IsVisible(camera));
        camera.Transform.LocalAngles = new(0, 180, 0);
        Assert.False(thing.Transform.IsVisible(camera));
        Rig.Step(2);
        camera.Transform.LocalAngles = default;
        Rig.Step();
        Logged("seen");
        // An empty mask counts as out of view too, so restoring it sends the message again.
        camera.CullingMask = 0;
        Rig.Step(2);
        camera.CullingMask = Layers.All;
        Rig.Step();
        Logged("seen");
    }

    static Camera Make(string name, Action<Camera>? authored = null, string tag = "") => new SceneObject(name) { Tag = tag }.Add(authored);

    sealed class HookProbe : Component, ICameraHooks
    {
        public void OnBeforeRender(Camera camera) => Log.Add(Name + ":before");
        public void OnAfterRender(Camera camera) => Log.Add(Name + ":after");
    }

    sealed class EffectProbe : Component, IImageEffect
    {
        public void OnImage(RenderTexture source, RenderTexture? target) => Log.Add(Name + (target == null ? ":to-window" : ":to-next"));
    }

    sealed class VisibleProbe : Component
    {
        protected override void OnBecameVisible() => Log.Add("seen");
    }
}
