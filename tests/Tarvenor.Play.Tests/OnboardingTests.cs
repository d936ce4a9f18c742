/*
 * Plays the tutorial with the real client against a local server, in game time that advances only
 * when the rig runs frames. Two tests go through the onboarding block by block, one straight ahead
 * and one with an interruption in each block. Others play up to a certain step, or jump into a
 * block with SetCurrentBlockImmediate, and then check one situation. TutorialPlayer tells the
 * current step, and its Follow does what this step asks for; the steps where troops or a name must
 * be chosen have helpers here. After an act, a test runs some game time before it looks at the
 * result.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Application;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Response.TutorialType;

namespace Tarvenor.Play.Tests;

/// <summary>Plays the onboarding of a new player.</summary>
public sealed class OnboardingTests : IDisposable
{
    /// <summary>
    /// Both are slot ids of the city, as GetBySlotId takes them.
    /// </summary>
    const int PALACE = 1, FARM_PLACE = 26;
    const string ASK_NAME = "TUTO_STEP_ASK_NAME", CHOOSE_NAME = "TUTO_STEP_CHOOSE_NAME", NAME = "Nefer";
    /// <summary>
    /// Sees compares whole texts, so this must match the shown message to the last character.
    /// </summary>
    const string VICTORY = "Your troops have fought a beast. The report is in your mail.";

    readonly PlayRig _play = new(onboarding: true);
    /// <summary>
    /// Not readonly, because two tests replace the clumsy player with one that behaves differently.
    /// </summary>
    TutorialPlayer _player;

    /// <summary>
    /// xUnit creates a new instance for each test and each InlineData row, so every case has its
    /// own server, data folder and player.
    /// </summary>
    public OnboardingTests() => _player = new(_play) { IsClumsy = true };

    /// <summary>
    /// This is also a check: the rig fails the test here if errors that the server has logged are
    /// left.
    /// </summary>
    public void Dispose() => _play.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_listens_to_the_speaker_soon_has_a_farm_a_guardian_and_an_army_on_its_way(bool takesTheObvious)
    {
        if (takesTheObvious) _player = new(_play) { TakesTheObvious = true };
        _play.PlayUntilCity();
        var definitions = _play.Get<IStartupDataProvider>();
        var data = _play.Get<IUiLogicData>();
        // Blocks are numbered from 1. The loop ends at the first number that has no block, or one
        // of another type than onboarding.
        for (int order = 1; definitions.GetTutorialBlock(definitions.GetTutorialBlockId(order)!) is { tutorialType: TutorialType_ONBOARDING } block; order++)
            foreach (var step in block.steps)
            {
                if (takesTheObvious && step.id != _player.Step) continue;           // one click may do what two steps ask for
                Assert.Equal(step.id, _player.Step);            // no step was skipped
                // The speaker may only ask after the hunt has ended, so the message about it must
                // come first.
                if (step.id == ASK_NAME) _play.Until(() => _play.Sees(VICTORY), "told how the first hunt has ended");
                if (step.id == CHOOSE_NAME) ChooseName(withEnter: takesTheObvious);
                else _player.Follow();
            }
        _play.Run(1);
        Assert.False(_player.Model.IsTutorialActive());
        Assert.Equal(Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME, _play.Get<Model.Players.PlayerModel>().PlayerInfo!.tutorialStatus);
        // The farm has been built to level 1, and the palace raised by one level to 2.
        Assert.Equal((1, 2), (_play.Get<BuildingsModel>().GetBySlotId(FARM_PLACE)!.level, _play.Get<BuildingsModel>().GetBySlotId(PALACE)!.level));
        Assert.Equal(NAME, data.PlayerDataProvider.GetName());
        Assert.NotNull(data.GuardianDataProvider.GetGuardianByAvailability());
        // The one march left is the gathering army: ChooseName has waited until the hunters were
        // home.
        Assert.Equal(1, data.AffairMarchDataProvider.GetMarchAmountOfPlayer(_play.PlayerId));
    }

    /// <summary>The server stores only complete blocks, so each one starts again, whatever the player has already done in it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_thrown_out_in_each_block_still_gets_to_the_end(bool byLostOrder)
    {
        _player = new(_play);               // steps may end by themselves, for example when an army arrives that was sent before
        _play.PlayUntilCity();
        string last = "";
        // Counts rounds rather than steps passed, so a step that never ends fails with its name
        // instead of looping forever.
        for (int steps = 0; _player.Model.IsTutorialActive(); steps++)
        {
            Assert.True(steps < 100, $"stuck at {_player.Step}");
            string step = _player.Step;
            // These two steps end with the sending of an army, which needs troops that may still
            // be on their way home.
            if (step is "TUTO_STEP_HUNT_START" or "TUTO_STEP_GATHER_START") FillArmy(step);
            if (_player.Step != step) continue;             // another player has killed the beast, and the step selects a new one
            if (_player.Step == CHOOSE_NAME) ChooseName();
            else _player.Follow();
            string block = _player.Model.CurrentBlock?.id ?? "";
            // Interrupts on arrival at the last step of a block, once per block. With steps A, B
            // and C, the player is thrown out on reaching C and starts again at A; the second
            // time, the block equals the last one, and C is simply followed.
            if (block == last || _player.Model.CurrentBlock?.steps[^1].id != _player.Step) continue;
            last = block;
            _play.Run(1);                       // the player's order has been sent
            if (byLostOrder) _player.LoseOrder();
            else _play.Reload();
        }
        _play.Run(1);
        Assert.Equal(Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME, _play.Get<Model.Players.PlayerModel>().PlayerInfo!.tutorialStatus);
    }

    /// <summary>The next step needs the city. It would end the journey to the map at once, and lie above the shop.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_turns_his_city_for_the_first_time_cannot_leave_it(bool triesShop)
    {
        _play.PlayUntilCity();
        // Found before the tutorial goes on, and kept as a point on the screen: the later click
        // hits whatever then lies in front there.
        var wayOut = TestRig.PointOf(triesShop ? UiView.TopBar!.GetResourceView(UiResourceType.Ankh)!.m_button : _play.Rig.Label("Map"));
        while (_player.Step != "TUTO_STEP_TURN_CITY") _player.Follow();
        _play.Run(1);
        _play.Rig.Click(wayOut);
        // Kept short, because a journey that is already over would look the same as one that never
        // began.
        _play.Run(0.2);
        // The first value would show a journey to the map, the second an opened shop.
        Assert.Equal((false, false), (_play.Get<ApplicationModel>().InSceneTransition, UiView.DialogManager!.HasOpenDialogs));
    }

    [Fact]
    public void No_reward_can_be_seen_while_a_click_on_it_would_only_lead_to_the_next_text()
    {
        _play.PlayUntilCity();
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 2 });
        // Starts the gathering block directly, without playing the blocks before it.
        _player.Model.SetCurrentBlockImmediate("TUTO_BLOCK_GATHER", "", insertCurrentBlock: false);
        _play.Run(1);
        // Checked first, because a missing reward proves something only while the speaker is there
        // to cover it.
        _player.AssertSpeakerIsSeen();
        Assert.False(_play.Sees("Claim"));
    }

    [Fact]
    public void The_next_mission_is_not_offered_while_the_player_can_only_watch_his_army()
    {
        PrepareHunt();
        // Sends the army; from here on the player can only watch.
        _player.Follow();
        _play.Run(1);
        _player.AssertSpeakerIsSeen();
        Assert.False(_play.Sees("Next mission"));
    }

    [Fact]
    public void Who_keeps_his_army_at_home_is_not_told_to_watch_it()
    {
        PrepareHunt();
        // The button in the top bar leaves the army setup without sending anyone, so the steps
        // about watching the army must be passed over.
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.Run(1);
        Assert.Equal(ASK_NAME, _player.Step);
        _player.Follow();
        Assert.Equal(CHOOSE_NAME, _player.Step);
    }

    [Theory]
    [InlineData("Mail")]            // for the report
    [InlineData("Hire")]            // a box instead of a dialog
    [InlineData("Overview")]        // a view of the map
    public void Who_opens_a_window_after_his_first_hunt_is_asked_for_his_name_once_he_has_closed_it(string button)
    {
        PrepareHunt();
        while (_player.Step != ASK_NAME) _player.Follow();
        _play.Until(() => _play.Sees(VICTORY), "told how the hunt has ended");
        _play.Click(button);
        // Gives the speaker plenty of time to appear wrongly above the open window.
        _play.Run(20);
        // While the touch notifier is off, the tutorial does not take the player's clicks.
        Assert.False(_player.View.m_touchNotifier.IsActiveAndEnabled);
        _play.Rig.Key(Key.Escape);
        _player.Follow();
        Assert.Equal(CHOOSE_NAME, _player.Step);
    }

    [Fact]
    public void Who_hunts_again_is_not_asked_for_his_name_on_the_way_from_the_watchtower_to_the_beast()
    {
        PrepareHunt();
        while (_player.Step != ASK_NAME) _player.Follow();
        _play.Until(() => _play.Sees(VICTORY), "told how the hunt has ended");
        _play.Click("Hunt");
        _play.WaitFor(DialogType.Watchtower);
        _play.Run(20);
        // The list also holds entries that are not shown, and these cannot be clicked.
        _play.Rig.Click(_play.Rig.FindAll<UiAffairsProposedTargetsListEntry>().First(beast => beast.SceneObject.ActiveInHierarchy));
        _play.WaitFor(DialogType.Monster);
        // The critical moment is the change from one dialog to the other, when the speaker could
        // take his chance.
        _play.Run(1);
        Assert.False(_player.View.m_touchNotifier.IsActiveAndEnabled);
    }

    [Fact]
    public void A_first_hunt_whose_end_is_never_told_does_not_silence_the_speaker()
    {
        PrepareHunt();
        while (_player.Step != ASK_NAME) _player.Follow();
        var hunt = new Resp.March { id = 1, player = new() { id = (int)_play.PlayerId }, marchType = Shr.MarchType.MarchType_MONSTERATTACK };
        // Goes straight into the client's model, without an order to the server. Unlike the tests
        // above, this one does not wait for the victory message, and still expects to be asked for
        // the name.
        _play.Get<ExtendedMarchModel>().Update(new Resp.ExtendedMarch { march = hunt });
        _player.Follow();
        Assert.Equal(CHOOSE_NAME, _player.Step);
    }

    [Fact]
    public void Whose_beast_has_gone_is_led_to_another_one()
    {
        PrepareHunt();
        // Kept to prove below that the new target is a different one, since the type alone would
        // be Monster for both.
        var beast = UiView.SelectionModel.SelectedMapPosition;
        _play.Command("map/expire_coordinates", new Shr.Coordinates { x = beast.x, y = beast.y });
        _play.Until(() => _player.Step == "TUTO_STEP_HUNT_SELECT_GUARDIAN", "asked for a guardian again");
        Assert.Equal((WmEntityType.Monster, false), (UiView.SelectionModel.SelectedWmEntityType, UiView.SelectionModel.IsSelected(beast)));
    }

    [Fact]
    public void A_beast_that_somebody_else_kills_does_not_keep_the_newcomer_from_gathering()
    {
        _play.PlayUntilCity();
        _player.Model.SetCurrentBlockImmediate("TUTO_BLOCK_GATHER", "", insertCurrentBlock: false);
        while (_player.Step != "TUTO_STEP_GATHER_START") _player.Follow();
        _play.Run(1);
        // Tells the client that beasts have changed, as after somebody else's kill. The gathering
        // step must keep both its place and its selected farming ground.
        _play.Get<WmMonstersChangedSignal>().Dispatch();
        _play.Run(1);
        Assert.Equal(("TUTO_STEP_GATHER_START", WmEntityType.FarmingGround), (_player.Step, UiView.SelectionModel.SelectedWmEntityType));
    }

    /// <summary>No step needs these requests. Each refusal causes a new login, which the player must not notice.</summary>
    [Theory]
    [InlineData("tracking/track")]
    [InlineData("cohortia/group")]
    public void A_newcomer_stays_in_his_city_although_one_request_always_fails(string address)
    {
        // Set before the start, so that requests during the login are refused too. Returning true
        // keeps the server from executing the request.
        _play.Server.Disturb = http =>
        {
            bool isRefused = http.Request.Path.Value!.EndsWith(address);
            if (isRefused) http.Response.StatusCode = 500;
            return Task.FromResult(isRefused);
        };
        // Started here and not by PlayUntilCity, because the first context must be remembered
        // before the city is reached. A restart of the game would replace it.
        _play.Start();
        var context = Context.Root;
        _play.PlayUntilCity();
        List<string> told = [];
        _play.Get<GameErrorSignal>().AddListener(notice => told.Add(notice.ErrorText));
        _play.Run(30);
        Assert.Empty(told);
        Assert.Same(context, Context.Root);
        Assert.False(UiView.MessageBox!.Box.IsOpen);
    }

    /// <summary>Leads to the army setup.</summary>
    void PrepareHunt()
    {
        _play.PlayUntilCity();
        // The hunt block asks for a guardian, and a player who has skipped the earlier blocks
        // needs one from here.
        _play.Command("guardians/give", ("guardianId", "MONSTER_ASSASSIN_CROCODILE"), ("level", 1), ("evolution", 0));
        _player.Model.SetCurrentBlockImmediate("TUTO_BLOCK_HUNT", "", insertCurrentBlock: false);
        while (_player.Step != "TUTO_STEP_HUNT_START") _player.Follow();
        _play.Run(1);
    }

    /// <summary>Nothing is blocked in this step: the player selects troops that have just returned, or leaves the dialog if all of them are away.</summary>
    void FillArmy(string step)
    {
        // Gives returning troops time to arrive. The step may change meanwhile, and then there is
        // nothing to fill; the caller checks this again.
        _play.Run(3);
        if (_player.Step != step) return;
        if (_play.Get<IUiLogicData>().TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER) == 0) _play.Rig.Click(UiView.TopBar!.m_button);
        else if (_play.Sees("Fill")) _play.Click("Fill");
        _play.Run(1);
    }

    void WaitForTroops()
    {
        // Marches of this player count, whatever their purpose; after 120 seconds of game time the
        // wait fails.
        var marches = _play.Get<IUiLogicData>().AffairMarchDataProvider;
        _play.RunUntil(() => marches.GetMarchAmountOfPlayer(_play.PlayerId) == 0, 120, "home");
    }

    void ChooseName(bool withEnter = false)
    {
        WaitForTroops();                    // otherwise there would be none left for gathering
        _play.Run(2);
        _play.Rig.Type(NAME);               // in place of the old one
        if (withEnter) _play.Rig.Key(Key.Enter);
        else _play.Click("Confirm");
        // The step moves on only when the name is accepted, so a refused name fails here.
        _play.Until(() => _player.Step != CHOOSE_NAME, "known by his name");
    }
}
