/*
 * Builds an island with a house, plants, water, far scenery and a sky, and shows it in two
 * pictures on a canvas. Build is an iterator: it yields its progress between the steps, up to 1 at
 * the end. The root has to exist first, because Add hangs each mesh under it. Pictures comes last
 * and puts the sun and both cameras on one turning pivot, so they move together around the island.
 */
using Tarvenor.Gallery.Island;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery;

/// <summary>A small island with everything that the world renderer supports. Two cameras render it into the interface.</summary>
[SceneBuilder("Gallery.World")]
sealed class WorldGallery : ISceneBuilder
{
    /// <summary>
    /// Shared by the meshes that Add gets without a material of their own, so a change to it shows
    /// on all of them.
    /// </summary>
    readonly Material _lit = new(Shader.Find("World/Lit")) { Name = "world" };
    /// <summary>
    /// The fixed seed gives the same island each time. An additional draw anywhere shifts the
    /// values of everything that is placed after it.
    /// </summary>
    readonly Rng _random = new(12);
    SceneObject _root = null!;

    public IEnumerable<float> Build(SceneBuild b)
    {
        _root = b.Object("Root");
        Add("Land", Land.Ground(), default);
        yield return 0.4f;
        // Sinks the house 0.2 into the ground, so that no gap shows beneath it.
        Add("House", House.Make(), new(0, Land.Top - 0.2f, -3));
        Plant();
        yield return 0.7f;
        Water();
        Distance();
        Pictures(b);
        yield return 1;
    }

    /// <summary>
    /// Places a mesh under the root. The turn is in degrees around the vertical axis, and the scale
    /// is the same in all directions.
    /// </summary>
    SceneObject Add(string name, Mesh mesh, Vector3 at, float turn = 0, float scale = 1, Material? material = null)
    {
        var o = new SceneObject(name, _root);
        o.Transform.LocalPosition = at;
        o.Transform.LocalAngles = new(0, turn, 0);
        o.Transform.LocalScale = new(scale);
        o.Add<MeshFilter>(f => f.SharedMesh = mesh);
        o.Add<MeshRenderer>(r => r.SharedMaterial = material ?? _lit);
        return o;
    }

    static Mesh OfCity(string name) => BuiltIn.Load<Mesh>($"models/city/{name}")!;

    void Plant()
    {
        Mesh[] palms = [OfCity("palm1"), OfCity("palm2"), OfCity("palm3")];
        Mesh bush = OfCity("bush"), rock = OfCity("rock");
        for (int i = 0; i < 130; i++)
        {
            var at = Ground.Polar(_random.Range(0, 360f), _random.Range(8, 44f));
            at.Y = Land.Height(at.X, at.Z);
            // Keeps a rectangle around the house and a strip in front of it free of plants and
            // rocks.
            bool isHouse = MathF.Abs(at.X) < 11 && at.Z is > -13 and < 7, isPath = MathF.Abs(at.X) < 8 && at.Z > 0;
            if (isHouse || isPath) continue;
            // Drawn after the check, so a skipped place uses up two random numbers and a used one
            // four.
            float turn = _random.Range(0, 360f), size = _random.Range(0.8f, 1.2f);
            // Above 1.2, two of three places get a palm and the third a bush: 4 gives palms[1], 5
            // gives palms[2] and 6 a bush. Between -1 and 1.2, even numbers get a rock. Deeper
            // places stay empty.
            if (at.Y > 1.2f && i % 3 > 0) Add("Palm", palms[i % 3], at, turn, size);
            else if (at.Y > 1.2f) Add("Bush", bush, at, turn, size);
            else if (at.Y > -1 && i % 2 == 0) Add("Rock", rock, at, turn, size);
        }
        for (int i = 0; i < 900; i++)
        {
            var at = Ground.Polar(_random.Range(0, 360f), _random.Range(60, 420f));
            at.Y = Land.Height(at.X, at.Z);
            // The noise changes slowly from place to place, so the palms stand in groves instead
            // of being spread evenly. The height limits leave out the water and the high ground.
            // The turn comes from the index and uses no random number.
            if (at.Y is > 1 and < 9 && Noise.At(at.X * 0.03f, at.Z * 0.03f) > 0.5f) Add("Far palm", palms[i % 3], at, i * 77, _random.Range(0.8f, 1.3f));
        }
    }

