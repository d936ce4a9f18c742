/*
 * Sends a row of rarely used requests to one server and compares the type of each answer, not its
 * content. The first steps create what some requests need: a citadel, a gift and a running
 * healing. The cases then run in their listed order against the same world, so an earlier request
 * can change what a later one meets.
 */
using Tarvenor.Server.Services.Gifts;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.Tests.Services.AllianceBuildings;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Covers requests that other tests do not use. A client waits forever if the response has an unexpected type.</summary>
public sealed class SmallAnswerTests : BuildingTest
{
    [Fact]
    public async Task Each_request_gets_the_type_of_answer_that_clients_expect()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        // The gift is written straight into the book, then listed through the API, because the
        // claim below needs the id that the server gave it.
        await Server.Step(push => Server.Get<GiftBook>().Add(ME, "ALLIANCEGIFT_KILLREWARD_MONSTER_HEALER_TREE_1", size: 0, lifetime: 60, push));
        long gift = (await Player.Ask<Resp.AllianceGifts>("alliance/list_gifts", new Req.AllianceRange { limit = 1 })).gifts.Single().id;
        // Wounds are needed before the heal request, and the healing it starts is still running
        // when assistance is requested, as the clock stands still.
        await Change(world => world.Table<TroopRow>().Edit(ME, SPEARS.ToString())!.Wounded = 50);
        await Player.Ask<Resp.HealingTroops>("troops/heal", new Req.Heal { troops = [new() { troopId = SPEARS, amount = 50 }] });

        (string Address, WireMessage? Request, Type? Answer)[] cases =
        [
            ("alliance/building/recall_all_marches", new Req.Placeable { id = citadel }, typeof(Resp.AllianceBuildingMarches)),
            ("alliance/divinepower/leaderboard/playerinfo", null, typeof(Resp.AllianceDivinePowerDonationLeaderBoardPlayerData)),
            ("alliance/membership/sent_requests", null, typeof(Shr.InviteRequests)),
            ("alliance/request_giftupdate", new Req.ClaimGift { id = gift }, typeof(Resp.AllianceGift)),
            ("alliance/suggested", new Req.SuggestedAlliancesRequest { limit = 5 }, typeof(Shr.AllianceList)),
            ("city/minimal_info", new Req.ClaimByLongId { id = FRIEND_ID }, typeof(Resp.MinimalCityInfo)),
            ("cohortia/group", new Req.CohortiaTests(), typeof(Resp.CohortiaTestGroups)),
            ("core/api/crm/content/shown", new Req.CrmInteraction(), null),
            ("dailylogin/vipstatus", null, typeof(Resp.DailyLogin)),
            ("map/leader_coordinates", null, typeof(Resp.PlaceableCoordinates)),
            ("map/strategicmap_info", null, typeof(Resp.StrategicMapInfo)),
            ("push/register_device", new Req.RegisterGatewayDevice { deviceId = "a", token = "b" }, null),
            ("rally/get_by_ids", new Req.RallyIds { ids = [99] }, typeof(Resp.RallyDetailList)),
            ("support/link", null, typeof(Resp.SupportSession)),
            ("tracking/ready_to_play", new Req.ReadyToPlay(), typeof(Resp.Track)),
            ("troops/requestassistance", null, null),
            ("helprequests/list_own", null, typeof(Resp.HelpRequestListOwn)),
            ("helprequests/assist_all", null, null),
            ("world_selection/available_worlds", null, typeof(Resp.AvailableWorldList)),
            ("world_selection/registered_worlds", null, typeof(Resp.RegisteredWorldList)),
        ];
        // The address stands on both sides so that a failure names the request. A null type means
        // that the answer must be empty, and GetType compares the exact class.
        foreach (var (address, request, answer) in cases) Assert.Equal((address, answer), (address, (await Player.Ask(address, request))?.GetType()));
        // The assistance requested above must still be open, even after assist_all, which comes
        // later in the list.
        Assert.Single((await State()).ownHelpRequests);
    }
}
