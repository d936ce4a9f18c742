/*
 * Checks the work on city buildings: upgrading, creating, moving, cancelling and tearing down, as
 * well as finishing at once for ankhs. The tests send requests for slots, advance the clock to the
 * end of the work, and compare the pushes with the state the server returns. HearPush hands over
 * what has gathered since the last call, so some tests call it just to clear the way for the next
 * check. InitializeAsync only enters the player, and the tests rely on the buildings and resources
 * of a new city.
 */
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Server.Tests.Services;

public sealed class BuildingTests : ServerTest
{
    /// <summary>
    /// These are slots of the new city and not building types. After a move the building in a slot
    /// is another one.
    /// </summary>
    const int FARM = 25, HOUSE = 31, PALACE = 1;
    /// <summary>In ankhs: the price of a pack of one minute, which covers the eight seconds of the first upgrade.</summary>
    const int AT_ONCE = 2;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.Enter();
    }

    [Fact]
    public async Task Upgrade_costs_takes_its_time_and_brings_more()
    {
        // Taken before the upgrade, because the cost and the higher production are measured
        // against it.
        var before = await State();
        var answer = await Ask("upgrade", FARM);
        Assert.Equal(CityBuildingState_UPGRADING, answer.cityBuildingState);
        var cost = (await Player.HearPush()).Select(p => p.Message).OfType<Resp.Resource>().ToList();
        // The upgrade takes 150 food at once, when it begins.
        Assert.Equal(Amount(before, "FOOD") - 150, cost.Single(r => r.resourceName == "ResourceName_FOOD").amount);

        // doneAt is a point in time, so START is subtracted to get the seconds to wait. This holds
        // as long as the clock has not been moved before.
        Clock.Advance(answer.levelChange!.doneAt - START);
        var done = (await Player.HearPush()).Select(p => p.Message).ToList();
        var farm = done.OfType<Resp.Building>().Single();
        Assert.Equal((2, CityBuildingState_IDLE, null), (farm.level, farm.cityBuildingState, farm.levelChange));
        Assert.True(done.OfType<Resp.Resource>().Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond
            > before.resource.Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond);
        // The pushed power must agree with the one in a freshly requested state, so that a client
        // that only listens stays up to date.
        Assert.Equal((await State()).playerInfo!.power, done.OfType<Shr.PlayerPower>().Single().power);
    }

    [Theory]
    [InlineData("upgrade", 99, BuildingType_INVALID, UNKNOWN_ID)]                              // an empty slot
    [InlineData("create", FARM, BuildingType_FARM, WRONG_STATE)]            // an occupied slot
    [InlineData("create", 26, BuildingType_TREASURY, WRONG_PLACE)]          // the wrong ring
    [InlineData("create", 26, BuildingType_PALACE, WRONG_PLACE)]
    [InlineData("create", 14, BuildingType_LIBRARY, LIMIT_REACHED)]         // locked
    [InlineData("create", 24, BuildingType_EMBASSY, WRONG_PLACE)]           // the end of a ring's range is not a slot
    [InlineData("destruct", PALACE, BuildingType_INVALID, NOT_ALLOWED)]
    [InlineData("cancel", FARM, BuildingType_INVALID, WRONG_STATE)]
    [InlineData("upgrade", HOUSE, BuildingType_INVALID, REQUIREMENT_MISSING)]                  // requires a higher palace level
    public async Task What_the_rules_forbid_is_refused_and_changes_nothing(string method, int slot, Shr.BuildingType type, int code)
    {
        // The house can go to level 2 without a higher palace, so it is first set to 2 to make the
        // next upgrade fail on the requirement. This comes before the snapshot, or the comparison
        // below would see the change.
        if (code == REQUIREMENT_MISSING)
            await Change(w => w.Table<Server.Services.Buildings.BuildingRow>()
                .Edit(w.Table<Server.Services.Buildings.BuildingRow>().All.Single(b => b.Slot == HOUSE)).Level = 2);
        // The whole state is compared byte by byte, which works because the clock stands still and
        // no resources grow meanwhile.
        byte[] before = (await State()).ToBytes();
        var error = await Player.Ask<Resp.GameError>($"buildings/{method}", new Req.Building { slotId = slot, buildingType = type });
        Assert.Equal((3, code), (error.errorGroup, error.errorCode));
        Assert.Equal(before, (await State()).ToBytes());
    }

    [Fact]
    public async Task One_builder_does_one_work()
    {
        await Ask("upgrade", FARM);
        // The house stands in another slot and is idle, so the refusal comes from the builder
        // being busy with the farm.
        Assert.Equal(NO_FREE_QUEUE, (await Player.Ask<Resp.GameError>("buildings/upgrade", new Req.Building { slotId = HOUSE })).errorCode);
    }

    [Fact]
    public async Task Finishing_at_once_costs_what_was_shown()
    {
        // Offers 1 ankh for work that costs 2. The refusal must not take anything, as the final
        // 500 - 2 = 498 also proves.
        var price = await Player.Ask<Resp.GameError>("buildings/upgrade", new Req.Building { slotId = FARM, providedAnkhsCost = AT_ONCE - 1 });
        Assert.Equal(PRICE_CHANGED, price.errorCode);
        var answer = Assert.IsType<Resp.Building>(await Player.Ask("buildings/upgrade", new Req.Building { slotId = FARM, providedAnkhsCost = AT_ONCE }));
        Assert.Equal((2, CityBuildingState_IDLE), (answer.level, answer.cityBuildingState));
        Assert.Equal(500 - AT_ONCE, Amount(await State(), "ANKHS"));
    }

    [Fact]
    public async Task Cancelled_work_gives_half_back_and_a_new_building_vanishes()
    {
        double before = Amount(await State(), "BRICK");
        // Slot 26 is free and in the right ring for a farm. The new building already exists at
        // level 0 while it is under construction.
        var site = await Ask("create", 26, BuildingType_FARM);
        Assert.Equal((0, CityBuildingState_CONSTRUCTING), (site.level, site.cityBuildingState));
        // Clears the pushes of the creation, so that the single deletion found below belongs to
        // the cancellation.
        await Player.HearPush();
        Assert.Null(await Player.Ask("buildings/cancel", new Req.Building { slotId = 26 }));
        var pushes = await Player.HearPush();
        Assert.Equal(site.buildingId, Assert.IsType<Resp.Building>(pushes.Single(p => p.IsDelete).Message).buildingId);
        // The farm costs 100 bricks and half of them come back, so 50 are missing in the end.
        Assert.Equal(before - 50, Amount(await State(), "BRICK"));
    }

    [Fact]
    public async Task Buildings_change_places_and_can_be_torn_down()
    {
        // The target slot is occupied, so the two buildings swap places and both are pushed, the
        // moved farm first.
        Assert.Null(await Player.Ask("buildings/move", new Req.Building { slotId = FARM, newSlotId = HOUSE }));
        Assert.Equal([HOUSE, FARM], (await Player.HearPush()).Select(p => ((Resp.Building)p.Message).slotId));
        // The slot of the house now holds the farm, which the answer confirms.
        var answer = await Ask("destruct", HOUSE);
        Assert.Equal((BuildingType_FARM, CityBuildingState_DESTRUCTING), (answer.buildingType, answer.cityBuildingState));
        Clock.Advance(60);
        Assert.Contains(await Player.HearPush(), p => p.IsDelete && p.Message is Resp.Building);
        Assert.DoesNotContain((await State()).building, b => b.slotId == HOUSE);
    }

    /// <summary>Tasks that end while the server is stopped are completed at their own time.</summary>
    [Fact]
    public async Task Work_goes_on_while_the_server_is_off()
    {
        var answer = await Ask("upgrade", FARM);
        Clock.Advance(1);
        // The upgrade has 7 of its 8 seconds left when the server stops, so it ends during the
        // hour of the pause.
        await Restart(hoursLater: 1);
        await Player.LogIn();
        var state = await State();
        Assert.Equal(2, state.building.Single(b => b.slotId == FARM).level);
        // The production changed when the work was due and not when the server came back.
        // Otherwise the hour would be credited at the old rate.
        Assert.Equal(answer.levelChange!.doneAt, state.resource.Single(r => r.resourceName == "ResourceName_FOOD").lastModificationTimestamp);
    }

    /// <summary>
    /// The type matters only for creating. The other methods find the building by its slot.
    /// </summary>
    async Task<Resp.Building> Ask(string method, int slot, Shr.BuildingType type = 0) =>
        await Player.Ask<Resp.Building>($"buildings/{method}", new Req.Building { slotId = slot, buildingType = type });
}
