/*
 * Checks how UiTweenRunner plays, reverses and completes a tween, and how a number counter writes
 * its steps. The tweens run on the TvCoroutineProvider that the constructor adds, which must be
 * active for them to take time. Values arrive through the tween's Callback, and completions
 * through the runner's CompletionCallback.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Ui.Widgets.Tweens;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class TweenTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly UiTweenRunner _runner = new();

    public TweenTests() => new SceneObject("Routines").Add<TvCoroutineProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Turns_round_where_it_is()
    {
        float value = -1;
        var tween = new SceneObject("Tween").Add<UiFloatTween>(t => t.m_curve = Curve.Linear(0, 0, 1, 1));
        tween.Callback = v => value = v;
        _runner.StartTween(tween, reversed: false, reset: false);
        _rig.Step(5, 0.1f);
        Assert.Equal(0.5f, value, 3);
        _runner.StartTween(tween, reversed: true, reset: false);
        _rig.Step(3, 0.1f);
        // The reversed tween goes on from 0.5 instead of jumping to 1. The tolerance leaves room
        // for about one step of 0.1.
        Assert.Equal(0.3f, value, 0.11f);
        _rig.Step(4, 0.1f);
        Assert.Equal((0, false), (value, _runner.Running));
    }

    [Fact]
    public void Without_duration_or_runner_it_is_there_at_once()
    {
        float value = -1;
        int ends = 0;
        var tween = new SceneObject("Tween").Add<UiFloatTween>(t => t.m_durationSec = 0);
        tween.Callback = v => value = v;
        _runner.CompletionCallback = _ => ends++;
        _runner.StartTween(tween, reversed: false, reset: false);
        Assert.Equal((1, 1), (value, ends));
        // With the provider inactive no coroutine can run, so even a tween of one second jumps to
        // its end and reports completion.
        TvCoroutineProvider.Instance!.SceneObject.SetActive(false);
        tween.m_durationSec = 1;
        _runner.StartTween(tween, reversed: true, reset: false);
        Assert.Equal((0, 2), (value, ends));
    }

    [Fact]
    public void Numbers_count_up()
    {
        var label = new SceneObject("Label", rect: true).Add<Text>();
        var counter = label.Add<UiNumberCounterAnimation>(c =>
        {
            c.m_text = label;
            c.m_optionalPostfix = " xp";
        });
        counter.StartAnimation(0, 1000, duration: 2, delay: 0.5f, UiModifierTarget.Invalid);
        var shown = new List<string>();
        for (int i = 0; i < 8; i++)
        {
            _rig.Step(1, 0.25f);
            shown.Add(label.Value);
        }
        // The delay is part of the duration. Nothing shows at 0.25 s, but at 0.5 s the counter
        // starts with 250, a quarter of the way through 2 s, then adds 125 a step and reaches 1000
        // at 2 s.
        Assert.Equal(["", "250 xp", "375 xp", "500 xp", "625 xp", "750 xp", "875 xp", "1000 xp"], shown);
    }
}
