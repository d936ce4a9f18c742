/*
 * Runs orders of the city while their requests are refused, cut off, held back or answered too
 * late. The table s_deeds describes an order as data: its address, the dialog that must stay open,
 * how to prepare and give it, and how to tell that it is done; the three theories take their cases
 * from it. Disturb catches the next request to an address, and _disturbed lets a test wait until
 * that request has reached the server. Except for the test of ended sessions, each one finishes
 * with Compare, which checks the client's buildings, stocks and items against the server's.
 */
using Microsoft.AspNetCore.Http;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Items;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// <summary>Tests refused and lost responses: no dialog may close for a task that has not started, no control may stay locked, and nothing
/// may be paid without a result.</summary>
public sealed class AnswerTests : IDisposable
{
    /// <summary>
    /// These are slots of the city. PLACE must be empty at the start, because "build" and "move"
    /// count as done once a building stands there.
    /// </summary>
    const int PALACE = 1, FARM = 25, PLACE = 26;
    const string HOURGLASS = "ITEM_SPEEDUP_300";

    /// <summary>
    /// Pairs the client's type of a resource with the server's, so that Compare can read the same
    /// stock on both sides. A resource that is not listed is not compared.
    /// </summary>
    static readonly (UiResourceType Shown, Shr.ResourceName Kept)[] s_stocks =
    [
        (UiResourceType.Gold, Shr.ResourceName.ResourceName_GOLD), (UiResourceType.Brick, Shr.ResourceName.ResourceName_BRICK),
        (UiResourceType.Food, Shr.ResourceName.ResourceName_FOOD), (UiResourceType.Ankh, Shr.ResourceName.ResourceName_ANKHS),
    ];

    readonly PlayRig _play = new();

    /// <param name="Stays">The dialog that stays open until the response arrives.</param>
    record Deed(string Address, DialogType Stays, Action<AnswerTests> Prepare, Action<AnswerTests> Do, Func<AnswerTests, bool> IsDone);

    /// <summary>
    /// The keys are also the names of the theory cases. The table is static, so the delegates
    /// receive the test instance that owns the rig. IsDone must be false after Prepare, or the
    /// checks for an order without effect would fail at once. Quick work can end between two looks,
    /// which is why "upgrade" accepts both the running state and level 2. DialogType.Invalid stands
    /// for no open dialog.
    /// </summary>
    static readonly Dictionary<string, Deed> s_deeds = new()
    {
        ["build"] = new("buildings/create", DialogType.CreateBuilding, t => t.Choose(PLACE, DialogType.CreateBuilding),
            t => t.Click(t.Offer.m_buyButton), t => t.At(PLACE) != null),
        ["upgrade"] = new("buildings/upgrade", DialogType.Upgrade, t => t.OpenUpgrade(FARM), t => t.Click(t.Offer.m_buyButton),
            t => t.At(FARM) is { level: 2 } or { cityBuildingState: CityBuildingState_UPGRADING }),
        ["finish at once"] = new("buildings/upgrade", DialogType.Upgrade, t => t.OpenUpgrade(FARM),
            t => t.Click(t.Offer.m_instantButton), t => t.At(FARM)!.level == 2),
        ["hurry"] = new("items/use", DialogType.Inventory, t => t.OpenHourglasses(),
            t => t.Click(t.Row(HOURGLASS).m_btUse), t => t.At(FARM)!.levelChange?.doneAt < t._end),
        ["move"] = new("buildings/move", DialogType.Invalid, t => t.BeginMove(),
            t => t._play.ClickBuilding(PLACE), t => t.At(PLACE) != null && t.At(FARM) == null),
        ["tear down"] = new("buildings/destruct", DialogType.ProductionInfo,
            t => t.Choose(FARM, DialogType.ProductionInfo, UiActionButtonType.DestroyBuilding), t => t._play.Click("Yes"),
            t => t.At(FARM) is null or { cityBuildingState: CityBuildingState_DESTRUCTING }),
        ["stop"] = new("buildings/cancel", DialogType.Upgrading, t => t.AskToStop(), t => t._play.Click("Yes"),
            t => t.At(PALACE) is { level: 1, levelChange: null }),
    };

