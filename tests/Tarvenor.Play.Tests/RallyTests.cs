/*
 * Plays whole rallies through the game's dialogs, while the server's commands, `MapPlayer` and a
 * second player, `Friend`, supply the other side. The constructor gives each test a finished city
 * and an alliance. After an action, the tests wait with `Until` for the visible result before they
 * go on, because the server's changes reach the client with a delay. `OnlyRally` and `Rows` read
 * the current state on each use, so they are only valid once the expected rally or page is there.
 * `Join`, `DeclineToCallAllBack` and `LetFriendAttack` hold the steps that several tests share.
 */
using Tarvenor.Core;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Thrones;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Alliances.Rallies;
using Tarvenor.Ui.Screens.Dungeons;
using Tarvenor.Ui.Screens.MarchSetups.Launches;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests rallies with clicks against the real server.</summary>
public sealed class RallyTests : IDisposable
{
    /// <summary>
    /// `LONGEST_WAY` is in seconds. Added to the remaining time of gathering, it lets a clock jump
    /// cover the march as well.
    /// </summary>
    const int MEMBERS = 10, LONGEST_WAY = 600;

    readonly PlayRig _play = new();

    /// <summary>
    /// xUnit creates an instance for each test case, so each starts with its own game and no rally
    /// is left over from another.
    /// </summary>
    public RallyTests()
    {
        _play.PlayUntilCity();
        _play.Command("city/max_city");
        _play.Command("alliance/fill", ("members", MEMBERS));
    }

    public void Dispose() => _play.Dispose();

    static IRallyInfoDataProvider Rallies => UiView.Data.RallyInfoDataProvider;
    /// <summary>
    /// Fails the test unless the client knows exactly one rally, so a leftover or missing rally is
    /// noticed here and not in a later step.
    /// </summary>
    static long OnlyRally
    {
        get
        {
            List<long> ids = [];
            UiView.Data.RallyDetailDataProvider.GetRallyIds(ids);
            return Assert.Single(ids);
        }
    }
    /// <summary>The question about the end of a rally, which costs stamina only against apostates.</summary>
    static bool WarnsOfStamina => UiView.MessageBox!.Box.m_description.Value.Contains("stamina");
    /// <summary>
    /// Hidden rows are left out, because the page may keep entries that it does not show. Sorting
    /// by index puts the leader's row first, on which one test relies.
    /// </summary>
    UiAllianceRallyDetailEntry[] Rows =>
        [.. _play.Rig.FindAll<UiAllianceRallyDetailEntry>().Where(row => row.SceneObject.ActiveInHierarchy).OrderBy(row => row.Index)];

