/*
 * Triggers the tutorial's explanations one by one and lets a TutorialPlayer follow them, which
 * prefers the obvious controls to those below the arrow. The constructor puts the player beyond
 * the onboarding and reloads, so that each test starts in a city with no explanation met. Meet is
 * the centre: it returns to the city, performs the trigger, waits for the expected block, follows
 * it to its end and adds it to _met. Tests of situations without an explanation let the game run
 * for a moment instead, and then assert that there is no current block.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Tutorials;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Forges;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Vocabulary;
using static Tarvenor.Tutorial.TutorialBlockNames;

namespace Tarvenor.Play.Tests;

/// <summary>Plays the explanations that appear when the player first meets a feature, and clicks the obvious controls.</summary>
public sealed class TutorialHelpTests : IDisposable
{
    const int PALACE = 1, FORGE = 10;
    const string GUARDIAN = "MONSTER_ASSASSIN_CROCODILE", TRINKET = "GEAR_TRINKET_COMMON_T1", WEAPON = "GEAR_WEAPON_COMMON_T1";

    readonly PlayRig _play = new();
    readonly TutorialPlayer _player;
    /// <summary>
    /// Blocks in the order in which they were completed; it is compared with the server's list, so
    /// the order matters.
    /// </summary>
    readonly List<string> _met = [];

    public TutorialHelpTests()
    {
        _player = new(_play) { TakesTheObvious = true };
        _play.PlayUntilCity();
        long player = _play.PlayerId;
        // Changes the server's row only, and the client learns of it through the reload below.
        _play.Change(world => world.Table<PlayerRow>().Edit(player)!.TutorialStatus = Shr.PlayerTutorialStatus.PlayerTutorialStatus_IN_GAME);
        _play.Reload();
    }

    static IUiLogicData Data => UiView.Data;

    public void Dispose() => _play.Dispose();

    [Fact]
    public void City_and_map_are_explained_once()
    {
        Meet(PALACE_ENTERED, () => _play.ClickBuilding(PALACE));
        Assert.Equal(DialogType.Upgrade, UiView.DialogManager!.GetCurrentDialogType());
        Meet(BARRACKS_ENTERED, () => _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Barracks, UiActionButtonType.VisitBuilding));
        // Following the explanation must have led to a real order: at the step for the training,
        // TutorialPlayer types an amount and presses Enter.
        Assert.True(Data.TroopDataProvider.GetActiveTaskCount(UiTroopCategory.All) > 0);
        Meet(WORLD_MAP, () => _play.Click("Map"));
        Assert.Equal(DialogType.Watchtower, UiView.DialogManager.GetCurrentDialogType());
        var map = new MapPlayer(_play);
        map.WaitForCamera();
        Meet(MONSTER, () => Send(map, DialogType.Monster, "Attack", thing => thing is { Kind: MapThingKind.Monster, Level: 1 }));
        Meet(FARMING_GROUND, () => Send(map, DialogType.FarmingGround, "Gather", IsField));
        // Chosen before the march, and recognized by its id afterwards, so that the attack goes to
        // exactly the field that the player occupies.
        var occupied = map.FindAll(IsField)[^1];
        _play.Command("march/occupy", new Shr.Coordinates { x = occupied.X, y = occupied.Y });
        Meet(ATTACK_FARMING_GROUND, () => Send(map, DialogType.FarmingGround, "Attack", thing => thing.Id == occupied.Id));
        Meet(ATTACK_CITY, () => Send(map, DialogType.City, "Attack", thing => thing.Kind == MapThingKind.BotCity));
        Assert.NotEqual(DialogType.MarchSetup, UiView.DialogManager.GetCurrentDialogType());
        // The same action triggers two different blocks, one at the first attempt to spy and the
        // other at the second, so these two lines cannot be swapped.
        Meet(PRESENT_SPY, () => Send(map, DialogType.City, "Spy", thing => thing.Kind == MapThingKind.BotCity));
        Meet(EXPLAIN_SPY, () => Send(map, DialogType.City, "Spy", thing => thing.Kind == MapThingKind.BotCity));
        Meet(JOIN_ALLIANCE, () => _play.Click("Alliance"));
        _play.Click("Join");
        _play.Until(Data.AllianceDataProvider.IsPartOfAlliance, "among friends");

        Meet(OBELISK, _play.Reload);        // the block starts when the player is in the city
        _play.LookAtCity();
        // This click brought the first explanation above. That block is finished, so now only the
        // dialog may appear.
        _play.ClickBuilding(PALACE);
        _play.WaitFor(DialogType.Info);
        Assert.False(_player.Model.IsTutorialActive());
        long player = _play.PlayerId;
        // Equal only if the server has the same blocks in the same order. A block that was stored
        // twice, or finished without being expected here, would show.
        Assert.Equal(_met, _play.Ask(world => world.Table<TutorialRow>().Get(player)!.Finished));
    }

    [Fact]
    public void Map_is_explained_once_no_dialog_covers_it()
    {
        // The check is part of the trigger: nothing may be explained while the Watchtower covers
        // the map, and Meet sees the block only after the dialogs have closed.
        Meet(WORLD_MAP, () =>
        {
            _play.Get<UiSwitchToWorldmapAndInitiateHuntSignal>().Dispatch();
            _play.WaitFor(DialogType.Watchtower);
            _play.Run(1);
            Assert.Null(_player.Model.CurrentBlock?.id);
            UiView.DialogManager!.CloseAll(immediate: false);
        });
    }

    [Fact]
    public void Map_is_explained_at_the_next_visit_to_a_player_who_leaves_it_from_a_dialog()
    {
        var map = new MapPlayer(_play);
        map.FlyTo(map.Home, WmEntityType.City);
        // Leaves the map through the card of the player's own city, so the map was never free of
        // dialogs and its explanation is still due.
        _play.Click("Enter");
        _play.Until(() => _play.Application.InsideCity, "back in the city");
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);
        Meet(WORLD_MAP, () => _play.Click("Map"));
    }

    [Fact]
    public void The_first_piece_of_gear_is_made_and_worn()
    {
        _play.Command("city/max_city");
        // Level 1 is deliberately too low for WEAPON, so the first claim must not start the
        // explanation about wearing. At level 5, further down, TRINKET can be worn.
        _play.Command("guardians/give", ("guardianId", GUARDIAN), ("level", 1), ("evolution", 0));
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_MONSTERMATERIAL_{GUARDIAN}", amount = 10 }] });
        Meet(FORGE_ENTERED, () => _play.ClickBuilding(FORGE));
        // Not wrapped in Meet, since no block may start here.
        Craft(WEAPON);
        _play.Click("OK");
        Assert.Null(_player.Model.CurrentBlock?.id);            // his level is too low for a weapon
        _play.Command("guardians/give", ("guardianId", GUARDIAN), ("level", 5), ("evolution", 0));
        Meet(CRAFTING_CLAIM_AND_EQUIP, () => Craft(TRINKET));
        _play.Click("Bind and wear");            // binds the piece to this guardian permanently
        long guardian = Data.GuardianDataProvider.GetUniqueIdOwn(GUARDIAN);
        _play.Until(() => Data.GuardianGearDataProvider.GetEquippedGearList(guardian).Any(piece => piece.DefinitionId == TRINKET), "seen with the new piece");
    }

    [Fact]
    public void Who_looks_after_his_recruits_is_not_told_to_train_others_at_the_same_time()
    {
        // Ordered through the service, so that the training runs before the barracks are entered
        // for the first time.
        _play.Get<ITroopService>().Produce(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, 10, premiumCost: 0);
        _play.Until(() => Data.TroopDataProvider.GetActiveTaskCount(UiTroopCategory.All) > 0, "training");
        OpenBarracks();
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);
        _play.Rig.Click(_play.Seen<UiTierCategoryList>().GetTroopEntryByTroopId(UiTroopId.TROOP_T1_RANGED)!);
        DialogType.Inventory.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Inventory);
        // The training ends while the inventory covers the barracks. The busy queue can then no
        // longer be the reason for the missing explanation, only the page of the single troop.
        _play.Command("clock/finish_all");
        // Leads back from the inventory to the dialog that was open before, which is the page of
        // the chosen troop.
        _play.Rig.Click(UiView.TopBar!.m_button);
        _play.WaitFor(DialogType.Building);
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);            // the page of one troop does not offer the others
        // Enters from the city again, now with an idle queue and all troops on offer, so the
        // explanation that was held back has to come.
        Meet(BARRACKS_ENTERED, OpenBarracks);

        void OpenBarracks()
        {
            _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Barracks, UiActionButtonType.VisitBuilding);
            _play.WaitFor(DialogType.Building);
        }
    }

    [Fact]
    public void Who_is_led_to_the_upgrade_of_the_forge_is_told_about_it_afterwards()
    {
        _play.Command("city/max_city");
        // In a completed city nothing would be left to upgrade, so the forge alone goes back to
        // level 1.
        _play.Change(world => world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(building => building.Slot == FORGE)).Level = 1);
        _play.Reload();
        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Forge, UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);            // the crafting book is not offered there
        _play.Rig.Click(UiView.TopBar!.m_button);
        // Meet does not fit here, as it would first return to the city, while this explanation
        // must follow directly from leaving the upgrade.
        _play.Until(() => _player.Model.IsCurrentBlock(FORGE_ENTERED), "welcome in the forge");
    }

    [Fact]
    public void Alliances_are_explained_also_to_a_player_who_enters_them_through_the_embassy()
    {
        _play.Command("city/max_city");
        // Differs from the tour of the city only in the entrance: there the same block is
        // triggered by the Alliance button.
        Meet(JOIN_ALLIANCE, () => _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Embassy, UiActionButtonType.VisitBuilding));
    }

    [Fact]
    public void Who_sends_troops_to_an_ally_is_not_warned_of_attacking_a_city()
    {
        _play.Command("alliance/fill", ("members", 2));
        var friend = new Friend(_play);
        friend.Command("city/max_city");        // has room for the troops of allies
        var map = new MapPlayer(_play);
        // The map's own explanation has to be over first. Otherwise it would start here and be the
        // current block at the final check.
        Meet(WORLD_MAP, () => _play.Click("Map"));
        var city = _play.Ask(_ => _play.Server.Get<MapBook>().CityOf(friend.Id)!.Value.Tile);
        map.FlyTo(new(city.X, city.Y));
        map.Tap(new(city.X, city.Y));
        _play.Until(() => _play.Sees("Send troops"), "able to help");
        _play.Click("Send troops");
        _play.WaitFor(DialogType.MarchSetup);
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);
    }

    [Fact]
    public void Who_has_joined_an_alliance_elsewhere_is_not_told_to_choose_one()
    {
        // An alliance that is not locked can be joined at once. Its page is opened directly, so
        // the list in which the player would choose one is not seen before he is a member.
        int alliance = _play.Ask(world => world.Table<AllianceRow>().All.First(row => !row.IsLocked).Id);
        DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(alliance), closeOthers: true);
        _play.Click("Join");
        _play.WaitFor(DialogType.Alliances);
        _play.Run(1);
        Assert.Null(_player.Model.CurrentBlock?.id);
    }

    /// <summary>Excludes the shrines of killed beasts.</summary>
    static bool IsField(MapThingRow thing) => thing is { Kind: MapThingKind.FarmingGround, IsRenewed: true };

    /// <summary>
    /// Makes one piece from plan to claim and leaves the dialog after the claim open, where the
    /// caller decides between "OK" and "Bind and wear".
    /// </summary>
    void Craft(string plan)
    {
        _play.Command("gear/add_materials", ("plan", plan), ("amount", 1));
        DialogType.CraftingPlan.OpenDialog(new CraftingPlanDialogContext(plan), closeOthers: true);
        _play.WaitFor(DialogType.CraftingPlan);
        _play.Rig.Click(_play.Seen<UiCraftingPlanDetailDialog>().m_startCraftingButton);
        // The order must have arrived before time is skipped, or there would be nothing to finish
        // and nothing to claim.
        _play.Until(Data.GuardianGearDataProvider.IsCraftingInProgress, "crafting");
        _play.Command("clock/finish_all");
        DialogType.CraftingBook.OpenDialog(closeOthers: true);
        _play.Click("Claim");
    }

    /// <summary>
    /// Meet has just returned to the city, so map.Open has to reach the map by itself before it
    /// opens the card of a matching thing.
    /// </summary>
    void Send(MapPlayer map, DialogType card, string button, Func<MapThingRow, bool> isWanted)
    {
        map.Open(card, isWanted);
        _play.Click(button);
        // The question appears only in some cases, so it is looked for once and not waited for.
        if (_play.Sees("Yes")) _play.Click("Yes");          // ends the shield
    }

    /// <summary>
    /// The trigger must not wait for the block itself. If the block does not appear, the wait below
    /// fails and names it.
    /// </summary>
    void Meet(string block, Action how)
    {
        _play.LookAtCity();
        how();
        _play.Until(() => _player.Model.IsCurrentBlock(block), $"told about {block}");
        while (_player.Model.IsCurrentBlock(block)) _player.Follow();
        _play.Run(1);
        // Reached only after the block has been followed to its end, so an explanation that breaks
        // off is not counted as met.
        _met.Add(block);
    }
}
