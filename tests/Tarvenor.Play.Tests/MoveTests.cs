/*
 * Starts a move of the farm in a running city, interrupts it in different ways and checks where
 * the buildings stand and whether move mode is over. The constructor enters the city, so the tests
 * begin there. Most go through BeginMove, which leaves the game in move mode, with or without a
 * building already chosen. The state is then read from the building model, the selection model and
 * the current dialog.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that only the player's own clicks on the city move a building. Whatever leads him elsewhere ends the move.</summary>
public sealed class MoveTests : IDisposable
{
    const int FARM = 25, SECOND_FARM = 26, MIDDLE_RING = 14;

    readonly PlayRig _play = new();

    public MoveTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static DialogType Dialog => UiView.DialogManager!.GetCurrentDialogType();
    /// <summary>
    /// Gives null for a slot without a building. The id tells one farm from the other, so two farms
    /// that had changed places would be noticed.
    /// </summary>
    long? At(int slot) => _play.Get<BuildingsModel>().GetBySlotId(slot)?.buildingId;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_link_to_another_building_shows_it_and_moves_nothing(bool hasChosen)
    {
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        // The link needs a second building as its target, so one is built and awaited before the
        // places are noted.
        _play.Get<IBuildingsService>().Create(SECOND_FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        _play.RunUntil(() => UiView.Data.BuildingDataProvider.GetStatus(SECOND_FARM) == UiBuildingState.Idle, seconds: 120, "built");
        var before = (At(FARM), At(SECOND_FARM));
        BeginMove(hasChosen);

        _play.Get<UiGoToSlotSignal>().Dispatch(SECOND_FARM, UiActionButtonType.BuildingInfo);
        _play.Run(2);

        Assert.Equal(before, (At(FARM), At(SECOND_FARM)));
        // Three things are checked together: the panel is open, it belongs to the linked farm and
        // not to the one being moved, and move mode is over.
        Assert.Equal((DialogType.ProductionInfo, SECOND_FARM, false), (Dialog, UiView.SelectionModel.BuildingSlotId, UiView.SelectionModel.IsInMoveMode));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_next_mission_leads_to_a_place_where_its_building_can_be_built(bool hasChosen)
    {
        var guide = _play.Rig.Find<UiNextMissionOverlay>("Next mission");
        _play.Until(() => guide.m_name.Value == "Build: Hospital", "the first mission");
        BeginMove(hasChosen);

        _play.Rig.Click(guide.m_button);
        _play.Run(1);
        _play.FollowArrow();

        _play.WaitFor(DialogType.CreateBuilding);
    }

    [Fact]
    public void After_a_place_that_does_not_fit_the_player_chooses_another_one()
    {
        long? farm = At(FARM);
        BeginMove(hasChosen: true);
        _play.ClickBuilding(MIDDLE_RING);
        _play.Run(1);
        Assert.True(_play.Sees("This building cannot stand there. Choose another place.") && UiView.SelectionModel.IsInMoveMode);
        // The farm is not chosen a second time: the refused place leaves it chosen, so one click
        // on a new place completes the move.
        _play.ClickBuilding(SECOND_FARM);
        _play.Until(() => At(SECOND_FARM) == farm, "moved");
    }

    [Theory]
    [InlineData("Inventory", DialogType.Inventory, UiBuildingType.Invalid)]
    [InlineData("Train", DialogType.Building, UiBuildingType.Barracks)]
    public void After_another_screen_the_player_is_back_in_the_city(string button, DialogType screen, UiBuildingType building)
    {
        BeginMove(hasChosen: true);
        _play.Click(button);
        _play.WaitFor(screen);
        // The inventory belongs to no building, so Invalid is expected there, while the Train
        // button selects the barracks.
        Assert.Equal((building, false), (UiView.SelectionModel.BuildingType, UiView.SelectionModel.IsInMoveMode));
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        Assert.Equal(DialogType.Invalid, Dialog);

        // An ordinary click must open the farm's panel again, which shows that nothing of the move
        // is left over in the city.
        _play.ClickBuilding(FARM);
        _play.WaitFor(DialogType.ProductionInfo);
    }

    [Fact]
    public void News_wait_until_the_building_has_been_moved()
    {
        long? farm = At(FARM);
        _play.ClickBuilding(FARM);
        // The points are given just before the move begins, and the two seconds below let the news
        // arrive while it is still going on.
        _play.Command("vip/points", ("points", 150));
        _play.ClickAction(UiActionButtonType.MoveBuilding);
        _play.Run(2);
        // The first click chooses the farm and the second its new place. Only then is the dialog
        // awaited.
        _play.ClickBuilding(FARM);
        _play.ClickBuilding(SECOND_FARM);
        _play.WaitFor(DialogType.VipLevelUp);
        Assert.Equal(farm, At(SECOND_FARM));
    }

    [Fact]
    public void A_new_level_of_the_palace_is_celebrated_after_the_move()
    {
        long? farm = At(FARM);
        BeginMove(hasChosen: true);
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = 1, newSlotId = 2 });
        _play.Run(1);
        _play.ClickBuilding(SECOND_FARM);
        // Both must hold at the same moment: the celebration is open and the farm is already in
        // its new place.
        _play.Until(() => UiView.OverlayStack!.IsOpen(OverlayType.PalaceUpgrade) && At(SECOND_FARM) == farm, "celebrated and moved");
    }

    /// <summary>
    /// Enters move mode from the farm's own action button. With hasChosen a second click on the
    /// farm picks it up, otherwise the game still waits for a building. The final check makes sure
    /// that a test about the end of a move really had one to end.
    /// </summary>
    void BeginMove(bool hasChosen)
    {
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.MoveBuilding);
        _play.Run(2);
        if (hasChosen) _play.ClickBuilding(FARM);
        _play.Run(1);
        Assert.True(UiView.SelectionModel.IsInMoveMode);
    }
}