    /// <summary>
    /// When the farm's work was due to end before the speed-up. OpenHourglasses sets it, and
    /// "hurry" is done once doneAt is earlier. The work must still be running then, since a missing
    /// levelChange makes that comparison false.
    /// </summary>
    long _end;

    public AnswerTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    public static TheoryData<string> Deeds => [.. s_deeds.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void Nothing_happens_before_the_server_says_so(string name)
    {
        var deed = s_deeds[name];
        // Refused first, then lost, and after the loop held back: one city goes through Prepare
        // three times, so Prepare must also work on what an earlier round has left.
        foreach (bool isRefused in new[] { true, false })
        {
            deed.Prepare(this);
            // Has to be set before the order is given, or the request could pass undisturbed. The
            // returned count is what the wait below compares with.
            int answers = Disturb(deed.Address, http => isRefused ? Refuse(http) : Lose(http));
            deed.Do(this);
            _play.Until(() => _disturbed > answers, "asked");
            // Gives a wrong reaction time to show, such as a dialog that closes although nothing
            // has started.
            _play.Run(2);
            // A message is not demanded here, but an open one has to go before the next round
            // clicks in the city.
            if (_play.Sees("OK")) _play.Click("OK");
            Assert.Equal((deed.Stays, false), (Open, deed.IsDone(this)));
            Compare();
            _play.LookAtCity();
        }
        deed.Prepare(this);
        var late = new TaskCompletionSource();
        // Returning false leaves the request to the server's normal handling, so the work is not
        // done before late is set.
        Disturb(deed.Address, async _ =>
        {
            await _play.HoldBack(late.Task);
            return false;
        });
        deed.Do(this);
        _play.Run(3);
        Assert.Equal((deed.Stays, false), (Open, deed.IsDone(this)));
        // The other dialogs have no offer to look at. Both buttons have to be busy, since either
        // of them could order the same work a second time.
        if (deed.Stays is DialogType.Upgrade or DialogType.CreateBuilding) Assert.True(Offer.m_buyButton.m_look.Busy && Offer.m_instantButton.m_look.Busy);
        late.SetResult();
        _play.Until(() => deed.IsDone(this), "done in the end");
        _play.Run(1);
        Compare();
    }

    [Theory]
    [MemberData(nameof(Deeds))]
    public void Work_whose_answer_got_lost_is_seen_all_the_same(string name)
    {
        var deed = s_deeds[name];
        deed.Prepare(this);
        // Here the server does the work and the answer alone is lost, whereas Lose ends the
        // request before anything is done.
        _play.LoseAnswer(deed.Address);
        deed.Do(this);
        _play.Until(() => deed.IsDone(this), "heard of");
        _play.Run(1);
        Compare();
    }

    [Theory]
    [InlineData("build")]
    [InlineData("upgrade")]
    [InlineData("tear down")]
    public void Work_that_has_ended_before_its_answer_comes_stays_ended(string name)
    {
        var deed = s_deeds[name];
        deed.Prepare(this);
        // The order takes effect at once and its answer waits for late, so the client must hear of
        // the work in another way.
        var late = _play.DelayAnswer(deed.Address);
        deed.Do(this);
        _play.RunUntil(() => deed.IsDone(this), seconds: 12, "ended");
        late.SetResult();
        _play.Run(1);
        // An answer from the time of the order must not bring the ended work back, so no building
        // may be busy after it.
        Assert.Equal(0, _play.Get<BuildingsModel>().GetNonIdleCount());
        Assert.False(Open == DialogType.CreateBuilding || _play.Get<BuildingOrders>().IsPending(FARM));
        Compare();
    }

    [Fact]
    public void Work_that_is_ordered_after_the_session_has_ended_begins_all_the_same()
    {
        OpenUpgrade(FARM);
        _play.Server.EndAllSessions();
        Offer.m_buyButton.m_button.PerformClick();       // before the client notices, which takes no clicks while it connects again
        _play.RunUntil(() => s_deeds["upgrade"].IsDone(this), seconds: 5, "begun");
        Assert.False(_play.Sees("No answer"));
    }

    [Fact]
    public void Two_purchases_in_quick_succession_both_wait_visibly_and_both_arrive_once()
    {
        string[] items = ["ITEM_SPEEDUP_900", "ITEM_SPEEDUP_1800"];
        _play.Run(1);
        foreach (var action in new[] { UiActionButtonType.Inventory, UiActionButtonType.InventoryCategorySpeedUps })
        {
            Click(UiView.ActionBar!.GetButton(action)!);
            _play.WaitFor(DialogType.Inventory);
        }
        var buttons = Array.ConvertAll(items, item => Row(item).m_btInstant);
        var late = new TaskCompletionSource();
        // Holds back the first purchase only, as Disturb acts once; both buttons have to look busy
        // all the same.
        Disturb("items/buy", async _ =>
        {
            await _play.HoldBack(late.Task);
            return false;
        });

        // Clicks first, second, first, second. The repeated clicks meet buttons that are waiting
        // and must not buy again, which the expected amounts of 1 and 1 prove.
        foreach (var button in buttons.Concat(buttons))
        {
            Click(button);
            _play.Run(0.2);
        }
        Assert.All(buttons, button => Assert.True(button.m_look.Busy));

        late.SetResult();
        _play.Until(() => !buttons.Any(button => button.m_look.Busy), "answered");
        _play.Run(1);
        Assert.Equal([1, 1], items.Select(item => _play.Get<ItemsModel>().GetItem(item)?.amount));
        Compare();
    }

    /// <summary>
    /// Number of requests disturbed so far. The server's request handling writes it while the test
    /// reads it, hence the interlocked exchange in Disturb.
    /// </summary>
    int _disturbed;

    /// <summary>Affects only the next request to this address.</summary>
    int Disturb(string address, Func<HttpContext, Task<bool>> disturb)
    {
        int before = _disturbed;
        // With before = 2, the first matching request turns 2 into 3, gets 2 back and is
        // disturbed; a second one finds 3 and passes. The path is compared first, so requests to
        // other addresses do not use up the single shot.
        _play.Server.Disturb = http => http.Request.Path.Value!.EndsWith(address) && Interlocked.CompareExchange(ref _disturbed, before + 1, before) == before
            ? disturb(http)
            : Task.FromResult(false);
        return before;
    }

    /// <summary>
    /// The HTTP status stays at its default of 200, so the header and the body alone tell the
    /// client that it was refused. Returning true marks the request as dealt with, and the work is
    /// not done.
    /// </summary>
    static async Task<bool> Refuse(HttpContext http)
    {
        var refusal = new Resp.GameError { errorGroup = 3, errorCode = 1008 };
        http.Response.Headers["X-PROTOBUF-MESSAGE"] = refusal.WireName;
        await http.Response.Body.WriteAsync(refusal.ToBytes());
        return true;
    }

    static Task<bool> Lose(HttpContext http)
    {
        http.Abort();
        return Task.FromResult(true);
    }

    /// <summary>Asserts that the client's state equals the server's.</summary>
    void Compare()
    {
        // Reads everything in a single Ask, so the three results belong to the same state of the
        // server. Stocks are calculated for world.Now.
        var (buildings, stocks, items) = _play.Ask(world => (
            world.Table<BuildingRow>().All.OrderBy(b => b.Slot).Select(b => (b.Slot, b.Level, b.State, b.DoneAt)).ToArray(),
            s_stocks.Select(s => world.Table<ResourceRow>().All.First(r => r.Key == s.Kept.ToString()).Stock.At(world.Now, s.Shown == UiResourceType.Ankh))
                .ToArray(),
            world.Table<ItemRow>().All.ToDictionary(i => i.Key, i => i.Amount)));
        // The server keeps 0 as the end of an idle building, so the client's missing levelChange
        // is turned into 0 as well.
        Assert.Equal(buildings, buildings.Select(b => At(b.Slot)).Select(b => (b!.slotId, b.level, b.cityBuildingState, b.levelChange?.doneAt ?? 0)));
        // A stock can move between the two readings, hence the tolerance of 2.
        foreach (var ((shown, _), kept) in s_stocks.Zip(stocks)) Assert.Equal(kept, UiView.Data.CityResourcesDataProvider.GetValue(shown), tolerance: 2);
        // An item that the client does not know counts as 0, which matches a row that the server
        // keeps with nothing left in it.
        foreach (var (item, amount) in items) Assert.Equal(amount, _play.Get<ItemsModel>().GetItem(item)?.amount ?? 0);
    }

    static DialogType Open => UiView.DialogManager!.GetCurrentDialogType();
    Resp.Building? At(int slot) => _play.Get<BuildingsModel>().GetBySlotId(slot);
    UiBuildingOffer Offer => _play.Seen<UiBuildingOffer>();
    /// <summary>
    /// Hidden rows are skipped, and First throws if the item is not on display, so the inventory
    /// must be open at a category that shows it.
    /// </summary>
    UiInventoryItemEntry Row(string item) => _play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.SceneObject.ActiveInHierarchy && row.ItemId == item);

