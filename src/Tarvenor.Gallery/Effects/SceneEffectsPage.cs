/*
 * Builds a 3D scene of effects, shows it as a camera picture on a canvas and puts a bar of
 * controls at the lower edge. Build makes everything in one pass and yields once at the end. The
 * canvas comes before the camera, which needs an image to draw to, and the controls come last
 * because they act on the camera and the burst. The other methods share three helpers: Add places
 * an object, Show gives it a mesh and a material, and Loop lets a curve drive one of its
 * components.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Gfx;
using Tarvenor.Gallery.Island;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Materials;

namespace Tarvenor.Gallery.Effects;

/// <summary>Effects in a 3D scene under a turning night sky: a bouncing ball that squashes, with its shadow and a spark that follows it,
/// a turning gem, a flip-book, wobbling smoke and a dissolving emblem. The controls cut the picture, start a burst and switch the diagnostic views.</summary>
[SceneBuilder("Gallery.EffectScene")]
sealed class SceneEffectsPage : ISceneBuilder
{
    const string CUT = "Cut";
    /// <summary>
    /// The bounce time has to equal the length of s_peak, which moves the ball, while this value
    /// times its squash.
    /// </summary>
    const float BOUNCE_SECONDS = 2, CONTROLS_HEIGHT = 104;

    /// <summary>
    /// Half a turn about the vertical axis, for flat pictures: the camera stands at z = 44 and
    /// looks towards negative z.
    /// </summary>
    static readonly Vector3 s_towardsCamera = new(0, 180, 0);
    /// <summary>
    /// Rises to 1 in one second and falls back to 0 in the next. It drives both the height of the
    /// ball and the strength of the cut.
    /// </summary>
    static readonly Curve s_peak = new(new(0, 0), new(1, 1), new(2, 0));

    SceneObject _root;

    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        _root = b.Object("Root");
        var canvas = b.ScreenCanvas();
        var camera = AddCamera(canvas.Box("Picture").Add<RawImage>());
        AddGround();
        AddBall();
        AddGem();
        AddFlipBook();
        AddSmoke();
        AddLogo();
        AddControls(canvas, camera, AddBurst());
        yield return 1;
    }

    /// <summary>
    /// Objects without a parent go under the root, so Build has to set it before the first call.
    /// The position is relative to the parent.
    /// </summary>
    SceneObject Add(string name, Vector3 position = default, SceneObject? parent = null)
    {
        var o = new SceneObject(name, parent ?? _root);
        o.Transform.LocalPosition = position;
        return o;
    }

    static void Show(SceneObject o, Mesh mesh, Material material)
    {
        o.Add<MeshFilter>(filter => filter.SharedMesh = mesh);
        o.Add<MeshRenderer>(renderer => renderer.SharedMaterial = material);
    }

    /// <summary>
    /// The setter is given the component of type T, so that component has to be on the object. The
    /// clip is as long as the curve, which should end on its first value, or the loop jumps.
    /// </summary>
    static void Loop<T>(SceneObject o, Curve curve, Action<T, float> set) where T : class
    {
        var clip = new AnimationClip("Loop", curve.Length, loop: true).Track("", curve, set);
        o.Add<Animator>(animator => animator.Controller = new AnimatorController(o.Name).Add("Loop", clip));
    }

    SceneObject AddCamera(RawImage picture)
    {
        var camera = Add("Camera", new(0, 12, 44));
        // From (0, 12, 44) this direction leads to (0, 8, 0), a point above the middle of the
        // ground.
        camera.Transform.LocalRotation = Maths.LookRotation(new(0, -4, -44));
        camera.Add<Camera>(c =>
        {
            // Leaves out the UI layer, so the canvas does not appear in the picture it shows.
            c.CullingMask = ~Layers.Bit(Layers.Ui);
            c.FieldOfView = 40;
        });
        camera.Add<NoonLight>();
        camera.Add<ScreenPicture>(p => p.Image = picture);
        // A child of the camera, so the backdrop stays around it wherever it goes.
        var sky = Add("Sky", parent: camera);
        Show(sky, Meshes.Backdrop, new(Shader.Find("World/Starfield")));
        sky.Get<MeshRenderer>()!.CastShadows = false;
        sky.Add<StarfieldBackdrop>();
        sky.Add<CubeMapRotation>();
        var moon = Add("Moon");
        moon.Transform.LocalRotation = Maths.LookRotation(new(-1, -1.5f, -1.5f));
        moon.Add<Light>(light => light.Intensity = 0.7f);
        return camera;
    }

    void AddGround()
    {
        var lit = new Material(Shader.Find("World/Lit"));
        var ground = new MeshBuilder();
        // The profile starts at height -1 and rises by 1, so the top of the disc lies at 0, where
        // the other objects stand.
        ground.Lathe(Theme.Sand300, 0, -1, 0, 32, (24, 0), (24, 1), (0, 1));
        Show(Add("Ground"), ground.ToMesh("ground"), lit);
        Show(Add("House", new(0, 0, -10)), House.Make(), lit);
    }

    void AddBall()
    {
        // The loop overwrites the ball's local position, so a parent holds the place in the scene.
        // The shadow is a sibling of the ball and is not lifted with it as a child would be.
        var place = Add("Ball place", new(-12, 0, 8));
        var ball = Add("Ball", parent: place);
        ball.Add<SkinnedRenderer>(renderer =>
        {
            renderer.SharedMesh = SampleMeshes.Ball(Theme.Turquoise400, 1.5f);
            renderer.SharedMaterial = new(Shader.Find("World/Figure"));
            renderer.CastShadows = false;
        });
        ball.Add<MorphAnimator>(morph =>
        {
            // Fully squashed at both ends, where the ball touches the ground, and round from 0.15
            // to 0.85. At a speed of 1 / 2 the curve takes 2 seconds, as long as one bounce, so
            // the squash fades over the first 0.3 seconds and returns over the last 0.3.
            morph.m_morphCurves = [new(new(0, 1), new(0.15f, 0), new(0.85f, 0), new(1, 1))];
            morph.m_animSpeed = 1 / BOUNCE_SECONDS;
        });
        Loop<Transform>(ball, s_peak, static (transform, height) => transform.LocalPosition = new(0, height * 0.8f, 0));

        var shadow = Add("Shadow", parent: place);
        shadow.Add<BlobShadow>(blob =>
        {
            blob.m_AlignToBone = ball.Transform;
            blob.m_HeightOffsetZ = 0.02f;
        });
        var disc = new MeshBuilder();
        disc.Lathe(Theme.Night700, 0, 0, 0, 16, (0.028f, 0), (0, 0));
        Show(shadow, disc.ToMesh("shadow"), new(Shader.Find("World/Lit")));

        var follower = Add("Follower", new(-12, 6, 8));
        Show(follower, SampleMeshes.Ball(new(Theme.Gold400, Surface.Glow), 0.4f), new(Shader.Find("World/Lit")));
        follower.Add<CameraTransformOffset>(offset =>
        {
            // Aims at a point 4 above the ball, which moves between 4 and 4.8. The spark starts at
            // 6, and the damping lets it trail behind instead of copying the bounce.
            offset.m_OffsetTarget = ball.Transform;
            offset.m_offSet = new(0, 4, 0);
            offset.m_useDampen = true;
            offset.m_dampen = 3;
        });
    }

    void AddGem()
    {
        var mesh = new MeshBuilder();
        // Begins at -2 and ends at 2 with the widest ring halfway, so the gem turns about its own
        // middle.
        mesh.Lathe(Theme.Turquoise400, 0, -2, 0, 6, (0, 0), (1.4f, 2), (0, 4));
        var gem = Add("Gem", new(14, 11, -4));
        Show(gem, mesh.ToMesh("gem"), new(Shader.Find("World/Lit")));
        gem.Add<RotateMe>(r => (r.m_rotationFrequency, r.m_multiplier) = (60, Vector3.UnitY));
        gem.Add<SinusMe>(s => (s.m_rotationFrequency, s.m_Amplitude) = (2, 1.5f));
    }

    /// <summary>Plays each time it is activated, and deactivates itself.</summary>
    SceneObject AddBurst()
    {
        var burst = Add("Burst", new(0, 6, 8));
        burst.Sparks(Vector3.Zero, count: 60, Theme.Gold400, speed: 14);
        burst.Add<ParticleSystemEnableDisableAutomator>();
        // Starts inactive, so nothing plays until the button activates it.
        burst.SetActive(false);
        return burst;
    }

    void AddFlipBook()
    {
        // Faces that cannot be found are dropped, so the list may be shorter than six or empty.
        Sprite[] faces = [.. Enumerable.Range(1, 6).Select(i => Art.Face($"avatar_{i}")).OfType<Sprite>()];
        var book = Add("Flip-book", new(7, 3, 14));
        book.Transform.LocalAngles = s_towardsCamera;
        // Scales by the first face to a width of 5: a sprite 2.5 wide gets a scale of 2. The check
        // keeps an empty list from being indexed.
        if (faces.Length > 0) book.Transform.LocalScale = new(5 / faces[0].Bounds.Size.X);
        book.Add<SpriteRenderer>();
        book.Add<SpriteImageSequencePlayer>(player =>
        {
            player.m_sprites = faces;
            player.m_frameSeconds = 0.5f;
            player.m_loop = true;
        });
    }

    void AddSmoke() => Add("Smoke", new(19, 0, -2)).Add<ParticleSystem>(smoke =>
    {
        smoke.SharedMaterial = new(Shader.Find("World/Particle")) { MainTexture = BuiltIn.Load<Texture>("particles/puff") };
        // With 20 puffs a second that live for 3 seconds, about 60 are in the air at a time.
        smoke.RateOverTime = 20;
        smoke.Lifetime = new(3);
        smoke.Speed = new(5);
        smoke.Size = new(1.5f, 2.5f);
    }).Add<SineDistortion>(wobble => wobble.m_amount = 0.05f);

    void AddLogo()
    {
        // Without the icon the scene is built all the same, only without the emblem.
        if (Art.Icon("resource/m_ankh") is not { } emblem) return;
        var material = new Material(Shader.Find("World/Logo")) { MainTexture = emblem.Texture };
        var logo = Add("Logo", new(-18, 15, 0));
        logo.Transform.LocalAngles = s_towardsCamera;
        logo.Transform.LocalScale = new(9 / emblem.Bounds.Size.X);
        Show(logo, emblem.Mesh, material);
        // The component gets the very material the renderer draws with, so its changes show on the
        // emblem. It is added before the loop that sets its values.
        logo.Add<Logo>(l => l.m_material = material);
        Loop<Logo>(logo, new(new(0, 0), new(3, 1), new(6, 0)), static (l, value) => l.m_blend = l.m_strength = value);
    }

    void AddControls(SceneObject canvas, SceneObject camera, SceneObject burst)
    {
        var bar = canvas.Line(padding: new(Theme.Gap), align: Align.MiddleCenter);
        bar.Rect!.Hang(Vector2.Zero, Vector2.UnitX, new(0.5f, 0), Vector2.Zero, new(0, CONTROLS_HEIGHT));
        bar.Plate(Looks.Bar);
        var views = camera.Add<CameraDebugShaders>();
        string[] modes = Enum.GetNames<CameraDebugShaders.Mode>();
        var choice = bar.Segments(0, modes);
        choice.SceneObject.Flexible();
        // The position of a segment is cast to a mode, so the modes have to count up from 0
        // without gaps to match their names.
        foreach (var (mode, toggle) in choice.Choices.Index())
            toggle.Changed += on =>
            {
                // The segment that is switched off reports too and must not set its mode.
                if (on) views.SetMode((CameraDebugShaders.Mode)mode);
            };

        var director = Add("Director");
        // The cut passes through several hands: the button plays the clip, the clip moves the
        // alpha from 0 to 1 and back within 2 seconds, and the intermediator holds the cameras it
        // is meant for.
        director.Add<SmoothCutIntermediator>(cuts => cuts.m_cameras = [camera.Add<SmoothCut>(cut => cut.m_material = new(Shader.Find("Screen/Cut")))]);
        var clip = new AnimationClip(CUT, s_peak.Length).Track<SmoothCutIntermediator>("", s_peak, static (cuts, alpha) => cuts.m_alpha = alpha);
        var animator = director.Add<Animator>(a => a.Controller = new AnimatorController(CUT).Add("Rest").Add(CUT, clip).GoAtEnd(CUT, "Rest"));
        // Finds the state by the hash of its name, so the name has to be the one given to the
        // controller. The clip's end leads back to rest.
        AddButton(bar, CUT, () => animator.Play(Animator.Hash(CUT)));
        // A click while the burst is still active changes nothing; it plays again only after it
        // has deactivated itself.
        AddButton(bar, "Burst", () => burst.SetActive(true));
    }

    static void AddButton(SceneObject bar, string caption, Action clicked)
    {
        var button = bar.Button(ButtonKind.LightBlue, caption);
        button.SceneObject.Sized(width: 140);
        button.Get<Button>()!.Clicked += clicked;
    }
}
