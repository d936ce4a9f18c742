/*
 * Checks how allies shorten the upgrade of a building. Each test starts an upgrade of the farm
 * with `Work`, publishes it with `Ask`, and then lets a friend or bots help, the alliance break
 * up, or the building move. `Work` fixes the duration, so the time saved can be compared to the
 * second, and it has to come before `Ask`, which needs work in progress.
 */
using Tarvenor.Server.Services.Buildings;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Services;

public sealed class HelpTests : AllianceTest
{
    const int FARM_SLOT = 25, WORK = 10_000;

    [Fact]
    public async Task An_ally_helps_once_and_the_work_takes_less_time()
    {
        await FoundWithFriend();
        await Work();
        Assert.Null(await Ask());
        await Refused(WRONG_STATE, "buildings/request_assistance", Request());
        // The friend learns the request's id from the push, and both players need it for the calls
        // below.
        var request = (await HearUntil<Resp.HelpRequest>(Friend)).Select(part => part.Message).OfType<Resp.HelpRequest>().Single();
        Assert.Equal(1, request.remainingAssists);

        await Refused(UNKNOWN_ID, "helprequests/grant_assistance", new Req.MessageId { id = request.id });     // players cannot help themselves
        var helped = await Friend.Ask<Resp.HelpRequest>("helprequests/grant_assistance", new Req.MessageId { id = request.id });
        Assert.Equal((0, FRIEND_ID), (helped.remainingAssists, helped.helpers.Single().id));
        Assert.Empty((await Friend.Ask<Resp.DynamicStartupData>("load/current")).openHelpRequests);
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, "helprequests/grant_assistance", new Req.MessageId { id = request.id }));
        // One help saves a hundredth of the duration, here 100 of 10,000 seconds.
        Assert.Equal(START + WORK - WORK / 100, (await State()).building.Single(building => building.slotId == FARM_SLOT).levelChange!.doneAt);
    }

    [Fact]
    public async Task Bots_help_one_after_another_and_the_request_ends_with_the_work()
    {
        await Player.Ask("alliance/membership/join", new Req.Alliance { id = 1 });
        await SetLevel(BuildingType_PALACE, 3);
        await Change(world => world.Table<BuildingRow>().Add(ME, 1, new() { Id = 1, Slot = 14, Type = BuildingType_EMBASSY, Level = 1 }));
        await Work(seconds: 1000);
        await Ask();
        Clock.Advance(60);
        var state = await State();
        Assert.Equal(3, state.ownHelpRequests.Single().helpers.DistinctBy(helper => helper.id).Count());
        // A hundredth of 1000 seconds would be only 10, yet each of the three helps saves 60. The
        // work thus ends after 820 seconds.
        Assert.Equal(START + 1000 - 3 * 60, state.building.Single(building => building.slotId == FARM_SLOT).levelChange!.doneAt);
        // 60 + 760 = 820, the very second in which the shortened work ends and takes its request
        // along.
        Clock.Advance(760);
        Assert.Empty((await State()).ownHelpRequests);
    }

    [Fact]
    public async Task Requests_of_leaving_members_disappear_and_strangers_cannot_help()
    {
        await FoundWithFriend();
        await Work();
        await Ask();
        var request = (await State()).ownHelpRequests.Single();
        await Friend.Ask("alliance/membership/leave");
        Assert.Equal(UNKNOWN_ID, await CodeOf(Friend, "helprequests/grant_assistance", new Req.MessageId { id = request.id }));
        // Without an alliance, the open request disappears and a new one is refused.
        await Player.Ask("alliance/management/disband");
        Assert.Empty((await State()).ownHelpRequests);
        await Refused(NOT_ALLOWED, "buildings/request_assistance", Request());
    }

    [Fact]
    public async Task The_player_hears_in_which_slot_a_moved_building_is_being_helped()
    {
        await FoundWithFriend();
        await Work();
        await Ask();
        // Nobody helps or asks again here, so the move itself must cause the push with the new
        // slot.
        await Player.Ask("buildings/move", new Req.Building { slotId = FARM_SLOT, newSlotId = FARM_SLOT + 1 });
        await HearUntil<Resp.HelpRequest>(Player, request => request.building!.slotId == FARM_SLOT + 1);
    }

    Task<WireMessage?> Ask() => Player.Ask("buildings/request_assistance", Request());

    static Req.Request Request() => new() { building = new() { slotId = FARM_SLOT, newSlotId = FARM_SLOT } };

    /// <summary>Starts an upgrade of the farm with this duration.</summary>
    async Task Work(int seconds = WORK)
    {
        await Player.Ask<Resp.Building>("buildings/upgrade", new Req.Building { slotId = FARM_SLOT });
        // The row and the planned event must change together. If the old plan stayed, the work
        // would still end at its former time, whatever `DoneAt` says.
        await Change(world =>
        {
            var farm = world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().Of(ME).Single(building => building.Slot == FARM_SLOT));
            farm.DoneAt = farm.StartedAt + seconds;
            world.Unplan("building", ME, farm.Key);
            world.Plan(farm.DoneAt, "building", ME, farm.Key);
        });
    }
}
