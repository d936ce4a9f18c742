/*
 * Plays the war for the throne and what follows from it: attack, guard, rule and the giving of
 * titles. MoveToBattleground gives the player a strong city and an alliance near the throne,
 * OpenCard shows the throne's card, and Join carries a friend's rally through to its arrival.
 * Commands and direct calls on server services shorten the waiting and bring about events that
 * clicks of this player could not. Several tests change the server while a dialog is open, to see
 * that the client notices or that the server's refusal is shown.
 */
using Tarvenor.Core;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.Services.Thrones;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Rallies;
using Tarvenor.Ui.Screens.MarchSetups.Launches;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Play.Tests;

public sealed class ThroneTests : IDisposable
{
    /// <summary>
    /// DAY is 24 * 60 * 60 seconds and serves as the length of a war, long enough not to run out
    /// during a test. OBELISK is a building slot.
    /// </summary>
    const int DAY = 86_400, OBELISK = 5;

    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    public ThroneTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
    }

    public void Dispose() => _play.Dispose();

    ThroneWar War => _play.Server.Get<ThroneWar>();

    [Fact]
    public void Two_friends_take_the_throne_hold_it_and_rule()
    {
        var throne = MoveToBattleground();
        // The friend is created after the alliance has been filled, and appears on the screen as
        // Player2.
        var friend = new Friend(_play);
        OpenCard();
        Assert.False(_play.Sees("Rally"));

        _play.Command("throne_wars/start_or_extend_event", ("duration", DAY));
        // The card was opened before the war began, so the offer to rally has to appear on it
        // without opening it again.
        _play.Until(() => _play.Sees("Rally"), "able to attack during the war");
        _play.Change(world => world.Table<ThroneRow>().Edit(0)!.GuardsLostAt = world.Now);       // the bots who guard it are away
        // Join returns once the rally has been sent on its way and the clock run to its end, so
        // the report can be looked for next.
        Join(friend.CallRally(Shr.TargetType.TargetType_THRONE_WARS_LOCATION, throne.Id));
        DialogType.Mail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Mail);
        _play.Click("Reports");
        _play.Until(() => _play.Sees("Attack on the throne"), "told of the attack");
        _play.Click("Attack on the throne");
        _play.Until(() => _play.Sees("Victory!"), "shown the report");
        Assert.False(_play.Sees("Open field"));         // nobody was there to fight

        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 2000 }] });
        OpenCard();
        _play.Click("Guard");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.WaitFor(DialogType.Invalid);
        // Lets the guards arrive at once; only then can the list of marches name the throne as
        // their place.
        _play.Command("clock/finish_all");
        DialogType.Marches.OpenDialog(closeOthers: true);
        _play.Until(() => _play.Sees("Place: Throne of the delta"), "told where the guards are");
        _play.Change(_ =>
        {
            var bots = _play.Server.Get<BotCrews>();
            MarchTroop one = new() { Id = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, Ready = 1 };
            // One soldier is sent by an enemy of the alliance that holds the throne, so the guards
            // are sure to win. The 60 seconds leave time to see the warning, and the run below
            // lasts just as long.
            bots.SetOut(bots.Enemy(throne, War.State.HolderId)!, throne, Shr.MarchType.MarchType_RALLY_ATTACK, [one], seconds: 60);
        });
        _play.Until(() => _play.Sees("Enemies are marching against this building: Throne"), "warned");
        _play.Run(60);
        DialogType.Mail.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Mail);
        _play.Click("Reports");
        _play.Until(() => _play.Sees("Defense of the throne") && _play.Sees("The guards have won"), "told who has won");

        _play.Command("throne_wars/end_event");
        // Holding the throne is not enough: the player becomes ruler when the war ends.
        _play.Until(() => UiView.Data.PlayerDataProvider.IsRuler(), "the ruler");
        // A title goes to the player whose profile was opened last on the way to the list, so the
        // friend's profile comes before the king's menu.
        _play.Get<UiOpenPlayerProfileByIdSignal>().Dispatch((int)friend.Id);
        _play.WaitFor(DialogType.PlayerProfile);
        DialogType.KingMenu.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.KingMenu);
        _play.Click("Titles");
        _play.WaitFor(DialogType.KingTitlesMenu);
        _play.Click("High healer");
        _play.Until(() => _play.Sees("This title is for: Player2"), "shown who gets the title");
        _play.Click("Give title");
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Until(() => _play.Sees("High healer"), "told that the friend bears the title");
        Assert.Equal(DialogType.KingMenu, UiView.DialogManager!.GetLastDialogType());           // where the way back leads
    }

    [Fact]
    public void Who_prepares_to_guard_the_throne_is_told_that_it_is_lost()
    {
        MoveToBattleground();
        _play.Command("throne_wars/start_or_extend_event", ("duration", DAY));
        int alliance = _play.Get<Model.Players.PlayerModel>().AllianceId;
        // Hands the throne to the player's alliance without a fight, so that the card offers to
        // guard it.
        _play.Let(push => _play.Server.Get<ThroneGuard>().HandOver(alliance, push));
        OpenCard();
        _play.Click("Guard");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);

        // With 0 no alliance holds the throne any more. This happens while the march is being
        // prepared, so the start button still sends an order that the server must refuse.
        _play.Let(push => _play.Server.Get<ThroneGuard>().HandOver(0, push));
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("You can no longer do this. Please look again."), "told");
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void Who_prepares_an_attack_on_the_throne_is_told_that_the_war_is_over()
    {
        MoveToBattleground();
        _play.Command("throne_wars/start_or_extend_event", ("duration", DAY));
        OpenCard();
        _play.Click("Rally");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);

        // The war ends with the march already being set up. The player still passes the questions
        // about shield and time, and is told only after the last click.
        _play.Command("throne_wars/end_event");
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Click("Yes");             // gives up the shield
        _play.Until(() => _play.Sees("When do you set out?"), "asked for the time");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiInitRallyMessageBox>().m_attackButton);
        _play.Until(() => _play.Sees("No throne war"), "told");
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void The_obelisk_names_the_rally_against_the_throne_that_prevents_its_shield()
    {
        var throne = MoveToBattleground();
        _play.Command("throne_wars/start_or_extend_event", ("duration", DAY));
        Dictionary<Shr.TroopId, int> troops = new() { [Shr.TroopId.TroopId_TROOP_T1_DAMAGER] = 20 };
        // The rally is ordered through the client's own MarchOrders, without the dialogs. The
        // delay of 3600 seconds keeps it gathering until the test lets it set out.
        _play.Get<Model.Marches.MarchOrders>().Send(march => march.SendThroneWarsLocationRally(
            isInitiator: true, throne.Id, startDelay: 3600, troops, guardian: -1, shield: true, Shr.MarchType.MarchType_RALLY_ATTACK));
        _play.Until(() => UiView.Data.RallyInfoDataProvider.GetRallyCount() == 1, "at the head of a rally");
        long player = _play.PlayerId;
        // Makes sure that the server counts the waiting rally as war, as the obelisk's text would
        // otherwise have another cause.
        Assert.True(_play.Ask(_ => _play.Server.Get<MarchBook>().IsAtWar(player)));

        _play.ClickBuilding(OBELISK);
        _play.WaitFor(DialogType.Building);

        _play.Until(() => _play.Sees("1 attack under way"), "told what keeps the shield down");
        // Single holds because this is the only rally in the world. Expiring ends the gathering,
        // and the open dialog must change its text with it.
        _play.Command("rally/expire", ("rallyId", _play.Ask(world => world.Table<RallyRow>().All.Single().Id)));
        _play.Until(() => _play.Sees("Rally under way"), "told that it cannot turn back any more");
    }

    [Fact]
    public void The_throne_bears_its_plate_when_a_player_comes_by()
    {
        var throne = ThronesPlace();
        _map.FlyTo(throne);
        Assert.NotNull(_play.Seen<WmThroneWarsLocationView>().GetUnitMarker(throne));
    }

    [Fact]
    public void A_title_is_for_the_player_from_whose_profile_the_ruler_came()
    {
        _play.Command("alliance/fill", ("members", 3));
        var friend = new Friend(_play);
        // The ruler's title is found by its flag, so the test does not depend on how it is called.
        string crown = UiView.Data.ThroneWarsDataProvider.GetTitles().First(title => title.isRuler).title!;
        _play.Command("player/set_title", ("title", crown));
        _play.Until(() => UiView.Data.PlayerDataProvider.IsRuler(), "the ruler");
        OpenProfile((int)friend.Id);
        _play.Rig.Click(_play.Seen<UiPlayerProfileDialog>().m_showTitleDetailsButton);
        _play.WaitFor(DialogType.KingTitlesMenu);
        _play.Run(1);
        // The player's own profile now lies over the list of titles. After the step back the list
        // must still be meant for the friend, and not for the profile seen last.
        OpenProfile((int)_play.PlayerId);

        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.KingTitlesMenu);
        _play.Click("High healer");

        _play.Until(() => _play.Sees("This title is for: Player2"), "shown who gets the title");
    }

    [Fact]
    public void A_ruler_who_loses_the_throne_meanwhile_gives_no_title_any_more()
    {
        _play.Command("alliance/fill", ("members", 3));
        var friend = new Friend(_play);
        string crown = UiView.Data.ThroneWarsDataProvider.GetTitles().First(title => title.isRuler).title!;
        _play.Command("player/set_title", ("title", crown));
        // The healer's title first goes to a bot of the same alliance, so giving it to the friend
        // raises the question whether to take it away. TitleNews then tells the client, as the
        // client would not know of the bearer otherwise.
        _play.Let(push =>
        {
            var alliances = _play.Server.Get<AllianceBook>();
            _play.Server.Get<TitleBook>().Give("base.thronewars.TITLE_HEALER", alliances.BotsOf(alliances.Of(friend.Id)!.Id).First().Id);
            _play.Server.Get<TitleNews>().Tell([], push);
        });
        OpenProfile((int)friend.Id);
        DialogType.KingTitlesMenu.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.KingTitlesMenu);
        _play.Click("High healer");
        _play.Until(() => _play.Sees("Give title"), "able to give the title");
        _play.Click("Give title");
        _play.Until(() => UiView.OverlayStack!.IsOpen(OverlayType.AssignTitle), "asked whether to take it from its bearer");

        // The friend takes the crown while that question is open. Both the question and the button
        // behind it must go, since the player is no longer ruler.
        friend.Command("player/set_title", ("title", crown));
        _play.Until(() => !UiView.OverlayStack!.IsOpen(OverlayType.AssignTitle) && !_play.Sees("Give title"), "no longer offered it");
    }

    [Fact]
    public void The_open_list_of_titles_shows_who_else_gets_one()
    {
        _play.Command("alliance/fill", ("members", 3));
        var friend = new Friend(_play);
        // The list is opened before the friend gets the crown, so the name can appear only through
        // an update of the open dialog.
        DialogType.KingTitlesMenu.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.KingTitlesMenu);
        friend.Command("player/set_title", ("title", UiView.Data.ThroneWarsDataProvider.GetTitles().First(title => title.isRuler).title!));
        // Only the end of the text is compared, because something may stand before the name.
        _play.Until(() => _play.Rig.VisibleTexts().Any(text => text.EndsWith("Player2", StringComparison.Ordinal)), "shown the new ruler");
    }

    [Fact]
    public void After_giving_titles_one_step_back_leaves_the_profile()
    {
        _play.Command("alliance/fill", ("members", 3));
        var friend = new Friend(_play);
        _play.Command("player/set_title", ("title", UiView.Data.ThroneWarsDataProvider.GetTitles().First(title => title.isRuler).title!));
        _play.Until(() => UiView.Data.PlayerDataProvider.IsRuler(), "the ruler");
        // The tile comes from the server's table, as the friend's city need not be in the client's
        // view yet.
        var city = _play.Ask(world => world.Table<CityRow>().Get(friend.Id)!.Tile);
        _map.FlyTo(new(city.X, city.Y), WmEntityType.City);
        _play.Click("Profile");
        _play.WaitFor(DialogType.PlayerProfile);
        _play.Run(1);
        // Two rounds are needed: if each return from the list put another profile on the way back,
        // a single Escape would end at a profile again.
        foreach (string title in (string[])["High healer", "Commander"])
        {
            _play.Rig.Click(_play.Seen<UiPlayerProfileDialog>().m_showTitleDetailsButton);
            _play.WaitFor(DialogType.KingTitlesMenu);
            _play.Click(title);
            _play.Click("Give title");
            _play.WaitFor(DialogType.PlayerProfile);
            _play.Until(() => _play.Sees(title), "told the title");
            _play.Run(1);
        }

        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.NotEqual(DialogType.PlayerProfile, UiView.DialogManager!.GetCurrentDialogType());
    }

    /// <summary>Gives the player a strong city near the throne, and an alliance.</summary>
    MapThingRow MoveToBattleground()
    {
        _play.Command("city/max_city");
        _play.Command("alliance/fill", ("members", 3));
        // Takes the first free tile around the throne in the order the area lists them, which need
        // not be the nearest. Throne must be set, as the null check is suppressed.
        var (throne, place) = _play.Ask(_ => (War.Throne!, War.Throne!.Tile.Around(12).Tiles().First(_play.Server.Get<MapBook>().IsFree)));
        _play.Command("city/teleport", place.ToMessage());
        return throne;
    }

    void OpenProfile(int player)
    {
        _play.Get<UiOpenPlayerProfileByIdSignal>().Dispatch(player);
        _play.WaitFor(DialogType.PlayerProfile);
        // The dialog can be open before its data has arrived, so loading is awaited separately.
        // Later clicks depend on the loaded profile.
        _play.Until(() => UiView.Data.PlayerProfileDataProvider.IsProfileLoaded(player), "shown the profile");
        _play.Run(1);
    }

    /// <summary>
    /// Read from the server, so it works before the client has seen that part of the map.
    /// </summary>
    IntVector2 ThronesPlace() => _play.Ask(_ => new IntVector2(War.Throne!.X, War.Throne.Y));

    void OpenCard()
    {
        // Flying to an entity of a given type also opens its card, which is what the wait below
        // counts on.
        _map.FlyTo(ThronesPlace(), WmEntityType.ThroneWarsLocation);
        _play.WaitFor(DialogType.ThroneWarsLocationInfo);
    }

    /// <summary>Joins the friend's rally with clicks, and lets it reach the throne.</summary>
    void Join(long rally)
    {
        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceRally), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
        _play.Until(() => _play.Sees("Throne of the delta"), "shown the target");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiAllianceFriendlyRallyOverviewInfo>().m_backgroundButton);
        // Set inside the condition at each try. FirstOrDefault gives null until a row shows an
        // active button, so after the wait it is not null.
        UiButton? join = null;
        _play.Until(() => (join = _play.Rig.FindAll<UiAllianceRallyDetailEntry>().Select(row => row.m_joinButtonPvP)
            .FirstOrDefault(button => button.SceneObject.ActiveInHierarchy)) != null, "able to join");
        _play.Run(1);
        _play.Rig.Click(join!);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("You lose your shield!"), "asked");
        _play.Click("Yes");
        // The client must know that it is in the rally before the clock is moved on.
        _play.Until(() => UiView.Data.RallyInfoDataProvider.AlreadyJoinedRally(rally), "in the rally");
        // The order matters. The first run of the clock brings the player's troops to the friend,
        // expiring ends the gathering, and the second run, after the speed-up, brings the rally to
        // the throne.
        _play.Command("clock/finish_all");
        _play.Command("rally/expire", ("rallyId", rally));
        _play.Run(1);
        _play.Command("rally/speed_up", ("rallyId", rally));
        _play.Command("clock/finish_all");
    }
}