    void Click(Component button) => _play.Rig.Click(button);

    void Choose(int slot, DialogType dialog, UiActionButtonType action = UiActionButtonType.Invalid)
    {
        _play.ClickBuilding(slot);
        _play.WaitFor(dialog);
        if (action != UiActionButtonType.Invalid) _play.ClickAction(action);
    }

    void OpenUpgrade(int slot)
    {
        _play.ClickBuilding(slot);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
    }

    /// <summary>
    /// Ends with the farm picked up in the city; the click on PLACE that completes the move belongs
    /// to the deed.
    /// </summary>
    void BeginMove()
    {
        Choose(FARM, DialogType.ProductionInfo, UiActionButtonType.MoveBuilding);
        _play.LookAtCity();
        _play.ClickBuilding(FARM);
    }

    void OpenHourglasses()
    {
        // WorkAt restarts the game, so it is used only if the farm is idle. Work left from an
        // earlier round is taken as it is, and _end is read afterwards in both cases.
        if (At(FARM)!.levelChange == null) WorkAt(FARM);
        _end = At(FARM)!.levelChange!.doneAt;
        Choose(FARM, DialogType.Upgrading);
        Click(_play.Seen<UiBuildingProgress>().m_btSpeedUp);
        _play.WaitFor(DialogType.Inventory);
    }

    /// <summary>
    /// Stops at the question, which the deed answers with "Yes".
    /// </summary>
    void AskToStop()
    {
        if (At(PALACE)!.levelChange == null) WorkAt(PALACE);
        Choose(PALACE, DialogType.Upgrading);
        Click(_play.Seen<UiBuildingProgress>().m_btCancel);
    }

    /// <summary>Starts a task that is long enough for one speed-up, but not for two.</summary>
    void WorkAt(int slot)
    {
        _play.Change(world =>
        {
            var building = world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(b => b.Slot == slot));
            building.State = CityBuildingState_UPGRADING;
            building.StartedAt = world.Now;
            // The hourglass takes off 300 seconds, which leaves 290 of the 590. The building is
            // therefore still at work when "hurry" compares the two ends.
            building.DoneAt = world.Now + 590;
            building.Queue = 1;
        });
        // The row was changed without an order, so the client learns of it by starting again and
        // loading the city.
        _play.RestartGame();
        _play.PlayUntilCity();
    }
}
