/*
 * Plays the list of marches beside the city, the march card on the map, the obelisk's shield
 * dialog and the watchtower through a simulated client that talks to a running server. The
 * constructor brings the client into the city, which the tests need before they touch UiView. A
 * test then prepares the world by commands or by changes inside the server, clicks as a player
 * would, and waits for a condition before its next step. Send puts an army on its way without the
 * setup dialog, and OpenList shows the result. Where a race is tested, an answer is held back or
 * lost before the click that asks for it.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Marches;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the list of marches beside the city.</summary>
public sealed class MarchListTests : IDisposable
{
    /// <summary>
    /// SPEARS is both the garrison that Send sets and the army that it sends, so the whole garrison
    /// leaves, and a homecoming without losses shows as 50 again.
    /// </summary>
    const int SPEARS = 50, OBELISK = 5;
    /// <summary>
    /// GUARDIAN serves twice: as the guardian whom Send looks up among the player's own, and as the
    /// kind of beast that is placed around the city in the test of the chosen level.
    /// </summary>
    const string SPEED_UP = "ITEM_MARCH_SPEEDUP_50", GUARDIAN = "MONSTER_HEALER_TREE";

    readonly PlayRig _play = new();

    /// <summary>
    /// xUnit creates an instance for each test case, so each of them starts in the city with a rig
    /// of its own.
    /// </summary>
    public MarchListTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Looked up on each use, so that nothing from before a Reload is kept.
    /// </summary>
    static IUiLogicData Data => UiView.Data;
    /// <summary>
    /// Counts the troops at home only; those on a march are missing until they return.
    /// </summary>
    static int Spears => Data.TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER);
    UiMarchesDialog Screen => _play.Seen<UiMarchesDialog>();

    /// <summary>
    /// The item and the guardian are given before the army leaves, because Send reads the
    /// guardian's id when it sends, and the speed-up must be in the inventory when Use is clicked.
    /// </summary>
    [Fact]
    public void A_hunt_is_followed_hurried_called_back_and_comes_home()
    {
        _play.Command("items/add", new Req.ItemBuy { itemId = SPEED_UP, amount = 1 });
        _play.Command("guardians/give", ("guardianId", GUARDIAN), ("level", 3), ("evolution", 1));
        SendHunt();
        OpenList();
        Assert.True(_play.Sees("Beast hunt") && _play.Sees($"{SPEARS}"));

        long march = Screen.m_list.ChosenEntry!.MarchId;
        // Read before the item is used, as the yardstick for its effect. With 60 seconds left, the
        // wait below asks for 30 or less within 5 seconds, while the passing of time alone would
        // only get to 55.
        uint before = Data.ExtendedMarchDataProvider.GetRemainingMarchDuration(march);
        _play.Click("Speed up");
        _play.WaitFor(DialogType.Inventory);
        UiView.SelectionModel.ClearSelectedEntity();            // as the map does a moment after a march has turned back
        _play.Click("Use");
        _play.RunUntil(() => Data.ExtendedMarchDataProvider.GetRemainingMarchDuration(march) <= before / 2, seconds: 5, "faster");
        OpenList();
        _play.Click("Details");
        _play.Until(() => _play.Sees("March details") && _play.Sees("River spears"), "told who marches");
        Assert.True(_play.Sees("Level 3, star 2"));
        // The details lie over the list, so they have to go before its button can be clicked.
        UiView.OverlayStack!.PopAll();

        _play.Click("Call back");
        _play.Until(() => _play.Sees("Returning home"), "on the way home");
        Assert.False(_play.Sees("Call back"));
        _play.RunUntil(() => _play.Sees("No marches. Your troops enjoy the sun."), seconds: 120, "home again");
        _play.Until(() => _play.Sees("Your troops are home again."), "told so");
        Assert.Equal(SPEARS, Spears);
    }

    /// <summary>
    /// Covers two ways to fail: first the request gets lost, then the server says no. In both cases
    /// the hunt must still be listed.
    /// </summary>
    [Fact]
    public void A_lost_or_refused_recall_leaves_the_march_in_the_list()
    {
        SendHunt();
        OpenList();
        _play.LoseNext("march/recall");
        _play.Click("Call back");
        // Checked without a wait after the click, so the button has to turn busy by the click
        // itself and not by an answer.
        Assert.True(Screen.m_recallButton.Get<ButtonPart>()!.Busy);
        _play.Until(() => !Screen.m_recallButton.Get<ButtonPart>()!.Busy, "told that nothing came of it");
        Assert.True(_play.Sees("Beast hunt"));
        _play.Click("OK");
        // The second half waits for an OK as well, and would be satisfied by this first message if
        // it were still open.
        _play.Until(() => !_play.Sees("OK"), "through with the message");

        // Changes the march in the server's table only. The client still offers to call it back,
        // so the request meets a march that is already returning and is refused. Single holds
        // because this one hunt is the only march in the world.
        _play.Change(world => world.Table<MarchRow>().Edit(world.Table<MarchRow>().All.Single()).Stage = MarchStage.Returning);
        _play.Click("Call back");
        _play.Until(() => _play.Sees("OK"), "told of the refusal");
        Assert.True(_play.Sees("Beast hunt"));
    }

    [Fact]
    public void A_march_that_comes_home_before_the_answer_to_its_recall_is_gone_for_good()
    {
        SendHunt();
        OpenList();
        // Holds back the answer, not the request: the server carries out the recall, and the army
        // gets home while the client is still waiting.
        var late = _play.DelayAnswer("march/recall");
        _play.Click("Call back");
        _play.RunUntil(() => _play.Sees("No marches. Your troops enjoy the sun."), seconds: 14, "home again");
        late.SetResult();
        // Gives the late answer time to arrive. Without this second the check would see the list
        // as it was before the answer, and prove nothing.
        _play.Run(1);
        Assert.True(_play.Sees("No marches. Your troops enjoy the sun."));
    }

    [Fact]
    public void An_attack_is_announced_and_can_be_ignored()
    {
        _play.Command("march/attack_me", ("seconds", 200));
        _play.Until(() => _play.Sees("Enemies are coming!"), "warned");
        _play.Click("Look at the marches");
        _play.WaitFor(DialogType.Marches);
        Assert.True(_play.Sees("Enemy attack!") && _play.Sees("Ignore"));
        Assert.NotEqual(0, Data.IncomingReportsDataProvider.GetEarliestIncomingAttackTime());
        _play.Click("Ignore");
        _play.Until(() => !_play.Sees("Ignore"), "ignoring it");
        // Ignoring takes the attack out of the warning time, where 0 means that none is expected.
        // The attack itself goes on until its 200 seconds are over, which the limit of 250 below
        // covers.
        Assert.Equal(0, Data.IncomingReportsDataProvider.GetEarliestIncomingAttackTime());
        _play.RunUntil(() => !_play.Sees("Enemy attack!"), seconds: 250, "over");
    }

    [Fact]
    public void Whoever_has_a_shield_against_the_attack_is_told_so_instead_of_being_asked_to_buy_energy()
    {
        // With only 3 energy, an attempt to pay for a shield would end in an offer to buy more.
        // The click must instead bring a message and leave the list of marches in front.
        _play.Change(world => world.Table<ResourceRow>().Edit(2, "ResourceName_ENERGY")!.Amount = 3);
        // The amount was written straight into the server's table, so the client has to load the
        // game again to know it.
        _play.Reload();
        _play.Command("march/attack_me", ("seconds", 200));
        OpenList();
        _play.Click("Shield active");
        _play.Until(() => _play.Sees("OK"), "told how long it lasts");
        Assert.Equal(DialogType.Marches, UiView.DialogManager!.GetCurrentDialogType());

        long player = _play.PlayerId;
        _play.Change(_ => _play.Server.Get<CityBook>().Shield(player, 100));
        _play.Reload();
        OpenList();
        _play.Click("Shield");
        _play.WaitFor(DialogType.Inventory);
    }

    /// <summary>
    /// From the city the click must also lead to the map; on the map it only has to find the march.
    /// DialogType.Invalid at the end means that no dialog is open.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_march_is_followed_over_the_map(bool startsOnMap)
    {
        SendHunt();
        if (startsOnMap) new MapPlayer(_play).Enter();
        OpenList();
        _play.Click("Show on map");
        _play.WaitFor(DialogType.MarchInfo);
        Assert.True(_play.Sees("Beast hunt") && _play.Sees("Speed up"));
        _play.Click("Call back");
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void The_overview_opens_although_a_march_is_being_looked_for()
    {
        SendHunt();
        var map = new MapPlayer(_play);
        // Picks the far side of the map: a home at x = 400 leads to 60, one at x = 100 to 580, so
        // at least 260 columns lie between. The march is then out of view and has to be asked for.
        map.FlyTo(new(map.Home.x > 320 ? 60 : 580, 500));
        OpenList();
        // Keeps the search for the march unfinished while Overview is clicked. The answer is
        // released only after that click, and must not stop the overview from opening.
        var late = _play.Delay("map/get");
        _play.Click("Show on map");
        _play.Run(0.5);
        _play.Click("Overview");
        _play.Run(0.1);
        late.SetResult();
        _play.Until(() => _play.Application.OnStrategicMap, "in the overview");
    }

    /// <summary>
    /// Opening the speed-ups in the city selects the march. That selection must not make the map
    /// take its first click for a repeated one and leave the card closed.
    /// </summary>
    [Fact]
    public void A_march_that_was_looked_at_in_the_city_is_selected_by_the_first_click_on_the_map()
    {
        SendHunt();
        OpenList();
        long march = Screen.m_list.ChosenEntry!.MarchId;
        _play.Click("Speed up");
        _play.WaitFor(DialogType.Inventory);
        UiView.DialogManager!.CloseAll(immediate: false);
        new MapPlayer(_play).Enter();

        // Takes the place of a click on the army, which moves across the screen.
        _play.Get<WmTriggerMarchEntitySelectedSignal>().Dispatch(march);

        _play.WaitFor(DialogType.MarchInfo);
    }

    [Fact]
    public void The_speed_ups_close_when_the_march_turns_back()
    {
        SendHunt();
        OpenList();
        _play.Click("Speed up");
        _play.WaitFor(DialogType.Inventory);
        long player = _play.PlayerId;
        // GoHome gets the push, so the client is told of the turn, unlike after an edit of the
        // table. The inventory then has to give way to the list by itself.
        _play.Let(push => _play.Server.Get<MarchCourse>().GoHome(_play.Server.Get<MarchBook>().Of(player).Single(), push));
        _play.WaitFor(DialogType.Marches);
        Assert.True(_play.Sees("Returning home"));
    }

    [Fact]
    public void An_attack_keeps_the_shield_down_until_it_is_called_back()
    {
        Send(WmEntityType.City, thing => thing.Kind == MapThingKind.BotCity);
        _play.ClickBuilding(OBELISK);
        _play.WaitFor(DialogType.Building);
        _play.Until(() => _play.Sees("1 attack under way"), "told what keeps the shield down");
        _play.Click("Call back");
        _play.Until(() => !_play.Sees("1 attack under way"), "free to raise it");
    }

    [Fact]
    public void The_watchtower_leads_to_a_beast_whatever_it_listed_last_and_lists_all_of_a_level()
    {
        // Pretends that the watchtower listed farming grounds last; Hunt beasts has to override
        // that.
        UiView.SelectionModel.SelectedWatchtowerMode = WmEntityType.FarmingGround;
        OpenList();
        _play.Click("Hunt beasts");
        _play.WaitFor(DialogType.Watchtower);
        _play.Until(() => Beasts.Length == 1, "offered the first beast for a beginner");
        var next = _play.Seen<UiAffairsProposedTargetsFilter>().m_btLevelRight;
        // The button must stay under the pointer although the level's text and the list change, or
        // a second click in the same place would miss it.
        var place = TestRig.PointOf(next);
        _play.Rig.Click(next);
        _play.Run(1);
        Assert.Equal(place, TestRig.PointOf(next));         // for the second click
        Assert.True(Beasts.Length > 1);
        _play.Rig.Click(Beasts[0]);
        _play.WaitFor(DialogType.Monster);
    }

    [Fact]
    public void The_watchtower_opens_at_its_first_target()
    {
        UiView.SelectionModel.SelectedWatchtowerMode = WmEntityType.FarmingGround;
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        var list = _play.Seen<UiAffairsProposedTargetsList>();
        // Lifts the limit of entries so that the list outgrows its window and can be scrolled at
        // all; NotifyDirty makes it fill again with the new limit.
        list.m_filter.m_maxEntryCountPerLevel = int.MaxValue;
        list.NotifyDirty();
        _play.Until(() => Beasts.Length > 9, "offered more than fit in");
        _play.Run(0.5);
        list.m_scrollView.VerticalPosition = 0;
        _play.Run(0.5);
        // Makes sure that the list really stays at its end, position 0. Otherwise the final check
        // for position 1, the first target, could pass without any reset.
        Assert.Equal(0, list.m_scrollView.VerticalPosition, 0.01f);
        UiView.DialogManager!.GoBack();
        _play.Run(1);
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        _play.Run(1);
        Assert.Equal(1, list.m_scrollView.VerticalPosition, 0.01f);
    }

    [Fact]
    public void A_beast_that_falls_leaves_the_open_watchtower()
    {
        // Find asks the server, so the map need not be open. The nearest beast of level 1 is the
        // one that the watchtower offers a beginner.
        long nearest = new MapPlayer(_play).Find(thing => thing is { Kind: MapThingKind.Monster, Level: 1 }).Id;
        Send(WmEntityType.Monster, thing => thing.Id == nearest);
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        var prey = Assert.Single(Beasts).m_place.Value;
        // The length is checked too, because All is true for an empty array, and a list that is
        // just being refilled would pass.
        _play.RunUntil(() => Beasts.Length > 0 && Beasts.All(beast => beast.m_place.Value != prey), seconds: 120, "offered other beasts");
    }

    /// <summary>With each stronger beast that the player slays, the weakest level leaves the list.</summary>
    [Fact]
    public void The_watchtower_keeps_the_chosen_level_when_other_levels_come_and_go()
    {
        var home = Data.CityDataProvider.PlayerCityPosition;
        long player = _play.PlayerId;
        _play.Let(_ =>
        {
            var map = _play.Server.Get<MapBook>();
            // First looks for a free tile anew in each round, after the beast before it was added,
            // so no two of the four share a tile.
            foreach (int level in new[] { 1, 2, 3, 4 })
                map.Add(_play.Server.Get<Wildlife>().Monster(GUARDIAN, level), new Tile(home.x, home.y).Around(20).Tiles().First(map.IsFree));
            _play.Server.Get<StatBook>().Set(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED, 2);
        });
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        var filter = _play.Seen<UiAffairsProposedTargetsFilter>();
        _play.Until(() => Beasts.Length > 0, "offered beasts");
        _play.Rig.Click(filter.m_btLevelRight);
        _play.Rig.Click(filter.m_btLevelRight);
        Assert.Equal("Level 2", filter.m_level.Value);
        int before = Beasts.Length;

        // If the filter remembered a position instead of a level, the choice would slip: in 1, 2,
        // 3 the second is level 2, but once 1 has left, the second is level 3.
        _play.Let(_ => _play.Server.Get<StatBook>().Set(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED, 3));
        SendHunt();
        // Nothing is supposed to change, so there is no condition to wait for, only time to let a
        // wrong change show.
        _play.Run(2);
        Assert.Equal(("Level 2", before), (filter.m_level.Value, Beasts.Length));
    }

    /// <summary>The lost question is repeated after a second. An answer without targets empties the lists of all kinds.</summary>
    [Fact]
    public void A_search_for_dungeons_that_finds_none_leaves_the_watchtowers_list_of_beasts()
    {
        var city = Data.CityDataProvider.PlayerCityPosition;
        _play.Change(_ =>
        {
            var map = _play.Server.Get<MapBook>();
            // ToArray completes the search before the first removal, so the map is not changed
            // while it is being read.
            foreach (var dungeon in map.ThingsIn(new Tile(city.x, city.y).Around(120)).Where(thing => thing.Kind == MapThingKind.Dungeon).ToArray())
                map.Remove(dungeon);
        });
        UiView.SelectionModel.SelectedWatchtowerMode = WmEntityType.Dungeon;
        // The first question, about dungeons, gets lost. By the time it is repeated, beasts are
        // chosen, so its empty answer arrives in the wrong mode; the three seconds below leave
        // room for that.
        _play.LoseNext("watchtower/hunt");
        DialogType.Watchtower.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Watchtower);
        Choose(UiActionButtonType.WatchtowerModeMonsters);
        _play.Run(3);
        Assert.NotEmpty(Beasts);

        var filter = _play.Seen<UiAffairsProposedTargetsFilter>();
        _play.Rig.Click(filter.m_btLevelRight);
        string level = filter.m_level.Value;
        Choose(UiActionButtonType.WatchtowerModeDungeons);
        _play.Until(() => Beasts.Length == 0, "told that there are no dungeons");
        Choose(UiActionButtonType.WatchtowerModeMonsters);
        _play.Until(() => Beasts.Length > 0, "offered beasts again");
        Assert.Equal(level, filter.m_level.Value);

        void Choose(UiActionButtonType kind) => _play.Rig.Click(UiView.ActionBar!.GetButton(kind)!);
    }

    /// <summary>
    /// Holds the visible entries of whatever mode the watchtower is in, so it is also what shows
    /// that there are no dungeons. Entries that are switched off are left out.
    /// </summary>
    UiAffairsProposedTargetsListEntry[] Beasts =>
        [.. _play.Rig.FindAll<UiAffairsProposedTargetsListEntry>().Where(entry => entry.SceneObject.ActiveInHierarchy)];

    /// <summary>
    /// Goes back to the city first, because the floater is clicked there; so it can be called from
    /// the map or with another dialog open.
    /// </summary>
    void OpenList()
    {
        _play.LookAtCity();
        _play.Rig.Click(_play.Seen<UiMarchesFloater>());
        _play.WaitFor(DialogType.Marches);
    }

    void SendHunt() => Send(WmEntityType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });

    /// <summary>Selects the farthest target, so that there is time for some clicks.</summary>
    void Send(WmEntityType target, Func<MapThingRow, bool> isTarget)
    {
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = TroopId_TROOP_T1_DAMAGER, amount = SPEARS }] });
        var city = Data.CityDataProvider.PlayerCityPosition;
        var home = new Tile(city.x, city.y);
        // Searches the sector of the player's city. At least one target must match, or the test
        // ends here with an exception. If the condition fits a single object, as with a given id,
        // the distance does not matter.
        long id = _play.Ask(_ => _play.Server.Get<MapBook>().ThingsIn(MapSector.Of(home).Area)
            .Where(isTarget).MaxBy(thing => thing.Tile.DistanceTo(home))!.Id);
        var troops = new Dictionary<Shr.TroopId, int> { [TroopId_TROOP_T1_DAMAGER] = SPEARS };
        long guardian = Data.GuardianDataProvider.GetUniqueIdOwn(GUARDIAN);
        bool isSent = false;
        // Gives the order directly, without the setup dialog. The wait for the callback below
        // ensures that callers find the march under way.
        _play.Get<Model.Marches.MarchOrders>().Send(
            march => march.SendArmy(id, troops, guardian, target, shield: true, 0, UiResourceType.Invalid, UiMarchType.Invalid), () => isSent = true);
        _play.Until(() => isSent, "sent");
    }
}
