/*
 * Sends the player to buildings and screens by clicks and by signals, and checks which dialog is
 * open and which slot is selected. The constructor enters the city and lets it settle for a
 * second, so the tests share that starting point. Signals are dispatched straight to the game, as
 * a link in some screen would do, and the rig then runs until the dialog has come.
 * DialogType.Invalid stands for no open dialog. Several tests deliberately act twice without
 * running the game in between, to catch one navigation while another is under way.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiActionButtonType;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the navigation to buildings and screens from any place.</summary>
public sealed class NavigationTests : IDisposable
{
    const int FARM = 25;

    readonly PlayRig _play = new();

    public NavigationTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    UiStateModel State => _play.Get<UiStateModel>();

    /// <summary>
    /// Scrolls to the slot and asks that the premium queue be preferred for the next build action,
    /// which the arrow test reads back from the state model.
    /// </summary>
    void PointAt(int slot) => _play.Get<UiScrollToBuildingSlotSignal>().Dispatch(slot, 0, true, UiScrollToSlotAction.SetPremiumBuildQueueAsPreferred);

    [Fact]
    public void A_panel_that_is_loaded_shows_its_building_from_the_first_frame_on()
    {
        _play.ClickBuilding(UiView.Data.BuildingDataProvider.GetSlotId(Palace));
        _play.Until(() => UiView.DialogManager!.GetCurrentDialog() is { Loaded: true }, "shown the panel");
        // The texts are taken as soon as the panel counts as loaded and compared with those of a
        // second later. A panel that filled itself in late would differ.
        string[] first = Texts();
        _play.Run(1);
        // Without this, two equally wrong or empty sets of texts would pass the comparison.
        Assert.Contains("Level 1", first);
        Assert.Equal(Texts(), first);

        static string[] Texts()
        {
            List<Text> texts = [];
            UiView.DialogManager!.GetCurrentDialog()!.GetComponentsInChildren(texts);
            return [.. texts.Select(text => text.Value)];
        }
    }

    [Fact]
    public void A_screen_that_is_opened_on_the_way_to_an_empty_place_stays()
    {
        // Both targets are looked up beforehand, so that the two clicks below follow each other
        // with no game time between them.
        var (place, inventory) = (_play.TurnTo(FARM + 1), _play.Rig.Label("Inventory"));
        _play.Run(1);
        _play.Rig.Click(place);
        _play.Rig.Click(inventory);
        _play.WaitFor(DialogType.Inventory);
        // This second gives the interrupted way to the empty place time to arrive, if it were
        // still going on. Escape must then lead to no dialog at all, so nothing may have opened
        // beneath the inventory.
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
        _play.ClickBuilding(FARM);
        _play.WaitFor(DialogType.ProductionInfo);
    }

    [Fact]
    public void Buildings_are_shown_as_far_as_they_can_be_had()
    {
        (UiBuildingType, UiActionButtonType, DialogType)[] ways =
        [
            (Hospital, BuildingInfo, DialogType.Invalid),               // not built
            (Hospital, VisitBuilding, DialogType.CreateBuilding),
            (Farm, UpgradeBuilding, DialogType.Upgrade),
            (Stronghold, UpgradeBuilding, DialogType.Info),             // locked
        ];
        // The ways are tried one after another in the same city, and dialogs are not closed in
        // between. The row that expects no dialog therefore stands first, before any other has
        // opened one.
        foreach (var (building, action, dialog) in ways)
        {
            _play.Get<UiGoToBuildingSignal>().Dispatch(building, action);
            _play.Run(1);
            Assert.Equal(dialog, UiView.DialogManager!.GetCurrentDialogType());
        }
    }

    [Fact]
    public void One_press_leaves_the_build_list_to_which_the_player_was_led()
    {
        _play.Get<UiGoToBuildingSignal>().Dispatch(Hospital, VisitBuilding);
        _play.WaitFor(DialogType.CreateBuilding);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        // Checks for any open dialog, not just the current one, so a second window left underneath
        // would fail too.
        Assert.False(UiView.DialogManager!.HasOpenDialogs);
    }

    [Fact]
    public void A_window_without_a_title_takes_away_that_of_the_window_before()
    {
        // The order matters: the window with a title comes first, so that there is one to take
        // away.
        foreach (var (dialog, hasTitle) in new[] { (DialogType.Marches, true), (DialogType.CreateBookmark, false) })
        {
            dialog.OpenDialog(closeOthers: true);
            _play.WaitFor(dialog);
            _play.Run(1);
            Assert.Equal(hasTitle, UiDialog.TopBar!.m_title.SceneObject.ActiveInHierarchy);
        }
    }

    [Fact]
    public void A_panel_that_stays_open_gets_the_title_of_the_next_building()
    {
        // The second building is asked for while the panel of the first is still open, so the
        // title has to change without the panel being opened afresh.
        foreach (var building in new[] { Farm, BrickMaker })
        {
            _play.Get<UiGoToBuildingSignal>().Dispatch(building, BuildingInfo);
            _play.Run(2);
            Assert.Equal(UiTextTools.GetBuildingName(building), UiDialog.TopBar!.m_title.Text);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Arrow_stays_until_the_next_touch_and_keeps_the_second_builder_for_whoever_follows_it(bool follows)
    {
        // The second call replaces the first before the game runs on, so the arrow must end up at
        // the farm and not at the brick maker.
        PointAt(UiView.Data.BuildingDataProvider.GetSlotId(BrickMaker));
        PointAt(FARM);
        _play.Run(3);
        Assert.True(State.HasUiJobsRunning() && State.PreferPremiumQueueForNextBuildAction);

        if (follows) _play.FollowArrow();
        else _play.Rig.Click(new Vector2(Screen.Width / 2, Screen.Height * 0.85f));
        _play.Run(1);
        // Following the arrow gives (25, true): the farm is selected and the premium queue still
        // preferred. A touch elsewhere gives (-1, false): no slot is selected and the preference
        // is dropped.
        Assert.Equal((follows ? FARM : -1, follows), (UiView.SelectionModel.BuildingSlotId, State.PreferPremiumQueueForNextBuildAction));
        Assert.False(State.HasUiJobsRunning() || UiView.UiManager.m_indicatorArrow.IsActiveAndEnabled);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void New_building_that_is_finished_at_once_leads_back_to_the_one_that_waited_but_not_from_a_letter(bool writes)
    {
        _play.Get<UiGoToSlotSignal>().Dispatch(FARM, UpgradeBuilding);
        // Notes the farm as the building that waits for the hospital. This entry is what leads
        // back to the farm once the hospital stands.
        UiView.SelectionModel.PushCurrentSlotToRequirementsStack();
        _play.Get<UiGoToBuildingSignal>().Dispatch(Hospital, UpgradeBuilding);
        _play.WaitFor(DialogType.CreateBuilding);
        // Holds back the server's answer, so that the letter can be opened after the order was
        // given but before its result is known.
        var answer = _play.DelayAnswer("buildings/create");
        _play.Rig.Click(_play.Seen<UiBuildingCreate>().m_offer.m_instantButton);
        if (writes) DialogType.CreateMail.OpenDialog(closeOthers: true);
        answer.SetResult();
        _play.Until(() => UiView.Data.BuildingDataProvider.GetCount(Hospital) == 1, "with a hospital");
        _play.Run(1);
        // With the letter open the result must not pull the player away. Without it the upgrade
        // dialog returns, and the slot check below makes sure that it is the farm's.
        Assert.Equal(writes ? DialogType.CreateMail : DialogType.Upgrade, UiView.DialogManager!.GetCurrentDialogType());
        if (!writes) Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_way_back_from_a_missing_building_leads_to_the_one_that_needs_it(bool builds)
    {
        _play.Get<UiGoToSlotSignal>().Dispatch(FARM, UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        _play.Get<UiGoToBuildingSignal>().Dispatch(Hospital, UpgradeBuilding);
        _play.WaitFor(DialogType.CreateBuilding);
        // The way back starts either from the build list or, once the hospital has been ordered,
        // from the dialog of the running work. One press must lead to the farm in both cases.
        if (builds)
        {
            _play.Rig.Click(_play.Seen<UiBuildingCreate>().m_offer.m_buyButton);
            _play.WaitFor(DialogType.Upgrading);
        }
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }

    [Fact]
    public void From_elsewhere_the_city_comes_first()
    {
        new MapPlayer(_play).Enter();
        _play.Get<UiGoToSlotSignal>().Dispatch(FARM, UpgradeBuilding);
        // No frame has run since the dispatch, so the change of scene must begin at once, and the
        // upgrade dialog follows when the city is there.
        Assert.True(_play.Application.InSceneTransition);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }

    [Fact]
    public void Who_wants_to_hunt_is_led_to_the_map_and_its_watchtower()
    {
        _play.Get<UiSwitchToWorldmapAndInitiateHuntSignal>().Dispatch();
        _play.Until(() => _play.Sees("Watchtower"), "at the watchtower");
        Assert.True(_play.Application.OnMap);
    }
}
