/*
 * Plays the real client up to the city and checks which buttons the bottom bar shows, what they
 * open and what Escape undoes. The constructor waits for the city and lets it settle for a moment.
 * Row reads the visible actions from the bar, and Pick selects a building slot through the
 * selection model, without a click in the scene. Since buttons, dialogs and camera move over time,
 * tests run the rig before they look at the outcome.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiActionButtonType;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the bottom bar of the city, and the Escape key.</summary>
public sealed class ActionBarTests : IDisposable
{
    const int FARM = 25;

    readonly PlayRig _play = new();

    public ActionBarTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    static UiActionBar Bar => UiView.ActionBar!;
    /// <summary>
    /// Counts only buttons that are active in the hierarchy, so a hidden bar gives an empty row.
    /// </summary>
    static UiActionButtonType[] Row => [.. Bar.GetActionButtons().Where(button => button.SceneObject.ActiveInHierarchy).Select(button => button.GetAction())];
    static float Alpha => Bar.m_animator.Get<CanvasGroup>()!.Alpha;

    void Pick(int slot, BuildingPickMode mode) => UiView.SelectionModel.NotifyScenodePicked(_play.Get<BuildingSlotModel>().GetSlot(slot), mode);

    [Fact]
    public void Each_button_opens_its_screen_and_the_key_leads_back_to_the_same_row()
    {
        var row = Row;
        Assert.Contains(Inventory, row);
        // Map is left out because the loop expects every button to open a dialog.
        foreach (var action in row.Except([Map]))
        {
            _play.Rig.Click(Bar.GetButton(action)!);
            _play.Run(1);
            Assert.True(UiView.DialogManager!.HasOpenDialogs, $"{action} leads nowhere");

            _play.Rig.Key(Key.Escape);
            _play.WaitFor(DialogType.Invalid);
            Assert.Equal(row, Row);
            Assert.Equal(1, Alpha);
        }
    }

    [Fact]
    public void Row_fades_before_it_changes_and_the_latest_wish_counts()
    {
        var before = Row;
        Bar.UpdateButtons([Mails]);
        _play.Step();
        // One frame after the wish the old buttons still stand, because the bar fades first.
        Assert.Equal(before, Row);

        // Comes while the fade for [Mails] is still running, and must replace that wish rather
        // than queue behind it.
        Bar.UpdateButtons([Alliances, Mails]);
        _play.Run(0.5);
        Assert.Equal([Alliances, Mails], Row);
        Assert.Equal(1, Alpha);

        Bar.UpdateButtons([Map]);                       // hidden during the fade
        UiView.Ingame!.BottomBar!.SetActive(false);
        _play.Run(0.5);
        UiView.Ingame.BottomBar.SetActive(true);
        _play.Run(0.5);
        // The interrupted change to [Map] is dropped: the bar returns with the row it had at the
        // start, and fully opaque.
        Assert.Equal(before, Row);
        Assert.Equal(1, Alpha);
    }

    [Fact]
    public void Buildings_offer_what_fits_them()
    {
        static List<UiActionButtonType> Offers(UiBuildingType type)
        {
            // The list starts with Map to show that earlier entries are removed: no expected
            // result contains it, and Hospital ends up empty.
            List<UiActionButtonType> actions = [Map];
            UiActionBar.ExtractBuildingActions(actions, UiView.Data.BuildingDataProvider.GetSlotId(type));
            return actions;
        }
        Assert.Equal([BuildingInfo, UpgradeBuilding], Offers(UiBuildingType.Palace));
        Assert.Equal([BuildingInfo, UpgradeBuilding, DestroyBuilding, MoveBuilding], Offers(UiBuildingType.Farm));
        Assert.Equal([BuildingInfo], Offers(UiBuildingType.Stronghold));            // locked
        Assert.Empty(Offers(UiBuildingType.Hospital));                              // not built

        Bar.StartBuildingTaskSignal.Dispatch(UpgradeBuilding, UiBuildingType.Farm, FARM, 2);
        // Once the work has begun, info, tearing down and moving vanish, and only the upgrade is
        // left.
        _play.Until(() => Offers(UiBuildingType.Farm) is [UpgradeBuilding], "left with the way to the work");
    }

    [Fact]
    public void Empty_place_opens_when_the_camera_is_on_its_way_and_proposes_what_can_be_built()
    {
        int empty = UiView.Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Hospital);
        Pick(empty, BuildingPickMode.OpenDefaultDialog);
        _play.Run(0.2);
        // After 0.2 seconds nothing may be open yet, since the dialog waits for the camera to get
        // going.
        Assert.False(UiView.DialogManager!.HasOpenDialogs);
        _play.WaitFor(DialogType.CreateBuilding);
        // The list must not preselect a building that the player cannot build at present.
        Assert.False(UiBuildingEntry.IsClosed(_play.Seen<UiBuildingsList>().ChosenType));
    }

    [Fact]
    public void Parade_ground_opens_its_dialog_and_lets_the_camera_go_when_that_closes()
    {
        var ground = new SceneObject("Parade ground").Add<CityPointOfInterest>();
        UiView.SelectionModel.NotifyScenodePicked(ground.SceneObject, BuildingPickMode.OpenDefaultDialog);
        _play.WaitFor(DialogType.ParadeGround);
        _play.LookAtCity();
        Assert.Null(UiView.SelectionModel.Scenode);
    }

    [Fact]
    public void Key_lets_go_of_a_building_and_ends_a_move()
    {
        Pick(FARM, BuildingPickMode.DoNothing);
        _play.Rig.Key(Key.Escape);
        Assert.False(UiView.SelectionModel.IsValidSlot);

        // The move starts with no slot selected, as Escape has just let go of it, so the second
        // Escape has only the move to end.
        Bar.ExecuteAction(MoveBuilding);
        Assert.True(UiView.SelectionModel.IsInMoveMode);
        _play.Rig.Key(Key.Escape);
        Assert.False(UiView.SelectionModel.IsInMoveMode);
    }
}
