/*
 * Changes data on the server and checks that the running client shows it, also when the connection
 * or an answer fails on the way. `SetGold` and `ShownGold` are the two ends of the path that
 * several tests use: a row in the world and the text in the top bar. Other tests drop the
 * websocket, stop the server, or lose or delay an answer at a chosen moment. Listeners on the
 * client's signals count the loads of the whole state, because a recovery must neither miss a
 * change nor load more often than expected.
 */
using Microsoft.AspNetCore.Http;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Items;
using Tarvenor.Model.Players;
using Tarvenor.Model.Stats;
using Tarvenor.Model.Troops;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that changes on the server reach a player who is looking at them.</summary>
public sealed class PushTests : IDisposable
{
    const string GOLD = nameof(Shr.ResourceName.ResourceName_GOLD), HOURGLASS = "ITEM_SPEEDUP_300";
    const Shr.TroopId SPEAR = Shr.TroopId.TroopId_TROOP_T1_DAMAGER;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Gift_of_the_world_is_seen_in_the_top_bar()
    {
        _play.PlayUntilCity();
        SetGold(77_000_000);
        _play.Until(() => ShownGold().StartsWith("77", StringComparison.Ordinal), "seen in the top bar");
    }

    [Fact]
    public void Pushes_before_and_after_a_dropped_line_all_arrive_with_one_reload()
    {
        HttpContext? line = null;
        // Installed before the game starts, so that the first websocket request is caught as well.
        // Each new connection replaces `line`.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith("/websocket")) line = http;
            return Task.FromResult(false);
        };
        _play.PlayUntilCity();
        int looks = 0, logins = 0;
        List<double> heard = [];
        // Listening starts in the city, so the load and the login of the start itself are not
        // counted.
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => looks++);
        _play.Get<ResponseLoginCredentialsVerifiedSignal>().AddListener(_ => logins++);
        _play.Get<ResponseCityResourcesChangedSignal>().AddListener(stock => heard.AddRange(stock.resourceName == GOLD ? [stock.amount] : []));

        for (int i = 1; i <= 5; i++) SetGold(i * 1e6);
        _play.Until(() => heard.Count == 5, "told five times");
        // The first five pushes have arrived by now, so the drop falls exactly between the two
        // series.
        line!.Abort();
        _play.Until(() => looks > 0, "connected again");
        for (int i = 6; i <= 10; i++) SetGold(i * 1e6);
        _play.Until(() => heard.Count == 10, "told ten times");
        _play.Run(10);                          // a missing push would cause a reload within five seconds

        // Comparing the sequence also rules out pushes that arrive twice or in the wrong order.
        Assert.Equal(Enumerable.Range(1, 10).Select(i => i * 1e6), heard);
        // The one load comes from the new connection, which needs no new login.
        Assert.Equal((1, 0), (looks, logins));
    }

    [Fact]
    public void Nothing_is_missed_while_the_connection_is_away()
    {
        _play.PlayUntilCity();
        int looks = 0;
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => looks++);
        SetGold(1_000_000);
        _play.KillServer();
        // The client has to notice the loss before the server returns. Otherwise the next change
        // would not fall into a known gap.
        _play.Until(() => !_play.Application.IsFullConnectivity, "aware of the loss");
        _play.RestartServer();
        // Set before the client is back in the city, so the amount can reach it with the state
        // that it loads on its return.
        SetGold(88_000_000);
        _play.PlayUntilCity();
        _play.Until(() => ShownGold().StartsWith("88", StringComparison.Ordinal), "seen in the top bar");
        // The return costs a single load. The change after it shows that pushes also work on the
        // new connection.
        Assert.Equal(1, looks);
        SetGold(99_000_000);
        _play.Until(() => ShownGold().StartsWith("99", StringComparison.Ordinal), "seen in the top bar");
    }

    /// <summary>Pushes wait for the state, so they would never be delivered without it.</summary>
    [Fact]
    public void A_lost_state_is_asked_for_again()
    {
        _play.PlayUntilCity();
        _play.Run(2);
        // The next answer with the state gets lost, so the request in the following line stays
        // unanswered and the client has to repeat it by itself.
        _play.LoseNext("load/current");
        _play.Get<IStartupDataService>().Current();
        _play.Run(2);
        SetGold(77_000_000);
        _play.RunUntil(() => ShownGold().StartsWith("77", StringComparison.Ordinal), seconds: 5, "seen in the top bar");
    }

    [Fact]
    public void What_changes_while_the_connection_and_an_older_state_are_on_their_way_is_not_missed()
    {
        HttpContext? line = null;
        bool isSlow = false;
        var arrives = new TaskCompletionSource();
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith("/websocket")) line = http;
            // Holds the response back at the moment when it is about to start, so it can carry a
            // state from before the later change of the gold.
            if (isSlow && http.Request.Path.Value!.EndsWith("load/current")) http.Response.OnStarting(() => _play.HoldBack(arrives.Task));
            return Task.FromResult(false);
        };
        _play.PlayUntilCity();
        _play.Run(2);
        isSlow = true;
        _play.Get<IStartupDataService>().Current();
        _play.Run(1);
        // Only the one request already under way stays slow. The load after the new connection has
        // to pass, or the client could not recover.
        isSlow = false;
        // The line is cut before the gold changes, so the old connection cannot deliver the push.
        line!.Abort();
        SetGold(77_000_000);
        _play.Run(5);
        Assert.True(_play.Application.IsFullConnectivity);
        // The older state arrives last, after the client has connected again, and must not leave
        // its old amount on the screen.
        arrives.SetResult();
        _play.RunUntil(() => ShownGold().StartsWith("77", StringComparison.Ordinal), seconds: 5, "seen in the top bar");
    }

    /// <summary>Each record is changed by an order, and then again before the order's answer arrives.</summary>
    [Theory]
    [InlineData("items/buy")]
    [InlineData("troops/destroy")]
    public void A_change_is_not_undone_by_the_answer_to_an_earlier_order(string order)
    {
        _play.PlayUntilCity();
        _play.Run(2);
        // The delay must be in place before the order is sent, or the answer could slip through.
        var answer = _play.DelayAnswer(order);
        if (order == "items/buy") _play.Get<IItemsService>().Buy(HOURGLASS, useDiscount: false);
        else _play.Get<ITroopService>().Destroy(SPEAR, 1);
        _play.Run(0.5);
        // Both records are changed in both cases, so the same comparison serves either order.
        _play.Command("items/add", new Req.ItemBuy { itemId = HOURGLASS, amount = 100 });
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = SPEAR, amount = 500 }] });
        // Noted while the answer is still held back. If the client took over the older amounts
        // from that answer, the second reading would differ.
        var seen = Owned();
        answer.SetResult();
        _play.Run(2);
        Assert.Equal(seen, Owned());

        static (int, int) Owned() =>
            (UiView.Data.ItemsDataProvider.GetAvailableAmount(HOURGLASS), UiView.Data.TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER));
    }

    /// <summary>After each load the game asks for the details of the alliance again. Here a push overtakes each of these answers.</summary>
    [Fact]
    public void A_slow_line_and_a_busy_alliance_do_not_load_the_state_again_and_again()
    {
        _play.PlayUntilCity();
        // The player needs an alliance, because its id is used for the request below.
        _play.Command("alliance/fill", ("members", 1));
        int loads = 0;
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => loads++);
        var answer = _play.DelayAnswer("alliance/detail");
        _play.Get<IAlliancesService>().Detail(_play.Get<PlayerModel>().AllianceId);
        for (int i = 0; i < 5; i++)
        {
            _play.Run(1);
            _play.Command("alliance/addexperience", ("experience", 1));
            // The next delay is set up before the current answer is released, as that answer can
            // lead to a new request at once. Thus the following change again overtakes an answer.
            var next = _play.DelayAnswer("alliance/detail");
            answer.SetResult();
            answer = next;
            _play.Run(1);
        }
        answer.SetResult();
        // Five overtaken answers have led to one load only, and the next minute adds just one
        // more.
        Assert.Equal(1, loads);
        _play.Run(60);
        Assert.Equal(2, loads);
    }

    [Fact]
    public void Deeds_are_counted_and_remembered()
    {
        const string STAT = nameof(StatName.HIGHEST_MONSTER_LEVEL_KILLED);
        double Seen() => _play.Get<StatsModel>().GetStat(STAT)?.value ?? 0;
        void Kill(int level) => _play.Change(world => _play.Server.Get<StatBook>().Reach(world.Table<ResourceRow>().All.First().Owner, STAT, level));
        _play.PlayUntilCity();
        Kill(3);
        _play.Until(() => Seen() == 3, "counted");
        // A lower level must not replace the record of 3, neither now nor in the state that is
        // loaded after the restart.
        Kill(2);
        _play.RestartGame();
        _play.PlayUntilCity();
        Assert.Equal(3, Seen());
    }

    void SetGold(double amount) => _play.Change(world =>
    {
        var resources = world.Table<ResourceRow>();
        // `ToArray` takes a copy of the rows, since the loop edits the table that it reads from.
        foreach (var row in resources.All.Where(r => r.Key == GOLD).ToArray())
        {
            row.Amount = amount;
            resources.Edit(row);
        }
    });

    string ShownGold() => _play.Rig.Find<UiTopBar>("Top bar").GetResourceTextField(UiResourceType.Gold)!.Value;
}
