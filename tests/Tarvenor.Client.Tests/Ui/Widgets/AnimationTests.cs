/*
 * Checks how animation steps are played on a scene object: their order, speed, effects, restoring
 * of the former state and flights of copies. The constructor prepares a thing with a canvas group,
 * and Step adds a configuration to it; a controller then plays these configurations. Time passes
 * just when the test calls the rig with a number of frames and their length in seconds, so values
 * halfway through a step can be checked exactly.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class AnimationTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SceneObject _canvas = new("Canvas", rect: true);
    readonly SceneObject _thing;

    public AnimationTests()
    {
        _canvas.Add<Canvas>();
        _thing = new("Thing", _canvas, rect: true);
        _thing.Add<CanvasGroup>();
    }

    public void Dispose() => _rig.Dispose();

    void Step(float duration, Action<UiAnimationConfig>? more = null) => _thing.Add<UiAnimationConfig>(c =>
    {
        // The defaults fade the thing in and leave its position alone. The caller's changes run
        // last and can therefore override them, as the flight test does with m_usePosition.
        c.m_isStep = true;
        c.m_duration = duration;
        c.m_alpha = Curve.Linear(0, 0, 1, 1);
        c.m_usePosition = false;
        more?.Invoke(c);
    });

    [Fact]
    public void Steps_follow_each_other_and_can_be_hurried()
    {
        var played = new List<string>();
        Step(1, c => c.m_scale = Curve.Constant(2));
        Step(1, c => c.m_scale = Curve.Constant(3));
        var player = _thing.Add<UiAnimationController>();
        player.m_animationFinishedDelegate = _ => played.Add("end");
        foreach (int hurried in new[] { 0, 2 })
        {
            player.Play(hurried);
            // The limit of 10 frames ends the loop even if the player never stops.
            for (int i = 0; i < 10 && player.IsPlaying; i++)
            {
                _rig.Step(1, 0.4f);
                played.Add($"{_thing.Transform.LocalScale.X}");
            }
        }
        // At 0.4 s a frame, a step of 1 s takes three frames (0.4, 0.8, 1.2), and the surplus 0.2
        // s does not shorten the next one. Played with 2, each step is over after one frame. "end"
        // stands before the last "3" because the delegate runs inside the rig's step, before the
        // scale is noted.
        Assert.Equal(["2", "2", "2", "3", "3", "end", "3", "2", "end", "3"], played);
    }

    [Fact]
    public void A_step_lights_its_sparks_and_brightens_the_colour_of_the_style()
    {
        // The sparks do not start by themselves, so IsPlaying at the end proves that the step
        // started them.
        var (sparks, picture) = (_canvas.Add<ParticleSystem>(p => p.PlayOnWake = false), _thing.Add<Image>());
        picture.Skin().SetStyle(new UiImageStyle { Color = new(0.25f, 0, 0) });
        Step(1, c =>
        {
            c.m_useParticleSystems = true;
            c.m_particleSystemsOn = true;
            c.m_particleSystems = [sparks];
            c.m_useColor = true;
            c.m_useColorAdditive = true;
            c.m_colorTarget = new(0.5f, 0, 0);
        });
        var player = _thing.Add<UiAnimationController>();
        for (int again = 0; again < 2; again++)
        {
            player.Play();
            _rig.Step(4, 0.3f);
            // The style's 0.25 plus the target's 0.5 gives 0.75. The second round must give the
            // same, so the sum has to start from the style's colour and not from the 0.75 that the
            // first round left behind.
            Assert.Equal(0.75f, picture.Color.R);
        }
        Assert.True(sparks.IsPlaying);
    }

    [Fact]
    public void What_was_there_before_comes_back()
    {
        Step(0.5f, c => c.m_scale = Curve.Constant(2));
        var player = _thing.Add<UiAnimationController>(p => p.m_restorable = p.m_restoreOnStop = true);
        player.Play();
        _rig.Step(1, 0.25f);
        // After 0.25 s of 0.5 s the linear curve has reached an alpha of 0.5. The next frame
        // passes the end, and scale and alpha return to the 1 they had before playing.
        Assert.Equal((2, 0.5f), (_thing.Transform.LocalScale.X, _thing.Get<CanvasGroup>()!.Alpha));
        _rig.Step(1, 0.5f);
        Assert.Equal((1, 1, false), (_thing.Transform.LocalScale.X, _thing.Get<CanvasGroup>()!.Alpha, player.IsPlaying));
    }

    [Theory]                                            // nothing may remain on the screen or in the list in any case
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void Copies_fly_and_are_gone(bool hidden, bool waits)
    {
        var target = new SceneObject("Target", _canvas, rect: true);
        target.Transform.Position = new(100, 0, 0);
        Step(1, c =>
        {
            c.m_usePosition = true;
            c.m_waitForUserActionWhenFinished = waits;
        });
        var player = _canvas.Add<UiAnimationControllerBase>();
        var parent = new SceneObject("Parent", _canvas, rect: true);
        parent.SetActive(!hidden);
        var copy = player.CloneAndAddAnimation(parent, target.Transform, _thing.Transform, _thing.Get<UiAnimationConfig>()!, 0, 0, destroyAtEnd: true);
        if (!hidden)
        {
            _rig.Step(1, 0.5f);
            // Halfway through the flight from 0 to 100 the copy is at 50. Two more frames bring
            // the time to 1.7 s, past the end, so the player is still busy just in the case that
            // waits for the user; ContinueWaitingAnimations then releases it. Under a hidden
            // parent, the copy must vanish without any of this.
            Assert.Equal(50, copy.Transform.Position.X, 3);
            _rig.Step(2, 0.6f);
            Assert.Equal(waits, player.IsPlaying);
            player.ContinueWaitingAnimations();
        }
        _rig.Step(2);
        Assert.Equal((false, false), (copy.Exists(), player.IsPlaying));
    }

    [Fact]
    public void What_a_copy_has_flown_is_not_played_again_in_place()
    {
        Step(1, c => c.m_scale = Curve.Constant(2));
        var player = _thing.Add<UiAnimationController>();
        player.FlyTo(_canvas, _canvas, destroyAtEnd: true);
        // Two seconds are twice the length of the step. A scale of 1 shows that the copy alone
        // used the configuration and that the original did not play it as well.
        _rig.Step(4, 0.5f);
        Assert.Equal((1, false), (_thing.Transform.LocalScale.X, player.IsPlaying));
    }
}
