/*
 * Tests who may place and demolish alliance buildings, and where. Requests are built by the
 * inherited Footprint, spoiled in one respect each, and must be refused with the code for just
 * that reason; a valid request then shows that the rest was right. The steps build on each other,
 * since a citadel placed early in a test decides what is allowed later.
 */
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

public sealed class PlacementTests : BuildingTest
{
    const string PLACE = "alliance/building/place", DEMOLISH = "alliance/building/demolish";

    [Fact]
    public async Task The_council_places_a_citadel_and_every_ally_sees_it()
    {
        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, PLACE, Footprint(AllianceBuildingType_CITADEL)));
        // The mine lacks its research. The mill on the next line has it, but is refused too, as
        // there is no citadel yet.
        await Refused(REQUIREMENT_MISSING, PLACE, Footprint(AllianceBuildingType_GOLD_MINE, size: 2));
        await Refused(REQUIREMENT_MISSING, PLACE, Footprint(AllianceBuildingType_FOOD_MILL, size: 2));
        var placed = await PlaceCitadel();
        // The 9 coordinates are the 3 by 3 tiles of the citadel.
        Assert.Equal((AllianceBuildingState_CONSTRUCTING, 1, 9, Alliance), (placed.state, placed.level, placed.coordinates.Count, placed.alliance!.id));
        Assert.Equal([AllianceBuildingAction_CONSTRUCT], placed.possibleActions);
        await HearUntil<Resp.AllianceBuildingInfo>(Friend, info => info.buildingId == placed.buildingId);

        var list = await Friend.Ask<Resp.AllianceBuildingInfoList>("alliance/building/list");
        Assert.Equal([placed.buildingId], list.allianceBuildings.Select(building => building.buildingId));
        Assert.Equal([(AllianceBuildingType_CITADEL, 1), (AllianceBuildingType_FOOD_MILL, 1)], list.unlockedBuildings.Select(each => (each.type, each.level)));
        // The site is a different one, between the two cities, so the refusal is due to the first
        // citadel, even though that is still under construction.
        await Refused(HAS_CITADEL, PLACE, Footprint(AllianceBuildingType_CITADEL, distance: -5));

        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, DEMOLISH, new Req.Placeable { id = placed.buildingId }));
        Assert.Null(await Player.Ask(DEMOLISH, new Req.Placeable { id = placed.buildingId }));
        Assert.Empty((await Friend.Ask<Resp.AllianceBuildingInfoList>("alliance/building/list")).allianceBuildings);
    }

    [Fact]
    public async Task Buildings_need_free_tiles_on_the_right_land()
    {
        var torn = Footprint(AllianceBuildingType_CITADEL);
        // Moves one of the nine tiles to the city, so they no longer form a square.
        torn.coordinates[0] = Home.ToMessage();
        await Refused(WRONG_PLACE, PLACE, torn);
        await Refused(WRONG_PLACE, PLACE, Footprint(AllianceBuildingType_CITADEL, distance: 0));
        await Refused(WRONG_PLACE, PLACE, Footprint(AllianceBuildingType_CITADEL, size: 2));
        await Refused(UNKNOWN_ID, PLACE, Footprint(AllianceBuildingType_INVALID));

        var citadel = await PlaceCitadel();
        // Finished by hand, so that its territory can be built on without waiting for the work.
        await ChangeSite(citadel.buildingId, site => site.IsConstructed = true);
        await Refused(WRONG_PLACE, PLACE, Footprint(AllianceBuildingType_FOOD_MILL, distance: DISTANCE + 11, size: 2));       // half outside the territory
        // Two tiles nearer than the refused site, the same mill is accepted.
        await Player.Ask<Resp.AllianceBuildingInfo>(PLACE, Footprint(AllianceBuildingType_FOOD_MILL, distance: DISTANCE + 9, size: 2));
        await Refused(HAS_RESOURCE_BUILDING, PLACE, Footprint(AllianceBuildingType_FOOD_MILL, distance: DISTANCE + 4, size: 2));

        // Gives the citadel to another alliance. The player's alliance then has none, so the
        // refusal comes from the foreign land and not from HAS_CITADEL.
        await ChangeSite(citadel.buildingId, site => site.AllianceId = 1);
        await Refused(WRONG_PLACE, PLACE, Footprint(AllianceBuildingType_CITADEL, distance: DISTANCE + 5));
    }
}
