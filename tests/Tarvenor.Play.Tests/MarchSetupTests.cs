/*
 * Plays the setup of hunts, attacks, gathering and spying from the card of a target on the map to
 * the march in the server's table. The constructor enters the city and then the map, where
 * MapPlayer finds targets and opens their cards; OpenHunt and OpenSetup lead on to the dialog. The
 * tests compare what the client shows with what the server has stored, which Marches reads. Others
 * lose, delay or falsify an answer, or remove the target, to check when the setup may close and
 * what it has to keep.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Rallies;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Screens.MarchSetups.Leaders;
using Tarvenor.Ui.Screens.MarchSetups.Presets;
using Tarvenor.Ui.Screens.MarchSetups.Tiers;
using Tarvenor.Ui.Screens.Spies;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Play.Tests;

/// <summary>Sets up marches with clicks, and sends them through the real server.</summary>
public sealed class MarchSetupTests : IDisposable
{
    /// <summary>The number of troops of a new player, which is sufficient for the weakest beast.</summary>
    const int TROOPS = 30;

    readonly PlayRig _play = new();
    readonly MapPlayer _map;

    /// <summary>
    /// The order matters: Enter clicks a button in the city's bottom bar, so the city has to be
    /// reached first.
    /// </summary>
    public MarchSetupTests()
    {
        _play.PlayUntilCity();
        _map = new(_play);
        _map.Enter();
    }

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;
    /// <summary>
    /// DialogType.Invalid when no dialog is open, which is how the tests recognise that an army has
    /// left.
    /// </summary>
    static DialogType Dialog => UiView.DialogManager!.GetCurrentDialogType();
    UiMarchSetupStartButton StartButton => _play.Seen<UiMarchSetupStartButton>();
    /// <summary>
    /// Found again on each use, and only there while the setup is open.
    /// </summary>
    UiMarchSetupTroopTierEntry Infantry => _play.Seen<UiMarchSetupTroopTierEntry>();

    /// <summary>
    /// Follows one army from empty to too weak to sufficient, then compares the duration, the
    /// troops and the stamina on show with what the server has made of them.
    /// </summary>
    [Fact]
    public void A_hunt_goes_as_it_was_shown()
    {
        double stamina = Data.CityResourcesDataProvider.GetValue(UiResourceType.Stamina);
        OpenHunt();
        AssertSees("Hunt", "Level 1", $"{TROOPS} of 100 troops", "Marches: 0/2");
        _play.Click("Clear");
        _play.Until(() => _play.Sees("Choose some troops first."), "told to choose troops");
        // A click with an empty army must do nothing, so the setup is still expected to be open.
        _play.Rig.Click(StartButton);
        Assert.Equal(DialogType.MarchSetup, Dialog);

        // One soldier is too weak for the beast; the click on the troop's picture below adds
        // enough to end the warning.
        _play.Rig.Click(Infantry.m_troopSetupEntry.m_buttonPlus);
        _play.Until(() => _play.Sees("This march is weaker than the beast."), "warned");
        _play.Rig.Click(Infantry.m_troopSetupEntry.m_troopImageButton!);
        _play.Until(() => !_play.Sees("This march is weaker than the beast."), "strong enough");
        int seconds = _play.Get<UiMarchSetupViewModelMonster>().GetMarchDurationSec();
        AssertSees(UiTextTools.FormatRemainingTime(seconds, twoParts: true));

        _play.Rig.Click(StartButton);
        // The second click comes at once, before the setup has closed, and must not send another
        // march; Assert.Single below would find it.
        _play.Rig.Click(StartButton);
        _play.WaitFor(DialogType.Invalid);

        var march = Assert.Single(Marches());
        // The client's forecast has to match the server's travel time as well as the span between
        // start and arrival.
        Assert.Equal((seconds, (long)seconds, TROOPS), (march.TravelSeconds, march.ArrivalAt - march.StartAt, march.Troops.Sum(troop => troop.Ready)));
        // The price is 5. The lower bound leaves room for a little stamina gained during the wait:
        // a fall from 100 to 95.04 counts as 4.96 and passes.
        _play.Until(() => stamina - Data.CityResourcesDataProvider.GetValue(UiResourceType.Stamina) is > 4.9 and <= 5, "charged the stamina that was shown");
        Assert.Equal(0, Data.TroopDataProvider.GetAmountInCity(UiTroopId.TROOP_T1_DAMAGER));
    }

    [Fact]
    public void A_guardian_who_is_clicked_leads_the_hunt_and_learns_from_it()
    {
        const string tree = "MONSTER_HEALER_TREE";
        _play.Command("guardians/give", ("guardianId", tree), ("level", 3), ("evolution", 1));
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueIdOwn(tree);
        // Kept for the comparison at the end. A new level starts a new count, so the missing
        // experience may even be higher than before; that is why a level above 3 counts as success
        // too.
        float missing = guardians.GetRemainingXp(id);
        OpenHunt();
        _play.Rig.Click(_play.Seen<UiMarchSetupGuardianEntry>());
        _play.Until(() => _play.Seen<UiMarchSetupGuardianBar>().m_deselectButton.IsActiveAndEnabled, "chosen");
        _play.Run(0.5);
        _play.Rig.Click(StartButton);
        _play.Until(() => guardians.IsOnMarch(id), "on its way");
        _play.RunUntil(() => !guardians.IsOnMarch(id), 120, "home");
        Assert.True(guardians.GetLevel(id) > 3 || guardians.GetRemainingXp(id) < missing);
    }

    [Fact]
    public void Whoever_gets_stamina_on_the_way_finds_the_army_that_he_had_chosen()
    {
        _play.Command("guardians/give", ("guardianId", "MONSTER_HEALER_TREE"), ("level", 3), ("evolution", 1));
        var army = _play.Get<UiMarchSetupViewModelMonster>();
        OpenHunt();
        // Differs from the 30 that the setup proposes, so a setup that was merely filled anew on
        // the way back would be noticed.
        SetInfantry(12);
        // One point is less than the hunt costs, so the start button leads to the offer of stamina
        // instead of sending the army.
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_STAMINA", amount = 1 }] });
        LookForStamina();
        Assert.Equal(12, army.GetCurrentMarchSize());

        _play.Rig.Click(_play.Seen<UiMarchSetupGuardianEntry>());
        _play.Click("Clear");
        // The army must not be empty here, or the start button would not get as far as the
        // question of stamina.
        _play.Click("Fill");
        LookForStamina();
        Assert.Equal("MONSTER_HEALER_TREE", army.GetCurrentGuardian());

        // Makes the detour from the setup to the inventory and back with Escape. The setup has to
        // be open before, and is open again afterwards.
        void LookForStamina()
        {
            _play.Rig.Click(StartButton);
            _play.Click("Get stamina");
            _play.WaitFor(DialogType.Inventory);
            _play.Rig.Key(Key.Escape);
            _play.WaitFor(DialogType.MarchSetup);
        }
    }

    /// <summary>
    /// Takes a preset through its whole life: a cancelled name, a saved one, a visit to the shop, a
    /// changed army, its return and its deletion.
    /// </summary>
    [Fact]
    public void A_saved_army_comes_back_with_one_click()
    {
        OpenHunt();
        SetInfantry(12);
        _play.Rig.Click(Preset(1));
        _play.Until(() => _play.Sees("New preset"), "asked for a name");
        var popup = _play.Seen<UiMarchSetupPresetPopup>();
        _play.Rig.Click(popup.m_cancelButton);
        _play.Until(() => !_play.Sees("New preset"), "cancelled");
        _play.Run(0.5);
        _play.Rig.Click(Preset(1));
        _play.Until(() => _play.Sees("New preset"), "asked again");
        // No field is clicked first, so the popup must have put the cursor into the name by
        // itself.
        _play.Rig.Type("Scouts");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => Preset(1).m_label.Value == "Scouts" && Preset(1).Selected, "saved");
        DialogType.Payment.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Payment);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.MarchSetup);
        Assert.True(Preset(1).Selected, "after a look at the shop");

        // The preset holds 12, so with 5 the army no longer matches it, and the slot must lose its
        // mark.
        SetInfantry(5);
        _play.Until(() => !Preset(1).Selected, "another army");
        _play.Rig.Click(Preset(1));
        _play.Click("Use preset");
        _play.Until(() => _play.Sees("12 of 100 troops"), "as it was saved");

        _play.Run(0.5);
        _play.Rig.Click(_play.Seen<UiMarchSetupPresetBar>().m_deleteButton);
        // A deleted preset leaves its slot in place with an empty label, so Preset(1) still finds
        // it.
        _play.Until(() => Preset(1).m_label.Value == "", "deleted");
    }

    [Fact]
    public void A_saved_army_that_is_renamed_keeps_the_troops_that_are_not_at_home()
    {
        // Saves 60 troops although only 30 are at home. Renaming must store the 60 again and not
        // the 30 that the setup can show.
        _play.Get<MarchPresetOrders>().Set(1, new Dictionary<UiTroopId, int> { [UiTroopId.TROOP_T1_DAMAGER] = 2 * TROOPS }, "", "Army", "");
        OpenHunt();
        _play.Rig.Click(Preset(1));
        _play.Until(() => Preset(1).Selected, "chosen");
        _play.Run(0.5);
        _play.Rig.Click(_play.Seen<UiMarchSetupPresetBar>().m_editButton);
        _play.Until(() => _play.Sees("Edit preset"), "asked for a name");
        _play.Rig.Type("Scouts");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => Preset(1).m_label.Value == "Scouts", "renamed");
        Assert.Equal(2 * TROOPS, Data.MarchPresetDataProvider.GetPresetArmySetup(1)!.GetTotalArmySize());
    }

    [Fact]
    public void A_saved_army_that_is_not_at_home_does_not_look_emptied_and_marches_when_it_is_back()
    {
        // A new player has none of these troops, so both presets are complete but cannot be
        // filled. The setup has to say so, instead of asking for troops as it does without a
        // preset.
        foreach (int id in new[] { 1, 2 })
            _play.Get<MarchPresetOrders>().Set(id, new Dictionary<UiTroopId, int> { [UiTroopId.TROOP_T3_RANGED] = 5 }, "", $"Army {id}", "");
        OpenHunt();
        _play.Rig.Click(Preset(1));
        _play.Until(() => _play.Sees("The preset's troops are not at home."), "told where they are");
        _play.Run(0.5);
        _play.Rig.Click(_play.Seen<UiMarchSetupPresetBar>().m_deleteButton);
        _play.Until(() => _play.Sees("Choose some troops first."), "told what to do without a preset");
        _play.Rig.Click(Preset(2));
        _play.Until(() => _play.Sees("The preset's troops are not at home."), "told the same of the other one");
        // The preset asks for 5. With 2 at home the army grows to 2, with 5 to its full size,
        // without another click on the slot.
        foreach (int home in new[] { 2, 5 })
        {
            _play.Command("troops/set", new Req.TroopDataList { troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T3_RANGED, amount = home }] });
            _play.Until(() => _play.Sees($"{home} of 100 troops"), $"joined by all {home} at home");
        }
    }

    [Fact]
    public void An_army_that_is_chosen_while_another_is_being_deleted_stays_chosen()
    {
        // The second slot used here is the first that needs VIP, so points and a day of VIP time
        // come before the presets are saved.
        _play.Command("vip/points", ("points", 100_000));
        _play.Command("vip/active_until", ("activeUntil", (long)_play.Clock.Exact + 86_400));
        _play.Click("OK");
        int other = UiMarchSetupPresetList.FIRST_VIP_ID;
        foreach (int id in new[] { 1, other })
            _play.Get<MarchPresetOrders>().Set(id, new Dictionary<UiTroopId, int> { [UiTroopId.TROOP_T1_DAMAGER] = 5 }, "", $"Army {id}", "");
        OpenHunt();
        _play.Rig.Click(Preset(1));
        _play.Until(() => Preset(1).Selected, "chosen");
        // The server deletes preset 1, but the client learns of it only at SetResult, when the
        // other army has been chosen. The late answer may empty the first slot, not the new
        // choice.
        var answer = _play.DelayAnswer("delete");
        _play.Rig.Click(_play.Seen<UiMarchSetupPresetBar>().m_deleteButton);
        _play.Rig.Click(Preset(other));
        _play.Until(() => Preset(other).Selected, "chosen instead");
        answer.SetResult();
        _play.Until(() => Preset(1).m_label.Value == "", "deleted");
        Assert.True(Preset(other).Selected);
    }

    /// <summary>
    /// The first two armies use up both marches; the third attempt must lead to an offer instead of
    /// a march.
    /// </summary>
    [Fact]
    public void Whose_marches_are_all_out_learns_how_to_get_another()
    {
        var grounds = _map.FindAll(thing => thing.Kind == MapThingKind.FarmingGround);
        for (int sent = 0; sent < 3; sent++)
        {
            _map.FlyTo(new(grounds[sent].X, grounds[sent].Y), WmEntityType.FarmingGround);
            OpenSetup("Gather");
            // Three troops for each attempt, so that the 30 at home suffice for all of them and
            // only the number of marches sets the limit.
            SetInfantry(3);
            // Shows 0/2, then 1/2, then a coloured 2/2, as the third setup opens with no march
            // left.
            AssertSees($"Marches: {(sent < 2 ? $"{sent}" : UiTextTools.MakeColored($"{sent}", Theme.Negative))}/2");
            _play.Rig.Click(StartButton);
            // The third setup is not expected to close, so waiting for that would fail.
            if (sent < 2) _play.WaitFor(DialogType.Invalid);
        }
        _play.Until(() => _play.Sees("One more march"), "offered the item for it");
        _play.Click("Cancel");
        Assert.Equal(2, Marches().Count);
    }

    [Fact]
    public void An_army_that_is_sent_to_gather_attacks_nobody()
    {
        var ground = _map.Open(DialogType.FarmingGround, thing => thing.Kind == MapThingKind.FarmingGround);
        OpenSetup("Gather");
        // Comes after the setup has opened, so the ground was free when the player chose to
        // gather. The march must still be one of gathering and not turn into an attack.
        _play.Command("march/occupy", ground.Tile.ToMessage());
        _play.Until(() => !Data.FarmingGroundDataProvider.IsNotOccupied(), "overtaken by somebody else");
        _play.Rig.Click(StartButton);
        _play.WaitFor(DialogType.Invalid);
        Assert.Equal(Shr.MarchType.MarchType_FARM, Assert.Single(Marches()).Type);
    }

    [Fact]
    public void A_target_that_has_gone_closes_the_setup_and_a_lost_answer_does_not()
    {
        var beast = _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        // Gives the client's copy of the beast an id that the server does not know. The beast
        // stays on the map, so the client finds out only from the answer to its march.
        _play.Get<WmMonsterDataModel>().GetMonster(beast.X, beast.Y)!.Id = long.MaxValue;
        OpenSetup("Attack");
        // The first attempt gets no answer, which says nothing about the target, so the setup
        // stays open for another try. The second one is answered, and closes it.
        _play.LoseNext("march/send");
        _play.Rig.Click(StartButton);
        Assert.True(StartButton.m_look.Busy);
        _play.Until(() => !StartButton.m_look.Busy, "told that nothing came of it");
        Assert.Equal((DialogType.MarchSetup, 0), (Dialog, Marches().Count));

        _play.Until(() => _play.Sees("OK"), "told that the answer got lost");
        _play.Click("OK");
        _play.Run(1);
        _play.Rig.Click(StartButton);
        _play.Until(() => _play.Sees("Target gone"), "told that it is gone");
        _play.Click("OK");
        _play.Until(() => Dialog != DialogType.MarchSetup, "closed");
        Assert.Empty(Marches());
    }

    /// <summary>No box tells of such a fault, so a closed setup would look like an army that has left.</summary>
    [Fact]
    public void A_fault_of_the_server_leaves_the_setup_open()
    {
        OpenHunt();
        // Answers the sending of a march with a fault of its own. False lets the server handle a
        // request as usual, true means that the answer has been written.
        _play.Server.Disturb = async http =>
        {
            if (!http.Request.Path.Value!.EndsWith("march/send")) return false;
            var fault = new Resp.GameError { errorGroup = -1, errorCode = -1 };
            // Set before the body, since headers can no longer be changed once the body is being
            // sent.
            http.Response.Headers["X-PROTOBUF-MESSAGE"] = fault.WireName;
            await http.Response.Body.WriteAsync(fault.ToBytes());
            return true;
        };
        _play.Rig.Click(StartButton);
        Assert.True(StartButton.m_look.Busy);
        _play.Until(() => !StartButton.m_look.Busy, "told that nothing came of it");
        _play.Run(1);
        Assert.Equal(DialogType.MarchSetup, Dialog);
        // The log is where the fault shows, once and not repeatedly.
        Assert.Single(_play.Rig.Errors);
        _play.Rig.Errors.Clear();
    }

    /// <summary>
    /// Checks both setups, the one for armies and the one for spies. Here nothing has been sent
    /// yet, so the news must come from the map and not from a refusal.
    /// </summary>
    [Theory]
    [InlineData(MapThingKind.Monster, DialogType.Monster, "Attack", DialogType.MarchSetup)]
    [InlineData(MapThingKind.BotCity, DialogType.City, "Spy", DialogType.SetupSpy)]
    public void Who_prepares_a_march_is_told_when_its_target_disappears(MapThingKind kind, DialogType card, string button, DialogType setup)
    {
        // The level matters for beasts only; a city of any level will do.
        var target = _map.Open(card, thing => thing.Kind == kind && (kind != MapThingKind.Monster || thing.Level == 1));
        _play.Click(button);
        _play.WaitFor(setup);
        _play.Let(_ => _play.Server.Get<MapBook>().Remove(_play.Server.Get<MapBook>().Find(target.Id)!));
        _play.Until(() => _play.Sees("Target gone"), "told");
        _play.WaitFor(DialogType.Invalid);
    }

    /// <summary>
    /// The refusal belongs to a setup that the player has left. It still has to be told, but must
    /// not close the setup that was opened since.
    /// </summary>
    [Fact]
    public void Who_does_not_wait_for_the_answer_still_learns_that_the_target_has_gone()
    {
        var beast = _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        _play.Get<WmMonsterDataModel>().GetMonster(beast.X, beast.Y)!.Id = long.MaxValue;
        OpenSetup("Attack");
        // Holds the request until the second setup is open, so that the answer finds another
        // dialog than the one that asked.
        var answer = _play.Delay("march/send");
        _play.Rig.Click(StartButton);
        _play.Run(0.5);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Monster);
        OpenSetup("Attack");
        answer.SetResult();
        _play.Until(() => _play.Sees("Target gone"), "told that it is gone");
        _play.Click("OK");
        _play.Run(1);
        Assert.Equal(DialogType.MarchSetup, Dialog);
    }

    /// <summary>The alliance building was looked at before, the rally while the setup was open.</summary>
    [Fact]
    public void A_hunt_stays_one_whatever_else_the_player_has_looked_at()
    {
        const int building = 77;
        _play.Command("alliance/fill", ("members", 10));
        _play.Command("rally/call");
        _play.Until(() => Data.RallyInfoDataProvider.GetRallyCount() == 1, "told of a rally");
        List<long> rallies = [];
        Data.RallyDetailDataProvider.GetRallyIds(rallies);
        // Leaves a building selected from before the hunt. The signal for that same building below
        // must not bring up a message or change the hunt.
        UiView.SelectionModel.SetSelectedAllianceBuilding(AllianceBuildingType.Citadel, building);
        OpenHunt();
        _play.Get<AllianceBuildingStateChangedSignal>().Dispatch(building);
        _play.Run(0.5);
        Assert.False(_play.Sees("OK"));

        _play.Get<RallyShowDetailScreenSignal>().Dispatch(rallies[0]);
        _play.WaitFor(DialogType.Alliances);
        _play.Run(1);
        // Goes back from the rally to the setup, which must still show the beast and not the
        // rally's target.
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.MarchSetup);
        AssertSees("Hunt", "Level 1");
    }

    [Fact]
    public void Rows_of_troops_follow_the_army_after_their_tier_was_folded()
    {
        OpenHunt();
        var fold = _play.Seen<UiMarchSetupTroopTierCategoryEntry>().m_tierSeparator.m_visibilityToggle.m_button;
        // The first click folds the tier, the second unfolds it, with time for each movement to
        // end. The row must then still follow the army, which Clear sets to 0.
        for (int i = 0; i < 2; i++)
        {
            _play.Rig.Click(fold);
            _play.Run(0.7);
        }
        _play.Click("Clear");
        _play.Run(0.5);
        Assert.Equal("0", Infantry.m_troopSetupEntry.m_troopCurrentAmount.Value);
    }

    [Fact]
    public void An_attack_ends_the_own_shield_after_a_question_and_spies_cost_what_is_shown()
    {
        var city = _map.Open(DialogType.City, thing => thing.Kind == MapThingKind.BotCity);
        _play.Click("Attack");
        _play.Click("Yes");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(0.5);
        // Takes back an earlier consent, so that the question about the player's own shield is
        // asked again at the start button.
        Data.StateModel.ShieldLossConfirmed = false;
        // A shield on the target without an end makes the start button object to the target first;
        // taking it away below lets the next click reach the question about the own shield.
        Shield(until: long.MaxValue);
        _play.Rig.Click(StartButton);
        _play.Click("OK");      // the question about the target's shield comes before the one about the player's own
        Shield(until: 0);
        _play.Run(0.5);
        _play.Rig.Click(StartButton);
        _play.Click("Yes");
        _play.WaitFor(DialogType.Invalid);
        Assert.Equal((city.Id, Shr.MarchType.MarchType_PLUNDER), (Marches()[0].TargetId, Marches()[0].Type));
        _play.Until(() => !Data.CityDataProvider.PlayerShieldActive, "without a shield");

        _map.FlyTo(new(city.X, city.Y), WmEntityType.City);
        _play.Click("Spy");
        _play.WaitFor(DialogType.SetupSpy);
        double gold = Data.CityResourcesDataProvider.GetValue(UiResourceType.Gold);
        // Read together with the gold while the dialog is open, because sending the spies changes
        // the stock.
        int price = Data.StateModel.GetRequiredResource(UiResourceType.Gold);
        AssertSees(UiTextTools.FormatResourceValue((long)price));
        _play.Rig.Click(_play.Seen<UiSpyConfirmDialog>().m_btConfirm);
        _play.WaitFor(DialogType.Invalid);
        Assert.Equal(2, Marches().Count);
        // Allows for gold that comes in during the wait: with 1000 before, a price of 300 and 701
        // left, the difference is 1 and passes.
        _play.Until(() => Math.Abs(gold - Data.CityResourcesDataProvider.GetValue(UiResourceType.Gold) - price) < 2, "charged that");
    }

    /// <summary>Simulates the server's information about the selected city.</summary>
    static void Shield(long until)
    {
        // Needs a selected city, which opening its card provides.
        var city = Data.CityDataProvider.GetSelectedCity()!;
        // Id and name are repeated from the present city, so that these two stay as they are while
        // the shield changes.
        city.UpdateCityData(new() { id = city.Id, name = city.Name, shieldActiveUntil = until });
    }

    /// <summary>
    /// Takes the nearest beast of level 1, the kind that a new player's troops can defeat.
    /// </summary>
    void OpenHunt()
    {
        _map.Open(DialogType.Monster, thing => thing is { Kind: MapThingKind.Monster, Level: 1 });
        OpenSetup("Attack");
    }

    /// <summary>
    /// Expects the target's card to be open with this button on it. The half second lets the dialog
    /// settle before the first click.
    /// </summary>
    void OpenSetup(string button)
    {
        _play.Click(button);
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(0.5);
    }

    /// <summary>
    /// Fails unless exactly one visible slot has this id, so the setup must be open.
    /// </summary>
    UiMarchSetupPresetSlot Preset(int id) =>
        _play.Rig.FindAll<UiMarchSetupPresetSlot>().Single(slot => slot.SceneObject.ActiveInHierarchy && slot.PresetId == id);

    /// <summary>
    /// Moves the slider by its value and not with the mouse, to hit the amount exactly; the short
    /// run lets the setup take it over.
    /// </summary>
    void SetInfantry(int amount)
    {
        Infantry.m_troopSetupEntry.m_troopAmountSlider.Value = amount;
        _play.Run(0.2);
    }

    /// <summary>
    /// Asks the server and not the client, so the tests see what has really been sent. Only the
    /// player's own marches count.
    /// </summary>
    List<MarchRow> Marches()
    {
        long player = _play.PlayerId;
        return _play.Ask(world => world.Table<MarchRow>().Of(player).ToList());
    }

    /// <summary>
    /// Collects the texts that are missing and compares them with an empty list, so a failure names
    /// them instead of just saying false.
    /// </summary>
    void AssertSees(params string[] texts) => Assert.Equal([], texts.Where(text => !_play.Sees(text)));
}
