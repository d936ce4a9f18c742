/*
 * Checks which targets the watchtower proposes for a requested kind, and that a proposed ground
 * tells who occupies it. Both tests ask watchtower/hunt as Player, and the second first sends an
 * army to a ground it has placed.
 */
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Server.Tests.Services.Marches;

public sealed class WatchtowerTests : MarchTest
{
    [Theory]
    [InlineData(PlaceableType_MONSTER)]
    [InlineData(PlaceableType_FARMINGGROUND)]
    [InlineData(PlaceableType_DUNGEON)]
    [InlineData(PlaceableType_CITY)]
    public async Task The_nearest_targets_of_the_kind_are_proposed(Shr.PlaceableType type)
    {
        var targets = (await Player.Ask<Resp.Propositions>("watchtower/hunt", new Req.Proposition { placeableType = type })).results;
        // One dungeon is enough, while the other kinds must offer at least ten targets.
        Assert.InRange(targets.Count, type == PlaceableType_DUNGEON ? 1 : 10, 40);
        Assert.All(targets, target => Assert.Equal(type, target.placeableType));
        Assert.Distinct(targets.Select(target => Tile.Of(target.coordinates)));
        var distances = targets.Select(target => Tile.Of(target.coordinates).DistanceTo(Home)).ToList();
        // The list is compared with its own sorted copy, so targets at equal distance may follow
        // in either order.
        Assert.Equal(distances.Order(), distances);
        if (type == PlaceableType_MONSTER) Assert.All(targets, target => Assert.Equal(1, target.level));
    }

    [Fact]
    public async Task An_occupied_ground_names_its_occupier()
    {
        long ground = await PlaceGround(1);
        await Send(Gather(ground));
        Clock.Advance(2);
        var targets = (await Player.Ask<Resp.Propositions>("watchtower/hunt", new Req.Proposition { placeableType = PlaceableType_FARMINGGROUND })).results;
        // The occupied ground must come first, so occupation does not remove it from the
        // proposals.
        Assert.Equal(("GOLD", (int)Me), (targets[0].typeId, targets[0].playerId));
        await Refused(UNKNOWN_ID, "watchtower/hunt", new Req.Proposition());
    }
}
