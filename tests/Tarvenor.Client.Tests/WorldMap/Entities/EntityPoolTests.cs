/*
 * Runs sample scenes to check that drawn entities cost no memory per frame and are restored after
 * their pools were told to save memory.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Client.Tests.WorldMap.Entities;

public sealed class EntityPoolTests
{
    [Theory]
    [InlineData("worldmap.Things")]
    [InlineData("worldmap.Monsters")]
    [InlineData("worldmap.Alliances")]
    public void Entities_allocate_nothing_at_rest_and_come_back_after_low_memory(string scene)
    {
        using var map = new MapEntityRig(scene);
        map.Rig.Step(400);
        string[] plates = map.Plates();
        Assert.True(plates.Length > 6);
        Assert.Equal(0, TestRig.AllocatedBytes(() => map.Rig.Step(120)));

        // The camera leaves first, so that these entities are out of view when memory runs low.
        map.LookAt(new(300, 290));
        Assert.Single(map.Shown<WmPoolMgr>()).HandleLowMemory();
        map.LookAt(MapEntityRig.Home);
        Assert.Equal(plates, map.Plates());
    }
}
