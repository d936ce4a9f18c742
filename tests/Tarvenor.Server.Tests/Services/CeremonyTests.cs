/*
 * Checks the ceremonies of the sanctuary, from the offer to the payment in worship. Offers unlocks
 * them by raising the palace and returns the list from which the tests take ids, durations and
 * amounts. A ceremony is open, is then started, becomes claimable when its time is over, and is
 * claimed once. The tests also go through the short cuts: speed-ups, ankhs, free time from
 * research, and a reshuffle of the offers.
 */
using Tarvenor.Server.Services.Ceremonies;
using Tarvenor.Server.Services.Research;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Proto.Response.CeremonyStatus;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Services;

public sealed class CeremonyTests : CityTest
{
    const string RESHUFFLE = "ITEM_SPECIAL_RESHUFFLECEREMONIES";

    [Fact]
    public async Task A_locked_sanctuary_offers_nothing()
    {
        Assert.Empty((await State()).ceremony);
        // The item that reshuffles ceremonies is of no use either while the palace is too low.
        await Refused(REQUIREMENT_MISSING, "items/consume", Consume(RESHUFFLE));
    }

    [Fact]
    public async Task One_ceremony_runs_at_a_time_and_pays_once()
    {
        var offers = await Offers();
        var (first, second) = (new Req.Ceremony { id = offers[0].id }, new Req.Ceremony { id = offers[1].id });
        // The ceremony has not been started. Once it runs, the same request is refused as too
        // early instead.
        await Refused(WRONG_STATE, "ceremony/request_worship", first);
        await Player.Ask("ceremony/start", first);
        await Refused(NO_FREE_QUEUE, "ceremony/start", second);
        await Refused(TOO_EARLY, "ceremony/request_worship", first);

        // Exactly at the end of the time the ceremony is complete: it can be claimed but no longer
        // cancelled.
        Clock.Advance(offers[0].celebratingTime);
        await Refused(WRONG_STATE, "ceremony/cancel", first);
        Assert.Equal(CeremonyStatus_CLAIMED, (await Player.Ask<Resp.Ceremony>("ceremony/request_worship", first)).status);
        Assert.Equal(offers[0].amount, Amount(await State(), "WORSHIP"));
        // A second claim must not pay again, and a claimed ceremony can't be restarted either.
        await Refused(WRONG_STATE, "ceremony/request_worship", first);
        await Refused(WRONG_STATE, "ceremony/start", first);
        await Refused(UNKNOWN_ID, "ceremony/start", new Req.Ceremony { id = -1 });
    }

    [Fact]
    public async Task A_cancelled_ceremony_is_open_again_and_speed_ups_end_a_running_one()
    {
        var request = new Req.Ceremony { id = (await Offers())[0].id };
        await Player.Ask("ceremony/start", request);
        var cancelled = await Player.Ask<Resp.Ceremony>("ceremony/cancel", request);
        Assert.Equal((CeremonyStatus_OPEN, null), (cancelled.status, cancelled.worshipProduction));

        await Player.Ask("ceremony/start", request);
        // The target is given by its kind and the ceremony's id as text. The speed-up only ends
        // the waiting, so the ceremony is claimable afterwards but not yet paid.
        await Player.Ask("items/consume", Consume("ITEM_SPEEDUP_28800", ItemTargetType_WORSHIP_PRODUCTION, $"{request.id}"));
        Assert.Equal(CeremonyStatus_CLAIMABLE, (await State()).ceremony.Single(c => c.id == request.id).status);
    }

    [Fact]
    public async Task Ankhs_or_the_free_time_claim_it_at_once()
    {
        var offers = await Offers();
        await Change(world =>
        {
            // The two durations lie on either side of the free time that the research gives at
            // level 5: 301 seconds cost ankhs, while 300 are free. The rows are changed directly
            // because the offered durations are not known beforehand.
            world.Table<CeremonyRow>().Edit(2, offers[0].id)!.Seconds = 301;
            world.Table<CeremonyRow>().Edit(2, offers[1].id)!.Seconds = 300;
            world.Table<ResearchRow>().Add(2, "DP_CEREMONY_FREE_TIME_1", new() { Level = 5 });
        });
        await Refused(PRICE_CHANGED, "ceremony/start", new Req.Ceremony { id = offers[0].id, providedAnkhsCost = 9 });
        // The price of 10 ankhs leaves 490 of 500. The offer of 9 above was refused without being
        // charged.
        await Player.Ask("ceremony/start", new Req.Ceremony { id = offers[0].id, providedAnkhsCost = 10 });
        // No ankhs are offered, and still the worship is paid at once. As it never occupies the
        // queue, it needs no other request to be claimed.
        await Player.Ask("ceremony/start", new Req.Ceremony { id = offers[1].id });
        var state = await State();
        Assert.Equal((490, offers[0].amount + offers[1].amount), (Amount(state, "ANKHS"), Amount(state, "WORSHIP")));
    }

    [Theory]
    [InlineData("item", 480)]
    [InlineData("ankhs", 480)]
    [InlineData("time", 500)]
    public async Task A_reshuffle_replaces_all_but_the_ceremony_under_way(string way, int ankhsLeft)
    {
        var offers = await Offers();
        await Player.Ask("ceremony/start", new Req.Ceremony { id = offers[0].id });
        // Without ankhs the offers can't be renewed before their time, even with forceCleanup.
        await Refused(TOO_EARLY, "ceremony/generate", new Req.Ceremony { forceCleanup = true });
        if (way == "item") await Player.Ask("items/consume", Consume(RESHUFFLE));
        else if (way == "ankhs") await Player.Ask("ceremony/generate", new Req.Ceremony { providedAnkhsCost = 20 });
        else Clock.Advance(4 * 3600);

        var state = await State();
        // Of the old ids only the started one may remain. The next check makes sure that three new
        // offers have joined it.
        Assert.Equal([offers[0].id], state.ceremony.Select(c => c.id).Intersect(offers.Select(c => c.id)));
        Assert.Equal(3, state.ceremony.Count(c => c.status == CeremonyStatus_OPEN));
        // The 4 hours until the next free reshuffle are counted anew from now, whichever way was
        // taken.
        Assert.Equal((ankhsLeft, state.serverTime + 4 * 3600), (Amount(state, "ANKHS"), state.city!.city!.nextCeremonyReshuffle));
    }

    /// <summary>
    /// Must be called before ceremonies are used, because a new city has none. Palace level 5 is
    /// enough to fill the list.
    /// </summary>
    async Task<List<Resp.Ceremony>> Offers()
    {
        await SetLevel(BuildingType_PALACE, 5);
        return (await State()).ceremony;
    }
}