    void Water()
    {
        var river = Add("River", Land.Water(), default, material: new(Shader.Find("World/River")));
        river.Get<MeshRenderer>()!.CastShadows = false;
        Add("Pier", Pier.Make(), new(0, 0, 26));
        var boat = OfCity("sailboat");
        foreach (var (angle, far, turn) in new[] { (64f, 62f, 70f), (-40, 56, 20), (75, 62, 120), (150, 70, 30), (205, 60, 80), (260, 66, 150) })
            Add("Boat", boat, Ground.Polar(angle, far, 0.2f), turn, 0.9f);
    }

    void Distance()
    {
        var pyramid = OfCity("far_pyramid");
        // Each pyramid is lowered by 6 times its size, as the mesh grows by the same factor: one
        // of size 3 stands at -18. This keeps the same share of each below the zero level.
        foreach (var (angle, far, size) in new[]
        {
            (172f, 480f, 2.2f),
            (184, 600, 3f),
            (206, 520, 1.8f),
            (110, 560, 2.4f),
            (20, 520, 2.6f),
            (300, 560, 2.2f),
            (60, 640, 3),
        })
            Add("Pyramid", pyramid, Ground.Polar(angle, far, -6 * size), 30, size);
        var cloud = OfCity("cloud");
        // Steps of 17 degrees take 22 clouds once around the horizon, as the last one starts at
        // 357.
        for (int i = 0; i < 22; i++)
            Add("Cloud", cloud, Ground.Polar(i * 17 + _random.Range(0, 8f), _random.Range(900, 1000f), _random.Range(90, 150f)),
                i * 17 + 90, _random.Range(16, 34f));
        var sky = Add("Sky", Meshes.Backdrop, default, material: new(Shader.Find("World/Sky")));
        sky.Get<MeshRenderer>()!.CastShadows = false;
    }

    void Pictures(SceneBuild b)
    {
        var canvas = b.ScreenCanvas();
        var whole = b.Rect("Island", canvas).Add<RawImage>();
        // Hangs in the lower left corner, 32 away from both edges.
        var frame = b.Rect("Frame", canvas, r => r.Hang(default, default, default, new(32, 32), new(360, 260)));
        frame.Add<Image>(i => i.Color = Ui.Framework.Theme.Gold700);
        // Fills the frame but is 8 smaller in both directions, which leaves a golden border of 4
        // on each side.
        var portrait = b.Rect("House", frame, r => r.Hang(Vector2.Zero, Vector2.One, new(0.5f), default, new(-8, -8))).Add<RawImage>();

        // the sun rotates with the camera, so that the house always has a lit and a shaded side
        var pivot = b.Object("Pivot", _root);
        pivot.Transform.LocalAngles = new(0, 14, 0);
        pivot.Add<SlowTurn>();
        var sun = b.Object("Sun", pivot);
        // The cosine as distance and the sine as height give a direction of length 1 that rises
        // 0.77 radians, about 44 degrees. It points to the sun, so it is negated to let the light
        // shine down.
        sun.Transform.LocalRotation = Maths.LookRotation(-Ground.Polar(40, MathF.Cos(0.77f), MathF.Sin(0.77f)));
        sun.Add<Light>(l =>
        {
            l.Color = Color.Hex("#FFE0B0");
            l.Intensity = 2.3f;
            l.SoftShadows = true;
        });

        var camera = Look("Camera", pivot, new(0, 31, 88), new(0, 7.5f, 0), whole);
        camera.Get<Camera>()!.FieldOfView = 42;
        Look("Portrait", pivot, new(-7, 9, 30), new(0, 7.5f, -2), portrait).Get<Camera>()!.FieldOfView = 30;
    }

    /// <summary>
    /// Creates a camera that renders into the given image. Position and rotation are relative to
    /// the parent, so the camera keeps its aim while the pivot turns.
    /// </summary>
    static SceneObject Look(string name, SceneObject parent, Vector3 from, Vector3 to, RawImage image)
    {
        var o = new SceneObject(name, parent);
        o.Transform.LocalPosition = from;
        o.Transform.LocalRotation = Maths.LookRotation(to - from);
        o.Add<Camera>(c =>
        {
            // Leaves out the interface layer, so the pictures do not contain the canvas that shows
            // them.
            c.CullingMask = ~Layers.Bit(Layers.Ui);
            c.Near = 2;
            // Has to reach beyond the clouds, which are up to 1000 away from the centre, while the
            // main camera stands 88 to one side.
            c.Far = 1500;
        });
        o.Add<NoonLight>();
        o.Add<LinearPicture>();                 // before the mirror, which requires the same lighting
        o.Add<WaterMirror>();
        o.Add<ScreenPicture>(p => p.Image = image);
        return o;
    }
}