    [Fact]
    public void An_allys_rally_is_joined_left_joined_again_and_won()
    {
        _play.Command("rally/call");
        _play.Until(() => Rallies.GetUnseenRallyCount() == 1, "told of a new rally");
        // The invitation may take up to 300 seconds of game time, longer than the plain `Until` is
        // meant for.
        _play.RunUntil(() => _play.Sees("A rally is gathering. Join in!"), 300, "invited");
        _play.Click("A rally is gathering. Join in!");
        _play.Until(() => Rows.Length > 1, "led to the page of the rally");
        _play.Run(1);
        _play.Rig.Click(UiView.TopBar!.m_button);
        // `Invalid` is the type that stands for no open dialog.
        _play.WaitFor(DialogType.Invalid);

        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceRally), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
        // Opening the list marks the rally as seen, so the count must fall to zero without a
        // further click.
        _play.Until(() => _play.Sees("Rally gathering") && Rallies.GetUnseenRallyCount() == 0, "shown the rally");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiAllianceFriendlyRallyOverviewInfo>().m_backgroundButton);
        _play.Until(() => Rows.Length > 1, "on the page of the rally");

        Join();
        var own = Rows.Single(row => row.DisplayedPlayerId == _play.PlayerId);
        Assert.True(own.m_speedUpButton.SceneObject.ActiveInHierarchy);
        // In the player's own row this button leaves the rally. In the row of an ally it sends the
        // ally home, and in the leader's row it disbands the rally.
        _play.Rig.Click(own.m_actionButton);
        _play.Until(() => !Rallies.AlreadyJoinedRally(OnlyRally), "on the way home");
        // Finishes the way home at once, so that the army is free to join a second time.
        _play.Command("clock/finish_all");
        Join();

        // Jumps past the rest of the gathering and the march, so the battle is over when the
        // client looks again.
        _play.Command("clock/advance", ("seconds", Rallies.GetRemainingExpiryDuration(OnlyRally) + LONGEST_WAY));
        _play.Until(() => _play.Sees("No rally is gathering. Start one at a dungeon or an enemy city."), "led back to the list, which is empty");
        long player = _play.PlayerId;
        // Joining, leaving and joining again must still lead to a single report.
        Assert.Single(_play.Ask(world => world.Table<ReportRow>().Of(player).ToList()));
    }

    [Theory]
    [InlineData(DialogType.Dungeon)]
    [InlineData(DialogType.DungeonDetails)]
    public void An_apostate_whom_allies_have_killed_leaves_the_open_screen(DialogType screen)
    {
        var map = new MapPlayer(_play);
        map.Enter();
        _play.Command("rally/call");
        _play.Until(() => Rallies.GetRallyCount() == 1, "told of a rally");
        long rally = OnlyRally, target = Rallies.GetRallyTargetId(rally);
        // The dungeon opened on the map has to be the rally's own target, since its screen is the
        // one that must change. The count is taken before the battle.
        int count = map.Open(DialogType.Dungeon, thing => thing.Id == target).Apostates.Count;
        _play.Until(() => _play.Sees($"{count} apostates"), "told the apostates");
        // The details are only reached through the dungeon's screen, so both cases open that one
        // first.
        if (screen == DialogType.DungeonDetails) _play.Click("Attack");
        _play.WaitFor(screen);

        _play.Change(_ =>
        {
            var leader = _play.Server.Get<RallyBook>().LeaderOf(_play.Server.Get<RallyBook>().Find(rally)!);
            // A thousandfold army makes the victory certain, so the test does not depend on the
            // balance of the troops.
            foreach (var troop in _play.Server.Get<MarchBook>().Edit(leader).Troops) troop.Ready *= 1000;
        });
        // The first command ends the gathering and the second one shortens the march that follows.
        _play.Command("rally/expire", ("rallyId", rally));
        _play.Command("rally/speed_up", ("rallyId", rally));
        // The two screens show the loss differently: one in its text, where "5 apostates" becomes
        // "4 apostates", the other by the number of its entries.
        _play.Until(() => screen == DialogType.Dungeon ? _play.Sees($"{count - 1} apostates") : _play.Seen<UiDungeonDetailsList>().GetEntryCount() == count - 1,
            "without the apostate");
    }

    [Fact]
    public void A_rally_shows_its_own_target_where_one_against_the_throne_stood()
    {
        _play.Command("throne_wars/start_or_extend_event", ("duration", 86_400));
        var throne = _play.Ask(_ => _play.Server.Get<ThroneWar>().Throne!);
        // Moves the player's city to the first free tile within a distance of 12 around the
        // throne.
        _play.Command("city/teleport", _play.Ask(_ => throne.Tile.Around(12).Tiles().First(_play.Server.Get<MapBook>().IsFree)).ToMessage());
        long rally = new Friend(_play).CallRally(Shr.TargetType.TargetType_THRONE_WARS_LOCATION, throne.Id);
        DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceRally), closeOthers: true);
        _play.WaitFor(DialogType.Alliances);
        _play.Until(() => _play.Sees("Throne of the delta"), "shown the throne");
        _play.Command("rally/expire", ("rallyId", rally));
        _play.Command("rally/speed_up", ("rallyId", rally));
        // The dialog stays open from here on, so the next rally has to appear in a list that has
        // just shown the throne.
        _play.Until(() => !_play.Sees("Throne of the delta"), "shown that the rally is over");

        _play.Command("rally/call");
        _play.Until(() => _play.Sees("Rally gathering"), "shown the next rally");
        _play.Run(1);

        // The entry must show the new target's picture and keep nothing of the throne's look,
        // neither a hidden image nor its icon.
        var picture = _play.Seen<UiAllianceFriendlyRallyOverviewInfo>().m_apostateHeaderBase.m_icon.m_image;
        Assert.True(picture.Enabled);
        Assert.NotSame(Art.Icon("other/military_might"), picture.Sprite);
    }

    [Fact]
    public void A_rally_of_the_player_is_joined_by_another_player_who_can_be_sent_home()
    {
        var map = new MapPlayer(_play);
        map.Enter();
        var dungeon = map.Open(DialogType.Dungeon, thing => thing.Kind == MapThingKind.Dungeon);
        _play.Click("Attack");
        _play.WaitFor(DialogType.DungeonDetails);
        _play.Run(1);
        _play.Click("Rally");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("When do you set out?"), "asked for the time");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiInitRallyMessageBox>().m_staminaButton);
        _play.Until(() => Rallies.GetRallyCount() == 1, "at the head of a rally");

        // The view moves home first. Otherwise "Show on map" would lead to a place that is already
        // in view, and the check below would prove nothing.
        map.FlyTo(map.Home);
        // The target is a dungeon, so disbanding would cost stamina. The answer is no, and the
        // rally goes on.
        DeclineToCallAllBack(warnsOfStamina: true);
        _play.Run(1);
        _play.Click("Show on map");
        // A distance below 3 tiles counts as being at the target.
        _play.Until(() => IntVector2.Distance(map.LookAt, new(dungeon.X, dungeon.Y)) < 3, "at the target, because the army still waits");

        var friend = new Friend(_play);
        friend.Join(OnlyRally);
        _play.Until(() => Rallies.GetParticipantInfo(OnlyRally, (int)friend.Id, out _, out _), "joined by the friend");
        // Opens the page of the rally directly, without the way through the list.
        _play.Get<Model.Rallies.RallyShowDetailScreenSignal>().Dispatch(OnlyRally);
        _play.WaitFor(DialogType.Alliances);
        _play.Until(() => Rows.Any(row => row.DisplayedPlayerId == friend.Id) && _play.Sees("Send home"), "shown the friend");
        _play.Run(1);
        var ally = Rows.Single(row => row.DisplayedPlayerId == friend.Id);
        _play.Rig.Click(ally.m_actionButton);
        _play.Until(() => _play.Sees("Send this ally home?"), "asked");
        // The question has to name the ally whose button was clicked, on a line of its own.
        Assert.StartsWith($"{ally.m_playerName.Value}\n", UiView.MessageBox!.Box.m_description.Value);
        _play.Run(1);
        _play.Click("Yes");
        // Waiting for the row to vanish makes sure that the leader's own row is clicked next on an
        // updated page.
        _play.Until(() => Rows.All(row => row.DisplayedPlayerId != friend.Id), "without the friend");

        _play.Run(1);
        _play.Rig.Click(Rows[0].m_actionButton);
        _play.Until(() => _play.Sees("Disband the rally?"), "asked again");
        Assert.True(WarnsOfStamina);
        _play.Run(1);
        _play.Click("Yes");
        // The rally may be gone before the army is, so both the list and the player's marches have
        // to be empty.
        _play.Until(() => Rallies.GetRallyCount() == 0 && UiView.Data.AffairMarchDataProvider.GetMarchAmountOfPlayer(_play.PlayerId) == 0, "at home again");
    }

    [Fact]
    public void A_rally_plunders_an_enemy_city()
    {
        var map = new MapPlayer(_play);
        map.Enter();
        long player = _play.PlayerId;
        _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = 2000 }] });
        // Cities of allied bots are skipped, because the rally needs an enemy.
        map.Open(DialogType.City, thing => thing.Kind == MapThingKind.BotCity && !_play.Server.Get<AllianceBook>().AreAllies(player, thing.Bot));
        _play.Run(1);
        _play.Click("Rally");
        // An attack on a city ends the player's own shield, so this question comes before the army
        // can be chosen.
        _play.Until(() => _play.Sees("You lose your shield!"), "warned");
        _play.Run(1);
        _play.Click("Yes");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("When do you set out?"), "asked for the time");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiInitRallyMessageBox>().m_attackButton);
        _play.Until(() => Rallies.GetRallyCount() == 1, "at the head of a rally");
        // Against a city no stamina is at stake, so the same question must not mention it.
        DeclineToCallAllBack(warnsOfStamina: false);

        long rally = OnlyRally;
        _play.Command("clock/advance", ("seconds", Rallies.GetRemainingExpiryDuration(rally) + LONGEST_WAY));
        _play.Until(() => !Rallies.ExistsRally(rally), "told that it is over");
        // The reports are decoded within `Ask`, and `ToList` makes sure that nothing is read from
        // the world later.
        var reports = _play.Ask(world => world.Table<ReportRow>().Of(player).Select(row => Proto.WireMessage.Read<Shr.Report>(row.Body)).ToList());
        var battle = Assert.Single(reports, report => report.battleReport != null).battleReport!;         // the kills may also earn a reward in an event
        // More than two owners means that somebody fought besides the player and the city's owner,
        // so allies took part in the rally.
        Assert.True(battle.troopOwners.Count > 2 && battle.lootItem.Count > 0);
    }

    /// <summary>The player's own city, which he has looked at before, has a shield.</summary>
    [Fact]
    public void A_friends_rally_against_an_enemy_is_joined_after_a_question()
    {
        var map = new MapPlayer(_play);
        long rally = LetFriendAttack();
        _play.Until(() => Rallies.ExistsRally(rally), "told of the rally");
        // Selects the player's own shielded city on the map. The later question has to concern the
        // rally's target and not this selection.
        map.FlyTo(map.Home, WmEntityType.City);
        _play.Get<Model.Rallies.RallyShowDetailScreenSignal>().Dispatch(rally);
        _play.WaitFor(DialogType.Alliances);
        _play.Until(() => Rows.Length > 1, "on the page of the rally");
        _play.Run(1);
        // A rally against a city uses another join button than the one against a dungeon that
        // `Join` clicks.
        _play.Rig.Click(Rows.First(row => row.DisplayedPlayerId == UiAllianceRallyDetailEntry.ID_MARKER_FREE_SLOT).m_joinButtonPvP);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.Until(() => _play.Sees("You lose your shield!"), "asked");
        _play.Run(1);
        _play.Click("Yes");
        // The army is only sent after the question has been answered, so the player is not listed
        // before.
        _play.Until(() => Rallies.AlreadyJoinedRally(rally), "listed in the rally");

        _play.Click("Rallies");
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiAllianceFriendlyRallyOverviewInfo>().m_apostateHeaderBase.InfoButton);
        // The target is a city, so its info button leads to the profile of its owner.
        _play.WaitFor(DialogType.PlayerProfile);
    }

    [Fact]
    public void Who_prepares_a_rally_is_told_that_a_friend_was_faster()
    {
        var friend = new Friend(_play);
        var map = new MapPlayer(_play);
        map.Enter();
        var dungeon = map.Open(DialogType.Dungeon, thing => thing.Kind == MapThingKind.Dungeon);
        _play.Click("Attack");
        _play.WaitFor(DialogType.DungeonDetails);
        _play.Click("Rally");
        _play.WaitFor(DialogType.MarchSetup);
        // The friend picks the same dungeon while the player's army is still being set up, so the
        // player's plan is no longer possible.
        friend.CallRally(Shr.TargetType.TargetType_DUNGEON, dungeon.Id, dungeon.Apostates[0].Id);
        _play.Until(() => _play.Sees("A rally against this target is already under way."), "told");
        // Nothing is clicked after the message, so the screen has to close by itself.
        _play.WaitFor(DialogType.Invalid);
    }

    /// <summary>The beast that the player has looked at before does not matter to the rally.</summary>
    [Fact]
    public void The_army_for_a_rally_is_called_off_when_the_rally_leaves_but_not_when_a_beast_disappears()
    {
        _play.Command("rally/call");
        _play.Until(() => Rallies.GetUnseenRallyCount() == 1, "told of a new rally");
        var map = new MapPlayer(_play);
        map.Enter();
        var beast = map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        _play.Get<Model.Rallies.RallyShowDetailScreenSignal>().Dispatch(OnlyRally);
        _play.Until(() => Rows.Length > 1, "on the page of the rally");
        _play.Run(1);
        _play.Rig.Click(Rows.First(row => row.DisplayedPlayerId == UiAllianceRallyDetailEntry.ID_MARKER_FREE_SLOT).m_joinButton);
        _play.WaitFor(DialogType.MarchSetup);
        // Removes the beast while the army is being prepared. The screen must not mistake this
        // earlier selection for the target of the rally.
        _play.Command("map/expire_coordinates", beast.Tile.ToMessage());
        _play.Run(3);
        // After three seconds the screen still has to be open. Only then does the rally itself
        // end.
        Assert.Equal(DialogType.MarchSetup, UiView.DialogManager!.GetCurrentDialogType());

        _play.Command("rally/expire", ("rallyId", OnlyRally));
        _play.Until(() => _play.Sees("The rally is gone"), "told");
        // Closes the message. No dialog may remain beneath it, which shows that the army's screen
        // has been left as well.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
    }

    /// <summary>The list of marches stays open all the time.</summary>
    [Fact]
    public void An_army_in_a_rally_is_followed_until_it_is_home()
    {
        long rally = LetFriendAttack();
        _play.Until(() => Rallies.ExistsRally(rally), "told of the rally");
        var troops = new Dictionary<Shr.TroopId, int> { [Shr.TroopId.TroopId_TROOP_T1_DAMAGER] = 5 };
        // Sends the army without the setup screen, as this test is only about the list of marches.
        _play.Get<Model.Marches.MarchOrders>().Send(march => march.JoinRally(rally, troops, -1, shield: true));
        _play.Until(() => Rallies.AlreadyJoinedRally(rally), "on the way to the friend");
        // The army first has to reach the friend's city. Until then it is marching and not yet
        // waiting for the rally.
        _play.RunUntil(() => !Rallies.IsPlayerMarchingToInitiator(rally, (int)_play.PlayerId), LONGEST_WAY, "there");
        DialogType.Marches.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Marches);
        _play.Until(() => _play.Sees("Waiting for the rally") && _play.Sees("Call back"), "waiting");

        _play.Command("rally/expire", ("rallyId", rally));
        // An army that has set out with the rally can no longer be called back by a single member,
        // so the button must go together with the waiting text.
        _play.Until(() => !_play.Sees("Waiting for the rally") && !_play.Sees("Call back"), "under way");
        _play.Command("rally/speed_up", ("rallyId", rally));
        // The only army is already returning, so there is nothing left to call back and the button
        // for all of them disappears, too.
        _play.Until(() => _play.Sees("Returning home") && !_play.Sees("Call all back"), "on the way home");
    }

    /// <summary>
    /// Needs a rally of the player that is still gathering. The answer is no, so the rally stays as
    /// it was and the caller can go on with it.
    /// </summary>
    void DeclineToCallAllBack(bool warnsOfStamina)
    {
        DialogType.Marches.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Marches);
        _play.Run(1);
        _play.Click("Call all back");
        _play.Until(() => _play.Sees("Disband the rally?"), "asked first");
        Assert.Equal(warnsOfStamina, WarnsOfStamina);
        _play.Run(1);
        _play.Click("No");
    }

    /// <summary>
    /// Needs the page of the only rally, with a free slot and an army at home. It ends on the same
    /// page, with the player listed there.
    /// </summary>
    void Join()
    {
        _play.Run(1);
        var free = Rows.First(row => row.DisplayedPlayerId == UiAllianceRallyDetailEntry.ID_MARKER_FREE_SLOT);
        _play.Rig.Click(free.m_joinButton);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        _play.Rig.Click(_play.Seen<UiMarchSetupStartButton>());
        _play.WaitFor(DialogType.Alliances);
        // The data alone is not enough, because callers look for the player's row right
        // afterwards.
        _play.Until(() => Rallies.AlreadyJoinedRally(OnlyRally) && Rows.Any(row => row.DisplayedPlayerId == _play.PlayerId), "listed in the rally");
        _play.Run(1);
    }

    /// <summary>Returns the rally.</summary>
    long LetFriendAttack()
    {
        long player = _play.PlayerId;
        var friend = new Friend(_play);
        var enemy = _play.Ask(_ =>
        {
            var (map, alliances) = (_play.Server.Get<MapBook>(), _play.Server.Get<AllianceBook>());
            // Only the map sector around the player's city is searched, and `First` fails if it
            // contains no hostile bot. Since the friend's target is not allied to the player, the
            // player may join.
            return map.ThingsIn(MapSector.Of(map.CityOf(player)!.Value.Tile).Area)
                .First(thing => thing.Kind == MapThingKind.BotCity && !alliances.AreAllies(player, thing.Bot));
        });
        return friend.CallRally(Shr.TargetType.TargetType_CITY, enemy.Id);
    }
}
