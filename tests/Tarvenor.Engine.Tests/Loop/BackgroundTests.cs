/*
 * Starts 100 ms of work in one rig, disposes of that rig and checks that the next one never runs
 * the work's callback.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Loop;

public sealed class BackgroundTests
{
    [Fact]
    public void Work_that_outlasts_its_test_does_not_reach_the_next_one()
    {
        bool isDelivered = false;
        using (new TestRig()) Background.Run(() => SpinWait.SpinUntil(() => false, 100), _ => isDelivered = true, _ => { });
        using var next = new TestRig();
        next.Step(2);
        Assert.False(isDelivered);
    }
}
