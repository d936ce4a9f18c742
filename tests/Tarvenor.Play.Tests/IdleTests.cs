using Tarvenor.Engine.Testing;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the costs of an idle game in the city.</summary>
public sealed class IdleTests : IDisposable
{
    const float FRAME = 0.02f;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Half_an_hour_of_looking_costs_no_memory()
    {
        _play.PlayUntilCity();
        _play.Run(300, step: 0.5f);
        long before = GC.GetTotalMemory(forceFullCollection: true);
        _play.Run(1800, step: 0.5f);
        Assert.True(_play.Application.InsideCity && _play.Application.IsFullConnectivity);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - before, long.MinValue, 1 << 20);

        var frames = new long[200];
        for (int i = 0; i < frames.Length; i++) frames[i] = TestRig.AllocatedBytes(() => _play.Rig.Step(1, FRAME));
        Array.Sort(frames);
        // only some frames do the work that is due once per second
        Assert.Equal(0, frames[frames.Length * 8 / 10]);
    }
}
