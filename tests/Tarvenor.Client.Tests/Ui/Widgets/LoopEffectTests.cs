/*
 * Steps looping widget effects through time in quarter seconds and compares the values they leave
 * on an image, sprite, mesh, particle system or rectangle. Most tests use Sample, which advances
 * one frame before each reading, so the state at the start is not in the result. The expected
 * arrays therefore depend on the frame length and on the steps taken beforehand.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Triggers;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class LoopEffectTests : IDisposable
{
    const float QUARTER = 0.25f;

    readonly WidgetRig _rig = new();
    readonly Image _image;

    public LoopEffectTests() => _image = _rig.Canvas.Box("Subject").Sized(100, 100).Add<Image>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Pulses_swing_once_a_second_and_restore_their_rest_values()
    {
        _image.Transform.LocalScale = new(2);
        _image.Renderer.Alpha = 0.5f;
        var scale = _image.Add<UiScaleAnim>();
        var alpha = _image.Add<UiAlphaPulse>(pulse => pulse.m_resetOnStop = true);
        // The scale swings by a tenth of its rest value of 2, while the alpha runs between 0.8 and
        // 1 although it rests at 0.5.
        Assert.Equal([2, 1.8f, 2, 2.2f], Sample(4, () => _image.Transform.LocalScale.X));
        Assert.Equal([1, 0.9f, 0.8f, 0.9f], Sample(4, () => _image.Renderer.Alpha));
        scale.Enabled = alpha.Enabled = false;
        Assert.Equal((2, 0.5f), (_image.Transform.LocalScale.X, _image.Renderer.Alpha));
    }

    [Theory]
    [InlineData(false, 0.5f, new[] { 0.75f, 0.5f, 0.25f, 0, 0.25f, 0.5f, 0.75f, 1, 0.75f })]
    [InlineData(true, 0.5f, new[] { 0.75f, 0.5f, 0.25f, 0, 0.25f, 0.5f, 0.75f, 1, 0.75f })]
    [InlineData(true, 1, new[] { 0.5f, 1, 0.5f, 1, 0.5f, 1 })]
    public void The_colour_wave_stays_between_its_colours(bool globalTime, float speed, float[] reds)
    {
        _image.Color = Color.White.Faded(0.3f);
        _image.Add<UiColorAnim>(wave =>
        {
            wave.m_color2 = Color.White;
            wave.m_speed = speed;
            wave.m_useGlobalTime = globalTime;
            // The null entry must be skipped and not end the wave.
            wave.m_targets = [null, _image];
        });
        Assert.Equal(reds, Sample(reds.Length, () => _image.Color.R));
        // The wave changes the colour but leaves the image's own alpha.
        Assert.Equal(0.3f, _image.Color.A);
    }

    [Fact]
    public void A_limited_swell_pulses_at_multiples_of_its_interval_and_then_disables_itself()
    {
        // Shifts the samples by a quarter: the fourth and eighth fall at 1.25 and 2.25 seconds,
        // the middle of half-second swells that begin at 1 and 2. The twelfth, at 3.25, stays at 1
        // because two shots were asked for.
        _rig.Rig.Step(1, QUARTER);
        var swell = _image.Add<UiTimedScaleHalfSineAnimation>(s => s.m_duration = 0.5f);
        swell.m_repeatDuration = 1;
        swell.PlayOneShot(2);
        Assert.Equal([1, 1, 1, 1.05f, 1, 1, 1, 1.05f, 1, 1, 1, 1], Sample(12, () => _image.Transform.LocalScale.X));
        Assert.False(swell.Enabled);
    }

    [Theory]
    [InlineData(true, 0.125f, 2)]
    [InlineData(false, 0.125f, 1)]
    [InlineData(true, 0, 1)]            // must not cause an endless loop
    public void A_flip_book_loops_or_holds_its_last_frame(bool loop, float frameSeconds, int distinctFrames)
    {
        var renderer = new SceneObject("Book").Add<SpriteRenderer>();
        Sprite[] sprites = [.. Enumerable.Range(0, 4).Select(_ => new Sprite(Texture.White))];
        var player = renderer.Add<SpriteImageSequencePlayer>(p => p.m_sprites = sprites);
        player.m_loop = loop;
        player.m_frameSeconds = frameSeconds;
        // Four frames of 0.125 seconds last half a second, so after these two steps a book without
        // a loop has reached its end. A looping one advances two frames per sample and alternates
        // between two sprites.
        _rig.Rig.Step(2, QUARTER);
        Assert.Equal(distinctFrames, Sample(4, () => Array.IndexOf(sprites, renderer.Sprite)).Distinct().Count());
    }

    [Fact]
    public void Blend_shapes_follow_their_curves_without_changing_the_shared_mesh()
    {
        Mesh mesh = new(), baked = new();
        mesh.SetVertices([Vector3.UnitX]);
        mesh.SetUv(0, [Vector2.Zero]);
        mesh.AddBlendShape([new(4, 0, 0)]);
        var renderer = new SceneObject("Figure").Add<SkinnedRenderer>(r => r.SharedMesh = mesh);
        // The mesh has one blend shape, so the second curve has nothing to drive and must do no
        // harm.
        renderer.Add<MorphAnimator>(morph => morph.m_morphCurves = [Curve.Linear(0, 0, 1, 1), Curve.Constant(9)]).m_animSpeed = 1;
        // The vertex rests at 1 and the shape adds up to 4, so a quarter of the curve gives 1 + 1
        // = 2. After a full second the curve starts again at 0, hence the final 1.
        Assert.Equal([2, 3, 4, 1], Sample(4, () =>
        {
            renderer.Bake(baked);
            return baked.Vertices[0].X;
        }));
        Assert.Equal(Vector3.UnitX, mesh.Vertices[0]);
    }

    [Theory]
    [InlineData(1, 2)]         // removed in the frame in which the second ends
    [InlineData(5, 0)]
    public void Persistent_particles_outlive_their_button_for_the_rest_of_their_second(int quartersBefore, int quartersAfter)
    {
        var button = _image.Add<Button>();
        var sparks = new SceneObject("Sparks", button.SceneObject).Add<ParticleSystem>(s => s.MainDuration = 1);
        button.Add<UiPlayPersistentOneShotParticleOnButtonClick>(trigger =>
        {
            trigger.m_button = button;
            trigger.m_particleSystem = sparks;
        });
        button.Press();
        button.Press();
        // Two presses share one runner.
        var runner = Assert.Single(_rig.Rig.FindAll<UiOneShotParticleRunner>());
        _rig.Rig.Step(quartersBefore, QUARTER);
        Life.DestroyNow(button.SceneObject);
        // The particles last four quarters. Sampling after the first still finds the runner at two
        // and three, but not at four; after five it has already gone.
        Assert.Equal(quartersAfter, Sample(5, () => runner.Exists() ? 1 : 0).Sum());
    }

    [Fact]
    public void The_tilt_follows_the_mouse_within_its_range_and_springs_back()
    {
        var target = _image.SceneObject.Box("Background").Rect!;
        var tilt = _image.Add<UiAccelerometerImageModifier>(t => t.m_target = target);
        tilt.m_range = new(20, 10);
        tilt.m_scale = new(1000);
        _rig.Rig.MoveTo(new Vector2(100, 100));
        _rig.Rig.MoveTo(new Vector2(900, 100));
        // At rest the target reaches 20 and 10 beyond its parent on each side. The strong scale
        // drives the shift to its limit of -20, so the X offsets become -20 - 20 and 20 - 20,
        // while Y did not move.
        Assert.Equal((new Vector2(-40, -10), new Vector2(0, 10)), (target.OffsetMin, target.OffsetMax));
        tilt.m_damping = Vector2.One;
        _rig.Rig.Step(2);
        Assert.Equal(new(-20, -10), target.OffsetMin);
    }

    /// <summary>Returns the value after each of several frames of a quarter second.</summary>
    float[] Sample(int frames, Func<float> read)
    {
        float[] values = new float[frames];
        for (int i = 0; i < frames; i++)
        {
            _rig.Rig.Step(1, QUARTER);
            // Rounding lets the expected values be compared exactly.
            values[i] = MathF.Round(read(), 3);
        }
        return values;
    }
}
