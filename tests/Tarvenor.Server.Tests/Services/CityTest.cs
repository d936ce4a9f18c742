using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Base class for server tests with a logged-in player, whose buildings can be set to any level.</summary>
public abstract class CityTest : ServerTest
{
    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.Enter();
    }

    protected Task SetLevel(Shr.BuildingType type, int level) =>
        Change(world => world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(building => building.Type == type)).Level = level);

    protected Task SetAmount(string resource, double amount) => Change(world =>
    {
        var row = world.Table<ResourceRow>().Edit(world.Table<ResourceRow>().All.Single(row => row.Key == $"ResourceName_{resource}"));
        row.Amount = amount;
        row.Since = world.Now;
    });

    /// <summary>Asserts the code of the refusal, and that the player's state has not changed.</summary>
    protected async Task Refused(int code, string address, WireMessage? request = null)
    {
        byte[] before = (await State()).ToBytes();
        Assert.Equal(code, (await Player.Ask<Resp.GameError>(address, request)).errorCode);
        Assert.Equal(before, (await State()).ToBytes());
    }

    /// <summary>Creates a request to use an item, and to buy it if the player has none.</summary>
    protected static Req.ItemConsume Consume(string item, Req.ItemTargetType type = 0, string target = "", int amount = 1) =>
        new() { buyRequest = new() { itemId = item }, amount = amount, target = new() { targetType = type, id = target } };
}
