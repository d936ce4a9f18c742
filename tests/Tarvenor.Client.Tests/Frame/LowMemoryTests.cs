/*
 * Simulates memory shortages and counts how often they are handled. IsActive stays true until a
 * handling has finished, and a shortage soon after the last one is passed over.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Client.Tests.Frame;

public sealed class LowMemoryTests
{
    [Fact]
    public void Memory_is_cleared_at_most_once_a_minute_and_loading_waits_meanwhile()
    {
        using var rig = new TestRig();
        int handlings = 0;
        LowMemoryManager.Initialize();
        LowMemoryManager.OnLowMemory += () => handlings++;

        TestRig.RunShortOfMemory();
        Assert.True(LowMemoryManager.IsActive);
        rig.StepUntil(() => !LowMemoryManager.IsActive);

        rig.Step(1, 30);
        TestRig.RunShortOfMemory();
        // Just over 30 seconds have passed, so the second shortage is ignored. Another 31 seconds
        // take the time beyond a minute.
        Assert.Equal(1, handlings);
        rig.Step(1, 31);
        TestRig.RunShortOfMemory();
        Assert.Equal(2, handlings);
    }
}
