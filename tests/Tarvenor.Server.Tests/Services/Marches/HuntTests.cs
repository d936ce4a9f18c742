using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services.Marches;

/// A beast of level 1 demands the power of 30 spears.
public sealed class HuntTests : MarchTest
{
    [Fact]
    public async Task A_hunt_kills_the_beast_and_brings_the_army_home_with_loot_and_wounded()
    {
        long beast = await PlaceBeast(distance: 10);
        var sent = await Send(Hunt(beast));
        Assert.Equal((MarchType_MONSTERATTACK, START + 20), (sent.march!.marchType, sent.march.arrivalAt));
        var state = await State();
        Assert.Equal(45, Amount(state, "STAMINA"));
        Assert.Equal((0, 30), ((await Spears()).amount, Assert.Single(state.ownMarches).army!.troops.Single().amount));

        Clock.Advance(20);
        var returning = Assert.Single((await State()).ownMarches);
        Assert.Equal((MarchType_RETURNING_MONSTERATTACK, START + 40), (returning.march!.marchType, returning.march.arrivalAt));
        Assert.Equal(Home with { X = Home.X + 10 }, Tile.Of(returning.march.origin));
        Assert.Contains(returning.loot, reward => reward.type == $"MONSTERMATERIAL_{CROCODILE}");
        Assert.True((await Thing(beast))!.Health <= 0);

        Clock.Advance(20);
        state = await State();
        Assert.Empty(state.ownMarches);
        Assert.Equal((29, 1), ((await Spears()).amount, (await Spears()).inHospitalAmount));
        Assert.True(state.resource.Single(resource => resource.resourceName == $"MONSTERMATERIAL_{CROCODILE}").amount > 10);
        Assert.Equal(1, state.stats.Single(stat => stat.type == "HIGHEST_MONSTER_LEVEL_KILLED").value);
    }
}
