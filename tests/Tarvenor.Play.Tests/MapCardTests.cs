/*
 * Plays the game through its map screen and checks the card that opens for monsters, shrines,
 * farming grounds, dungeons and cities. xUnit builds a new instance for each test case, so each
 * starts with its own rig, which is played up to the city and then taken onto the map. Tests act
 * through clicks and commands, or change the server's books directly inside `Let` and `Ask`. They
 * then run the game on with `Run`, `Until` or `WaitFor` before they check what the client shows.
 * The helpers at the end open an ally's city, count shared monsters on the server and step back
 * one dialog.
 */
using Tarvenor.Core;
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Dungeons;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Screens.Mails;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Screens.Spies;
using Tarvenor.Ui.Screens.Trades;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.Ui.Widgets.Troops;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Play.Tests;

/// <summary>Clicks each kind of object on the map and checks its card.</summary>
public sealed class MapCardTests : IDisposable
{
    readonly PlayRig _play = new();
    /// <summary>
    /// Built in the constructor rather than here, because it needs a rig that has already reached
    /// the city.
    /// </summary>
    readonly MapPlayer _map;

    public MapCardTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
        _map.Enter();
    }

    /// <summary>
    /// Runs after each test case, whatever state the game is in by then, so a test may end with
    /// dialogs or overlays still open.
    /// </summary>
    public void Dispose() => _play.Dispose();

    /// <param name="fromMap">Whether the goods are for the selected city, or for a member who was chosen in the alliance's list since.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_sends_goods_is_told_when_the_city_has_moved_away(bool fromMap)
    {
        // `tile` is where the city stood at this moment. It isn't updated by the move below, which
        // uses it only as the centre of the search for a new place.
        var (friend, tile) = OpenFriendsCity();
        var map = _play.Server.Get<MapBook>();
        if (fromMap)
        {
            _play.Click("Send goods");
        }
        else
        {
            // Closes the city's card, so that the trade overlay pushed next gets its target from
            // the friend's id alone and not from a selection on the map.
            DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceMembers), closeOthers: true);
            _play.Until(() => _play.Sees("Newcomer"), "shown the members");
            UiView.OverlayStack!.Push(OverlayType.Trade, new TradeContext((int)friend));
        }
        _play.Until(() => UiView.OverlayStack!.IsOpen(OverlayType.Trade), "asked how much");
        _play.Run(1);
        // Moves the city on the server while the overlay is open. The client has to learn of it by
        // itself during the run that follows.
        _play.Let(_ => map.MoveCity(friend, map.RandomFreeTile(tile.Around(20))!.Value));
        _play.Run(2);
        // From the map the expected pair is (false, true): the overlay closes and the message
        // appears. From the members' list it is (true, false), as goods meant for a member don't
        // depend on where the city stands.
        Assert.Equal((!fromMap, fromMap), (UiView.OverlayStack!.IsOpen(OverlayType.Trade), _play.Sees("Target gone")));
    }

    /// <summary>`Dispose` finds errors.</summary>
    [Fact]
    public void The_game_can_be_closed_while_goods_are_chosen()
    {
        // Nothing is asserted at the end: the test returns with the overlay still open, and
        // closing the game in that state is what is tried.
        OpenFriendsCity();
        _play.Click("Send goods");
        _play.Until(() => UiView.OverlayStack!.IsOpen(OverlayType.Trade), "asked how much");
    }

    [Fact]
    public void Monsters_offer_an_attack_only_at_the_next_level_and_the_guide_leads_back_to_the_card()
    {
        var weak = _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        Assert.True(_play.Sees(UiTextTools.GetMonsterName(weak.Type)) && _play.Sees("Level 1") && _play.Sees("100%"));
        Assert.Equal(5, _play.Seen<UiPossibleLootList>().GetEntryCount());
        Assert.Equal(5, UiView.Data.StateModel.GetRequiredResource(UiResourceType.Stamina));

        _play.Rig.Click(_play.Seen<QuickGuideButton>());
        _play.Until(() => _play.Sees("Beasts") && _play.Sees("Bring me their material, and I will be yours!"), "told about beasts");
        // The guide was opened on top of the card, so one step back must show the same monster
        // again, with its attack button still usable.
        GoBack(DialogType.Monster);
        _play.Click("Attack");
        _play.WaitFor(DialogType.MarchSetup);
        GoBack(DialogType.Monster);
        // `DialogType.Invalid` stands for no open dialog. Leaving the last card must also clear
        // the selection on the map, which the next line checks.
        GoBack(DialogType.Invalid);
        Assert.False(UiView.SelectionModel.EntitySelected);

        // The march against level 1 was only prepared and never started, so every higher level is
        // still locked and its card points to the hunt instead.
        var strong = _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: > 1 });
        Assert.True(_play.Sees($"Level {strong.Level}") && _play.Sees("Hunt beasts"));
        Assert.False(_play.Sees("Attack"));
    }

    [Fact]
    public void Who_lives_too_far_away_to_help_is_told_so_before_he_chooses_an_army()
    {
        OpenFriendsCity(isFar: true);
        _play.Until(() => _play.Sees("Send troops"), "able to help");
        _play.Click("Send troops");
        // The refusal comes with the click itself. The city's card must still be the current
        // dialog, which shows that no march setup was opened.
        Assert.True(_play.Sees("Too far away"));
        Assert.Equal(DialogType.City, UiView.DialogManager!.GetCurrentDialogType());
    }

    [Fact]
    public void Members_of_an_alliance_share_a_monster_with_the_others()
    {
        _map.Open(DialogType.Monster, thing => thing.Kind == MapThingKind.Monster);
        // Has to be checked before the alliance is filled, because the share button appears only
        // for members.
        Assert.False(_play.Seen<UiShareButton>().m_button.SceneObject.ActiveSelf);
        _play.Command("alliance/fill", ("members", 1));
        // Waits for the chat as well as the button, since the first share is meant to go out over
        // a live connection.
        _play.Until(() => _play.Seen<UiShareButton>().m_button.SceneObject.ActiveSelf && _play.Application.IsChatConnected, "able to share");

        _play.Rig.Click(_play.Seen<UiShareButton>().m_button);
        _play.Until(() => CountShared() == 1, "heard by the alliance");

        _play.Run(6);
        _play.Server.CutChat();
        // The client must have noticed the cut before the second click, or that share wouldn't be
        // made while offline.
        _play.Until(() => !_play.Application.IsChatConnected, "cut");
        _play.Rig.Click(_play.Seen<UiShareButton>().m_button);
        // The first line still counts, so 2 means that the share made while offline has reached
        // the server after the chat came back.
        _play.Until(() => CountShared() == 2, "heard once the chat is back");
    }

    [Fact]
    public void A_shrine_names_the_guardian_that_it_needs_after_a_look_at_an_own_one()
    {
        var home = new Tile(_map.Home.x, _map.Home.y);
        var shrines = _play.Ask(_ =>
        {
            var (map, wild) = (_play.Server.Get<MapBook>(), _play.Server.Get<Wildlife>());
            // Both shrines are made from the same monster at the same level, so their cards should
            // differ only by who occupies them.
            MapThingRow AddShrine() => map.Add(wild.Shrine(wild.Monster("MONSTER_ASSASSIN_CROCODILE", level: 1)), map.RandomFreeTile(home.Around(12))!.Value);
            return new[] { AddShrine(), AddShrine() };
        });
        // The own shrine comes first, so that the second card fails if it keeps the hidden hint of
        // the first.
        foreach (var (shrine, isOwn) in shrines.Zip([true, false]))
        {
            var tile = new IntVector2(shrine.X, shrine.Y);
            // Brings the client to the shrine before its data is read; the `!` on the lookup below
            // relies on the ground being known there by then.
            _map.FlyTo(tile);
            var ground = _play.Get<WmFarmingGroundDataModel>().GetFarmingGround(tile.x, tile.y)!;
            // Changes only the client's copy, and does so before the card opens, because the card
            // is filled from it.
            if (isOwn) (ground.Occupier, ground.OccupierId) = ("me", (int)_play.PlayerId);          // as if the player's march gathered there
            _map.FlyTo(tile, WmEntityType.FarmingGround);
            _play.WaitFor(DialogType.FarmingGround);
            Assert.Equal(!isOwn, _play.Sees("You need Korrash at star 1 or higher."));
            UiView.DialogManager!.CloseAll(immediate: false);
            _play.Run(1);
        }
    }

    [Fact]
    public void A_thing_that_its_card_would_cover_is_brought_above_it()
    {
        var ground = _map.Find(thing => thing.Kind == MapThingKind.FarmingGround);
        var tile = new IntVector2(ground.X, ground.Y);
        _map.FlyTo(new(ground.X, ground.Y + 2));
        // Makes sure that the ground starts low enough to be covered. `Y` counts from the bottom:
        // on a screen 1000 high it starts below 400 and must end at 500 or more.
        Assert.True(_map.PointOf(tile).Y < 0.4f * Screen.Height);

        _map.Tap(tile);
        _play.Run(3);

        _play.WaitFor(DialogType.FarmingGround);
        Assert.True(_map.PointOf(tile).Y >= 0.5f * Screen.Height);
    }

    [Fact]
    public void A_ground_shows_its_amount_and_its_card_goes_when_it_expires()
    {
        var ground = _map.Open(DialogType.FarmingGround, thing => thing.Kind == MapThingKind.FarmingGround);
        Assert.True(_play.Sees(UiTextTools.FormatResourceValue(ground.Amount)) && _play.Sees("Free") && _play.Sees("Gather"));

        _play.Command("map/expire_coordinates", ground.Tile.ToMessage());

        // Nobody clicks here: the card has to close on its own once the ground is gone.
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void An_army_on_its_way_to_a_ground_is_called_back_from_there_before_another_one_is_sent()
    {
        var ground = _map.FindAll(thing => thing.Kind == MapThingKind.FarmingGround)[^1];
        OpenCard();
        _play.Click("Gather");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        // Starting the march closes the card too, so the ground has to be opened afresh to see
        // what it offers now.
        _play.WaitFor(DialogType.Invalid);

        OpenCard();
        Assert.False(_play.Sees("Gather") || _play.Seen<FarmingGroundDialogView>().m_hint.ActiveInHierarchy);        // the hint tells to send troops
        _play.Click("Call back");
        _play.WaitFor(DialogType.Invalid);
        OpenCard();
        // Waits instead of asserting, as the card may open before the recall has reached the
        // client. Both conditions must hold at the same moment.
        _play.Until(() => _play.Sees("Gather") && !_play.Sees("Call back"), "free to send another army");

        // Flying with an entity type opens the card without a tap. The short run lets its contents
        // settle before buttons are looked for.
        void OpenCard()
        {
            _map.FlyTo(new(ground.X, ground.Y), WmEntityType.FarmingGround);
            _play.WaitFor(DialogType.FarmingGround);
            _play.Run(0.5);
        }
    }

    [Fact]
    public void An_army_can_follow_the_spies_to_an_occupied_ground()
    {
        var ground = _map.FindAll(thing => thing is { Kind: MapThingKind.FarmingGround, IsRenewed: true })[^1];
        // Puts an army that isn't the player's on the ground, which is why "Call back" must not be
        // offered below.
        _play.Command("march/occupy", ground.Tile.ToMessage());
        // The order matters: on the second pass the player's spies have already been sent, and the
        // card must still offer the attack and not a recall.
        foreach (string order in new[] { "Spy", "Attack" })
        {
            _map.FlyTo(new(ground.X, ground.Y), WmEntityType.FarmingGround);
            _play.WaitFor(DialogType.FarmingGround);
            _play.Run(0.5);
            Assert.False(_play.Sees("Call back"));
            _play.Click(order);
            _play.Run(1);
            if (_play.Sees("Yes")) _play.Click("Yes");      // gives up the shield
            _play.Run(1);
            // Each order ends in its own dialog with its own confirm button. A question may come
            // before or after it, so "Yes" is clicked only where it is seen.
            _play.Rig.Click(order == "Spy" ? _play.Seen<UiSpyConfirmDialog>().m_btConfirm : _play.Seen<UiMarchSetupStartButton>().m_button);
            _play.Run(1);
            if (_play.Sees("Yes")) _play.Click("Yes");
            _play.WaitFor(DialogType.Invalid);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_prepares_spies_is_told_when_the_army_has_left_the_ground(bool looksAway)
    {
        var ground = _map.FindAll(thing => thing is { Kind: MapThingKind.FarmingGround, IsRenewed: true })[^1];
        _play.Command("march/occupy", ground.Tile.ToMessage());
        _map.FlyTo(new(ground.X, ground.Y), WmEntityType.FarmingGround);
        _play.WaitFor(DialogType.FarmingGround);
        _play.Click("Spy");
        _play.WaitFor(DialogType.SetupSpy);
        // Covers the spy setup with another dialog, so that the army leaves while the player isn't
        // looking at it.
        if (looksAway) DialogType.Inventory.OpenDialog(closeOthers: true);
        // The occupier is sure to exist because of the command above. The recall is given `push`,
        // and the test then waits for the client to hear of it.
        _play.Let(push => _play.Server.Get<MarchProgress>().Recall(_play.Server.Get<MarchBook>().OccupierOf(ground.Id)!, push));
        var grounds = UiView.Data.FarmingGroundDataProvider;
        // Asks the client's data and not the server's, so that Escape is pressed only after the
        // client knows that the ground is free.
        _play.Until(() => !grounds.IsOccupied(grounds.GetFarmingGround(ground.X, ground.Y)!), "left");
        if (looksAway) _play.Rig.Key(Key.Escape);
        _play.Until(() => _play.Sees("Target gone"), "told");
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void A_letter_stays_open_when_the_beast_has_gone_whose_card_was_open_before()
    {
        var beast = _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        _play.Click("Mail");
        _play.WaitFor(DialogType.Mail);
        _play.Click("Write");
        _play.WaitFor(DialogType.CreateMail);
        _play.Seen<UiCreateMail>().m_body.Text = "Dear neighbour";

        // The beast's card still lies beneath the letter. Its expiry must not close the dialogs
        // that were opened on top of it.
        _play.Command("map/expire_coordinates", beast.Tile.ToMessage());
        _play.Run(2);

        Assert.Equal("Dear neighbour", _play.Seen<UiCreateMail>().m_body.Text);
        _play.Rig.Click(UiView.TopBar!.m_button);
        // Leaving a letter with text in it asks for confirmation first.
        _play.Click("Yes");
        _play.WaitFor(DialogType.Mail);
        // One step back from the mails leads to the bare map, since the beast's card has gone from
        // the path.
        GoBack(DialogType.Invalid);
    }

    [Fact]
    public void A_neighbour_is_attacked_only_after_the_shield_question_and_the_own_city_is_entered()
    {
        _map.Open(DialogType.City, thing => thing.Kind == MapThingKind.BotCity);
        Assert.True(_play.Sees("Enemy city") && _play.Sees("Spy"));
        Assert.False(_play.Sees("Rally"));
        _play.Click("Attack");
        // The question stands between the attack button and the march setup, so the setup can't
        // open until it is answered.
        _play.Click("Yes");
        _play.WaitFor(DialogType.MarchSetup);
        GoBack(DialogType.City);
        GoBack(DialogType.Invalid);

        _map.FlyTo(_map.Home);
        // This flight names no entity type, so a tap is needed to open the card.
        _map.Tap(_map.Home);
        _play.WaitFor(DialogType.City);
        Assert.True(_play.Sees("Your city"));
        _play.Click("Enter");
        _play.Until(() => _play.Application.InsideCity, "in the city");
    }

    [Fact]
    public void The_apostate_list_follows_the_kills_and_keeps_its_selection_and_its_place()
    {
        var dungeon = _map.Open(DialogType.Dungeon, thing => thing.Apostates.Count == 5);       // too many for the window
        int count = dungeon.Apostates.Count;
        _play.Until(() => _play.Sees($"{count} apostates"), "told the apostates");

        _play.Click("Details");
        _play.WaitFor(DialogType.DungeonDetails);
        var list = _play.Seen<UiDungeonDetailsList>();
        Assert.Equal((count, 0), (list.GetEntryCount(), list.GetSelectedIndex()));
        _play.Rig.Click(((UiDungeonDetailsListEntry)list.GetEntry(0)!).m_row);
        _play.Run(0.5);
        // Selecting the last entry should scroll the list down, which the range check below
        // confirms: 1 is the top, and at most 0.9 is allowed.
        _play.Rig.Click(((UiDungeonDetailsListEntry)list.GetEntry(count - 1)!).m_row);
        _play.Run(0.5);
        Assert.Equal(3, _play.Seen<UiRallyArmy>().m_troopsGrid.GetEntryCount());
        var scroll = list.m_parentScrollRect!;
        Assert.InRange(scroll.VerticalPosition, 0, 0.9f);
        scroll.VerticalPosition = 1;
        // Asks for the same dungeon again while the last entry is selected but the list is
        // scrolled to the top. The refresh must not jump back to the selection.
        _play.Get<DungeonOrders>().RequestInfo(_play.Get<WmDungeonDataModel>().GetDungeon(dungeon.X, dungeon.Y));
        _play.Run(1);
        Assert.Equal(1, scroll.VerticalPosition);

        // Runs one time less than there are apostates: with 5 of them, 4 are killed and one is
        // left.
        for (int i = 1; i < count; i++) _play.Command("map/kill_apostate", dungeon.Tile.ToMessage());

        _play.Until(() => list.GetEntryCount() == 1, "down to the last apostate");
        // The selected entry was at index 4 and is now at index 0, so the selection has to follow
        // the apostate's id and not its position.
        Assert.Equal(dungeon.Apostates[^1].Id, ((UiDungeonDetailsListEntry)list.GetSelectedEntry()!).ApostateId);
        _play.Click("Rally");
        _play.Until(() => _play.Sees(UiTextTools.Localize("base.errors.body_cantAttack_allianceMembershipRequired")), "told to join an alliance");
    }

    [Fact]
    public void A_refused_dungeon_request_leaves_the_card_usable()
    {
        var dungeon = _map.Find(thing => thing.Kind == MapThingKind.Dungeon);
        _map.FlyTo(new(dungeon.X, dungeon.Y));
        // Gives the client's dungeon the id of a monster, so that the request sent by the click
        // names something that is no dungeon and is refused.
        _play.Get<WmDungeonDataModel>().GetDungeon(dungeon.X, dungeon.Y)!.Id = _map.Find(thing => thing.Kind == MapThingKind.Monster).Id;

        _play.Rig.Click(_map.PointOf(new(dungeon.X, dungeon.Y)));

        _play.Until(() => _play.Sees("Gone"), "told that it is gone");
        _play.Click("OK");
        GoBack(DialogType.Invalid);
    }

    [Fact]
    public void A_slow_click_opens_a_card_whose_picture_centres_the_entity()
    {
        var monster = _map.Find(thing => thing.Kind == MapThingKind.Monster);
        // Looks three tiles to the side, so that the later check can tell a camera that moved to
        // the monster from one that stayed.
        _map.FlyTo(new(monster.X + 3, monster.Y));
        // Press and release are split by half a second to make a slow click, which must still
        // count as a click and not as a drag.
        _play.Rig.Press(_map.PointOf(new(monster.X, monster.Y)));
        _play.Run(0.5);
        _play.Rig.Release();
        _play.WaitFor(DialogType.Monster);

        _play.Rig.Click(_play.Seen<UiJumpToSelectionButton>());
        _play.Run(3);

        Assert.Equal(monster.X, _map.LookAt.x);
        _play.WaitFor(DialogType.Monster);
    }

    [Fact]
    public void The_card_of_a_city_names_the_alliance_that_its_owner_joins_also_at_its_second_opening()
    {
        // The card is opened, closed and opened again, since a view that is reused could stop
        // listening for changes after its first closing.
        for (int opening = 1; opening <= 2; opening++)
        {
            UiView.DialogManager!.CloseAll(immediate: true);
            _map.FlyTo(_map.Home, WmEntityType.City);
            _play.WaitFor(DialogType.City);
        }
        // The alliance is joined while the card is open, so the name can appear only if the card
        // updates itself.
        _play.Command("alliance/fill", ("members", 2));
        _play.Until(() => _play.Sees(UiView.Data.PlayerDataProvider.GetAllianceName()), "shown the alliance");
    }

    [Fact]
    public void A_chain_of_tasks_waits_for_the_dialogs_that_it_opens_and_closes()
    {
        var tasks = _play.Get<WmAutomatedTaskManagerModel>();
        List<DialogType> seen = [];
        // If the chain didn't wait for the opening, the first note would record `Invalid`; if it
        // didn't wait for the closing, the second would record `Inventory`.
        tasks.Task = tasks.CreateOpenDialogTask(DialogType.Inventory).Then(Note()).Then(tasks.CreateCloseDialogTask(DialogType.Inventory)).Then(Note());

        _play.Get<WmRunAutomatedTasksSignal>().Dispatch();
        _map.WaitForCamera();

        Assert.Equal([DialogType.Inventory, DialogType.Invalid], seen);

        // Makes a step that records the current dialog and finishes at once, so each use adds one
        // entry to `seen`.
        WmProgrammableTask Note() => tasks.CreateProgrammableTask(() =>
        {
            seen.Add(UiView.DialogManager!.GetCurrentDialogType());
            return WmAutomatedTaskBase.TaskState.FinishedSuccessful;
        });
    }

    [Fact]
    public void A_link_tells_the_distance_and_leads_from_a_dialog_to_its_tile()
    {
        var target = _map.Home + new IntVector2(30, 40);
        _map.Open(DialogType.Monster, thing => thing.Kind == MapThingKind.Monster);
        var line = _play.Seen<UiPossibleLootList>().Transform.Parent!.SceneObject.Line();
        var link = line.LocationLink(withDistance: true);
        link.SetCoordinates(target);
        _play.Run(0.5);
        // The target lies 30 and 40 tiles from home, and the root of 900 + 1600 is 50.
        Assert.Equal(UiTextTools.FormatMapDistance(50, withPostfix: false), link.m_distance!.Text);

        _play.Rig.Click(link);
        _play.WaitFor(DialogType.Invalid);
        _map.WaitForCamera();

        Assert.InRange(IntVector2.Distance(target, _map.LookAt), 0, 1);
    }

    (long Friend, Tile Tile) OpenFriendsCity(bool isFar = false)
    {
        _play.Command("alliance/fill", ("members", 2));
        var host = new Friend(_play);
        host.Command("city/max_city");          // has room for the troops of allies
        // Picks the side of the map away from home: a home at x = 400 gives 60, one at x = 100
        // gives 580. The columns are thus at least 260 apart before the random tile is chosen.
        var (friend, map, far) = (host.Id, _play.Server.Get<MapBook>(), new Tile(_map.Home.x > 320 ? 60 : 580, 500));
        if (isFar) _play.Let(_ => map.MoveCity(friend, map.RandomFreeTile(far.Around(20))!.Value));
        // Read after a possible move, so that the flight and the returned tile match the city's
        // present place.
        var tile = _play.Ask(_ => map.CityOf(friend)!.Value.Tile);
        _map.FlyTo(new(tile.X, tile.Y));
        _map.Tap(new(tile.X, tile.Y));
        _play.WaitFor(DialogType.City);
        return (friend, tile);
    }

    /// <summary>
    /// Counts on the server, over all channels of the player, the lines that carry the key of a
    /// shared monster. Earlier shares stay in the count, so callers compare with the running total.
    /// </summary>
    int CountShared()
    {
        long me = _play.PlayerId;
        return _play.Ask(_ => _play.Server.Get<ChatBook>() is var chat
            ? chat.ChannelsOf(me).SelectMany(chat.LinesOf).Count(line => line.Text.Contains(AutoChatConstants.KEY_SHARE_MONSTER)) : 0);
    }

    /// <summary>
    /// Lets the game run first, so that a dialog that has just opened is ready for the click.
    /// `expected` is the dialog that should lie beneath, or `Invalid` if none is left.
    /// </summary>
    void GoBack(DialogType expected)
    {
        _play.Run(1);
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(expected);
    }
}
