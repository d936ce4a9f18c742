/*
 * Checks which dialog is current, how the history leads back and how dialogs follow the chosen
 * building. The constructor logs the two dialog signals, so many tests compare the whole sequence
 * of changes. Tests set the Selection or the building model first, then open or close dialogs
 * through UiView.DialogManager, because a step in the history holds the selection as well as the
 * dialog type.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;
using static Tarvenor.Ui.Framework.Dialogs.DialogType;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>Tests the current dialog and the history. No frame runs, so no scene is loaded.</summary>
public sealed class DialogManagerTests : ScreenRig
{
    public DialogManagerTests()
    {
        Get<UiOpenedDialogChangedSignal>().AddListener(type => Log.Add($"{type}"));
        Get<UiAllDialogsClosedSignal>().AddListener(() => Log.Add("all closed"));
    }

    static IUiDialogManager Dialogs => UiView.DialogManager!;
    static DialogType Current => Dialogs.GetCurrentDialogType();

    static bool Open(DialogType type, bool closeOthers = true) => Dialogs.OpenByType(type, closeOthers, overrideAddToHistory: false);

    /// <summary>
    /// Updates the same building in the same slot each time, so only its state changes.
    /// </summary>
    static void SetFarm(Shr.CityBuildingState state) => Get<BuildingsModel>().Update(new()
    {
        buildingId = FARM,
        slotId = FARM,
        buildingType = Shr.BuildingType.BuildingType_FARM,
        level = 9,
        cityBuildingState = state,
    });

    /// <summary>
    /// The limit of 100 turns a history that runs in circles into a failed assertion instead of an
    /// endless loop.
    /// </summary>
    static int StepsBack()
    {
        int steps = 0;
        for (; Dialogs.HasOpenDialogs && steps < 100; steps++) Dialogs.GoBack();
        return steps;
    }

    [Fact]
    public void The_way_back_restores_what_was_chosen_and_ends_with_nothing_open()
    {
        Selection.SelectedPlayerId = 5;
        Open(Affairs);
        Selection.SelectedPlayerId = 6;
        Open(Inventory);
        Assert.Equal(Affairs, Dialogs.GetLastDialogType());
        Dialogs.GoBack();
        // Going back restores player 5, who was chosen when Affairs was opened. It also uses up
        // the step, so there is none before it.
        Assert.Equal((5, false, Invalid), (Selection.SelectedPlayerId, Dialogs.CanGoBack, Dialogs.GetLastDialogType()));
        Dialogs.GoBack();
        Assert.Equal(["Affairs", "Inventory", "Affairs", "Invalid", "all closed"], Log);
    }

    [Fact]
    public void Asking_for_the_open_dialog_only_adds_a_step_and_the_same_step_is_held_once()
    {
        Selection.SelectedPlayerProfileNickName = "Neferu";
        Open(Affairs);
        Selection.SelectedPlayerProfileNickName = "Other";
        Assert.False(Open(Affairs));
        Open(Inventory);
        Selection.SelectedPlayerProfileNickName = "NEFERU";
        Assert.True(Open(Affairs));
        // Four requests leave three steps, because the last equals the first except for upper and
        // lower case, and names are compared without regard to it.
        Assert.Equal(3, StepsBack());
    }

    [Fact]
    public void The_way_back_is_ten_steps_long_at_most()
    {
        for (int i = 0; i < 12; i++)
        {
            // A different player each time keeps the steps distinct, so that only the limit can
            // shorten the history from 12 to 10.
            Selection.SelectedPlayerId = i;
            Open(i % 2 == 0 ? Affairs : Inventory);
        }
        Assert.Equal(10, StepsBack());
    }

    [Fact]
    public void A_dialog_below_another_one_comes_back()
    {
        Open(Affairs);
        Open(Options, closeOthers: false);
        // Affairs is open but not on top, so asking to close it changes nothing. The next call
        // closes Options, and the log shows Affairs only once more.
        Assert.False(Dialogs.CloseCurrent(Affairs));
        Assert.False(Dialogs.CloseCurrent());
        Assert.Equal(["Affairs", "Options", "Affairs"], Log);
    }

    [Fact]
    public void What_was_opened_above_a_dialog_goes_with_it_unless_it_is_news()
    {
        var (overlays, boxes) = (UiView.OverlayStack!, UiView.MessageBox!);
        Open(Affairs);
        overlays.Push(OverlayType.Trade, null);
        overlays.Push(OverlayType.Unboxing, null);
        boxes.ShowDialog("Really?", "", null, null, negative: false);
        Open(Options);
        // Changing the dialog closes the trade overlay and the open question, but the unboxing
        // stays. The notice below likewise outlives its dialog.
        Assert.Equal((false, true, false), (overlays.IsOpen(OverlayType.Trade), overlays.IsOpen(OverlayType.Unboxing), boxes.Box.IsOpen));
        boxes.ShowInfo("Done", "");
        Dialogs.CloseCurrent();
        Assert.True(boxes.Box.IsOpen);
    }

    [Fact]
    public void The_dialogs_follow_the_chosen_building_from_order_to_end()
    {
        Pick(FARM);
        Open(Upgrade);
        SetFarm(CityBuildingState_UPGRADING);
        SetFarm(CityBuildingState_IDLE);
        SetFarm(CityBuildingState_DESTRUCTING);
        // With the building chosen, each new state replaces the dialog by itself: the order leads
        // to Upgrading, its end to ProductionInfo, and tearing down to Upgrading again.
        Assert.Equal(["Upgrade", "Upgrading", "ProductionInfo", "Upgrading"], Log);
    }

    /// <summary>
    /// The step was stored as Upgrade, but the state at the time of return decides. A building
    /// being torn down leads to ProductionInfo here, unlike when its state changes while its dialog
    /// is open.
    /// </summary>
    [Theory]
    [InlineData(CityBuildingState_IDLE, Upgrade)]
    [InlineData(CityBuildingState_CONSTRUCTING, Upgrading)]
    [InlineData(CityBuildingState_DESTRUCTING, ProductionInfo)]
    public void The_way_back_to_a_building_opens_what_fits_it_now(Shr.CityBuildingState meanwhile, DialogType fits)
    {
        Pick(FARM);
        Open(Upgrade);
        Pick(PALACE);
        Open(Inventory);
        SetFarm(meanwhile);
        Dialogs.GoBack();
        Assert.Equal((fits, FARM), (Current, Selection.BuildingSlotId));
    }

    /// <summary>
    /// Only the dialog for creating a building gives way to the progress of the new one. A mail
    /// that the player has begun stays open.
    /// </summary>
    [Theory]
    [InlineData(CreateBuilding, Upgrading)]
    [InlineData(CreateMail, CreateMail)]
    public void A_new_building_shows_itself_unless_the_player_has_gone_on(DialogType open, DialogType next)
    {
        int place = UiView.Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Farm);
        Pick(place);
        Open(open);
        Get<BuildingsModel>().Update(new() { buildingId = 99, slotId = place, cityBuildingState = CityBuildingState_CONSTRUCTING });
        Assert.Equal(next, Current);
    }

    [Fact]
    public void An_empty_place_does_not_stay_chosen_after_the_last_dialog()
    {
        int place = UiView.Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Farm);
        Pick(place);
        Open(Inventory);
        Dialogs.CloseCurrent();
        Assert.Equal((Invalid, false), (Current, Selection.IsValidSlot));
    }

    [Fact]
    public void The_last_dialog_gives_way_to_the_chosen_building_but_not_when_the_scene_changes()
    {
        Pick(PALACE);
        Open(Inventory);
        Dialogs.CloseCurrent();
        // Once nothing is open, the palace that is still chosen brings up its own Info dialog. A
        // change of scene must clear the choice too, or the same would happen again.
        Assert.Equal(["Inventory", "Invalid", "Info"], Log);
        Get<SwitchSceneSignal>().Dispatch("city");
        Assert.Equal((Invalid, "all closed", false), (Current, Log[^1], Selection.IsValidSlot));
    }
}
