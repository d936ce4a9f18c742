/*
 * Checks that the cache strategy keeps ten files and, for an eleventh, gives up the one whose
 * latest request is oldest.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Client.Tests.WorldMap.Data;

public sealed class SectorCacheStrategyTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly WmSectorCacheStrategyLRU _strategy = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void The_eleventh_file_evicts_the_one_that_was_requested_least_recently()
    {
        // File 1 is requested again after 10, which leaves 2 as the oldest.
        foreach (int file in Enumerable.Range(1, 10).Append(1)) _strategy.MarkRequested(file);
        _strategy.UpdateCache();
        Assert.Empty(_strategy.GetOutdated());

        _strategy.MarkRequested(11);
        _strategy.UpdateCache();
        Assert.Equal([2], _strategy.GetOutdated());
    }
}
