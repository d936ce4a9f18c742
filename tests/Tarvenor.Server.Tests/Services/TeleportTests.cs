/*
 * Moves a city by item or by the random teleport, and checks the new tile and the price. Requests
 * go through the API, while tiles and amounts are prepared and read directly in the server's
 * world. Refusals are tested with enough ankhs in stock, so that poverty is not the cause.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Tests.Services;

public sealed class TeleportTests : CityTest
{
    const string CARPET = "ITEM_SPECIAL_TELEPORT";
    static readonly TileArea s_wilderness = new MapSector(8).Area;

    [Fact]
    public async Task A_bought_carpet_moves_the_city_and_a_high_palace_opens_the_battleground()
    {
        await SetAmount("ANKHS", 1000);
        var tile = await FreeTile(new Tile(320, 320).Around(10));
        await Refused(REQUIREMENT_MISSING, "items/consume", Teleport(CARPET, tile));

        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 10);
        // The player was given ankhs but no carpet, so this request buys and uses it in one step.
        // The price is 300: 1000 - 300 = 700, which also shows that the refusal before cost
        // nothing.
        Assert.Null(await Player.Ask("items/consume", Teleport(CARPET, tile)));

        Assert.Equal(tile, await Home());
        Assert.Equal(700, await Amount("ANKHS"));
    }

    [Fact]
    public async Task A_refused_teleport_costs_nothing()
    {
        await SetAmount("ANKHS", 1000);
        // The last two refusals use this free tile, so the tile cannot be their cause.
        var free = await FreeTile(s_wilderness);
        var taken = await Server.Run(_ => Server.Get<MapBook>().ThingsIn(s_wilderness)[0].Tile);

        await Refused(NO_FREE_TILE, "items/consume", Teleport(CARPET, taken));
        await Refused(NO_FREE_TILE, "items/consume", Teleport(CARPET, await Home()));
        await Refused(NO_FREE_TILE, "items/consume", Teleport(CARPET, new(128, 60)));     // a river
        await Refused(UNKNOWN_ID, "items/consume", Teleport(CARPET, new(-1, 5)));
        await Refused(UNKNOWN_ID, "items/consume", Consume(CARPET));
        await Refused(WRONG_STATE, "items/consume", Teleport(CARPET, free, amount: 2));
        await Refused(REQUIREMENT_MISSING, "items/consume", Teleport("ITEM_SPECIAL_ALLIANCE_TELEPORT", free));
    }

    [Fact]
    public async Task A_random_teleport_takes_energy_and_answers_the_new_tile()
    {
        // The teleport costs 50, so 60 pays for one and the remaining 10 is too little for a
        // second.
        await SetAmount("ENERGY", 60);
        var before = await Home();

        var tile = Tile.Of(await Player.Ask<Shr.Coordinates>("teleport/random"));

        Assert.NotEqual(before, tile);
        Assert.Equal(tile, await Home());
        Assert.Equal(10, await Amount("ENERGY"));
        await Refused(TOO_POOR, "teleport/random");
    }

    static Req.ItemConsume Teleport(string item, Tile tile, int amount = 1)
    {
        var request = Consume(item, Req.ItemTargetType.ItemTargetType_MAP_COORDINATES, amount: amount);
        // The target exists here because Consume was given a target type.
        request.target!.coordinates = tile.ToMessage();
        return request;
    }

    /// <summary>
    /// Throws if the area has no free tile.
    /// </summary>
    Task<Tile> FreeTile(TileArea area) => Server.Run(_ => Server.Get<MapBook>().RandomFreeTile(area)!.Value);
    /// <summary>
    /// Reads the stored row under the fixed player id 2, which has to be the id of the test player.
    /// </summary>
    Task<double> Amount(string resource) => Server.Run(world => world.Table<ResourceRow>().Get(2, $"ResourceName_{resource}")!.Amount);
    async Task<Tile> Home() => Tile.Of((await State()).city!.coordinates);
}
