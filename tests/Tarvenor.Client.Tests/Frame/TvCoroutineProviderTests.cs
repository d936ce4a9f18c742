/*
 * Checks calls that a scene component runs after a delay, and when it can start them. Delays run
 * on the rig's time, so nothing happens before a step, not even with a delay of 0.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;

namespace Tarvenor.Client.Tests.Frame;

public sealed class TvCoroutineProviderTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly TvCoroutineProvider _provider = new SceneObject("main").Add<TvCoroutineProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Delayed_call_comes_later_or_never()
    {
        var log = new List<string>();
        _provider.DelayedCall(0, () => log.Add("0"));
        _provider.DelayedCall(1, () => log.Add("1"));
        // DelayedCall returns the handle that StopCoroutine needs.
        _provider.StopCoroutine(_provider.DelayedCall(1, () => log.Add("stopped")));
        Assert.Empty(log);
        _rig.Step();
        Assert.Equal(["0"], log);
        // Two steps of 0.6 make 1.2 seconds, enough for the delay of 1.
        _rig.Step(2, dt: 0.6f);
        Assert.Equal(["0", "1"], log);
    }

    [Fact]
    public void Nothing_can_start_while_its_object_is_off()
    {
        Assert.Same(_provider, TvCoroutineProvider.Instance);
        Assert.True(_provider.CanStartCoroutine);
        _provider.SceneObject.SetActive(false);
        Assert.False(_provider.CanStartCoroutine);
        _provider.Dispose();
        // Disposing a second time must do no harm.
        _provider.Dispose();
        Assert.False(_provider.CanStartCoroutine);
    }
}
