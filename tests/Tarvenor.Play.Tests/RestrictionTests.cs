/*
 * Checks how the upgrade panel and the build list explain why a building cannot be upgraded or
 * built, and where their buttons lead. Tests change the server's world first, mostly with
 * `EditBuilding`, `KeepBuildersBusy` or `TakeFood`, and usually call `Reload` so that the client
 * learns of it. `OpenPanel` then compares the reason and the exact buttons, a click follows, and
 * `WaitAt` confirms the building and dialog that it led to.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.StartupData;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// <summary>Tests each restriction of an upgrade: the panel shows it, has only the buttons that help, and leads to what is missing.</summary>
public sealed class RestrictionTests : IDisposable
{
    /// <summary>
    /// Slot numbers in the city, not building types. `MIDDLE_PLACE` is an empty slot: a click on it
    /// opens the list of buildings to create.
    /// </summary>
    const int PALACE = 1, SANCTUARY = 6, STOREHOUSE = 13, MIDDLE_PLACE = 14, FARM = 25, BARRACKS = 34;

    readonly PlayRig _play = new();

    public RestrictionTests() => _play.PlayUntilCity();

    /// <summary>
    /// Looked up again at each use, so after a jump to another building it stands for the panel
    /// that is seen then.
    /// </summary>
    UiBuildingOffer Offer => _play.Seen<UiBuildingOffer>();

    public void Dispose() => _play.Dispose();

    /// <summary>Missing buildings take precedence over restrictions that end by themselves.</summary>
    [Theory]
    [InlineData(FARM, 2, false, "Needs Palace level 2", DialogType.Upgrade, PALACE)]
    [InlineData(STOREHOUSE, 2, true, "Needs Palace level 2", DialogType.Upgrading, PALACE)]
    [InlineData(PALACE, 2, false, "Needs Farm level 2", DialogType.Upgrade, FARM)]
    [InlineData(PALACE, 4, false, "Needs Treasury level 4", DialogType.CreateBuilding, MIDDLE_PLACE)]          // the building does not exist yet
    public void Missing_building_is_one_click_away(int building, int level, bool isBusyAndPoor, string reason, DialogType dialog, int there)
    {
        _play.EditBuilding(building, b => b.Level = level);
        // The panel must still name the missing palace level, although builders and food are
        // lacking too. The palace is one of the two buildings that `KeepBuildersBusy` sets to
        // work, which is why this case arrives at `Upgrading` instead of `Upgrade`.
        if (isBusyAndPoor)
        {
            KeepBuildersBusy();
            TakeFood();
        }
        _play.Reload();

        OpenPanel(building, reason, "Go there");
        // The costs of the upgrade stay readable while it is blocked.
        Assert.True(_play.Sees("Duration"));
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(there, dialog);
    }

    /// <summary>
    /// Finishing the palace at once meets the farm's requirement, so the panel must return to the
    /// farm by itself, with both ways to upgrade and no restriction left.
    /// </summary>
    [Fact]
    public void Who_has_done_what_was_missing_is_led_back()
    {
        _play.EditBuilding(FARM, farm => farm.Level = 2);
        _play.Reload();
        OpenPanel(FARM, "Needs Palace level 2", "Go there");
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(PALACE, DialogType.Upgrade);

        _play.Rig.Click(Offer.m_instantButton);
        WaitAt(FARM, DialogType.Upgrade);
        Assert.Equal(["Finish now", "Start"], Buttons());
        Assert.False(Offer.m_restriction.SceneObject.ActiveInHierarchy);
    }

    /// <summary>In the lower part of the first price, which the second one covers.</summary>
    [Fact]
    public void A_price_asks_first_where_the_building_that_was_missing_was_finished()
    {
        // A palace of level 3 asks for barracks of level 3. With the barracks at 2, a single
        // purchase meets the requirement and brings the palace's panel back.
        _play.EditBuilding(PALACE, palace => palace.Level = 3);
        _play.EditBuilding(BARRACKS, barracks => barracks.Level = 2);
        _play.Reload();
        OpenPanel(PALACE, "Needs Barracks level 3", "Go there");
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(BARRACKS, DialogType.Upgrade);
        _play.Run(1);
        // The offset moves the click from the button's point into its lower part, where the price
        // of the next panel will lie too.
        var place = TestRig.PointOf(Offer.m_instantButton) - new Vector2(0, 17);
        _play.Rig.Click(place);
        WaitAt(PALACE, DialogType.Upgrade);
        _play.Run(1);
        // Makes sure that the same point now hits the other price. Otherwise the second click
        // would miss, and the test would prove nothing about the question.
        Assert.Equal(Offer.m_instantButton, TestRig.FrontMost(place)?.GetInParents<UiInstantButton>());
        _play.Rig.Click(place);
        _play.Run(1);
        // The second click may only open the question: the palace stays at 3 and does not become
        // 4.
        Assert.True(UiView.MessageBox!.Box.IsOpen && UiView.Data.BuildingDataProvider.GetLevel(PALACE) == 3);
    }

    /// <summary>
    /// The farm is raised in three ways: bought at once, started and then finished with the
    /// speed-up button, or started and ended by the clock. Afterwards Escape is pressed until
    /// nothing is open, and the dialogs passed on the way are compared.
    /// </summary>
    [Theory]
    [InlineData("ankhs")]
    [InlineData("free")]
    [InlineData("waiting")]
    public void Escape_does_not_lead_back_to_a_requirement_that_is_met(string finishedBy)
    {
        _play.EditBuilding(PALACE, palace => palace.Level = 2);
        _play.Reload();
        OpenPanel(PALACE, "Needs Farm level 2", "Go there");
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(FARM, DialogType.Upgrade);
        if (finishedBy == "ankhs") _play.Rig.Click(Offer.m_instantButton);
        else
        {
            _play.Rig.Click(Offer.m_buyButton);
            _play.WaitFor(DialogType.Upgrading);
            if (finishedBy == "free") _play.Rig.Click(_play.Seen<UiBuildingProgress>().m_btSpeedUp);
            else _play.Command("clock/finish_all");
        }
        _play.Run(3);

        List<string> way = [];
        // The limit of 9 ends the loop if Escape fails to close a dialog. The comparison below
        // then fails with the list of what was passed.
        while (UiView.DialogManager!.HasOpenDialogs && way.Count < 9)
        {
            way.Add($"{UiView.SelectionModel.BuildingType} {UiView.DialogManager.GetCurrentDialogType()}");
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
        }
        // A click that finishes the farm leads back to the palace, so two dialogs of the palace
        // are left to close. When the clock ends the work, the player is still at the farm. In no
        // case may the farm's `Upgrade` come up again.
        Assert.Equal(finishedBy == "waiting" ? "Farm ProductionInfo" : "Palace Upgrade, Palace Info", string.Join(", ", way));
    }

    [Fact]
    public void The_build_list_starts_afresh_and_keeps_its_selection_in_sight()
    {
        _play.ClickBuilding(MIDDLE_PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        var list = _play.Seen<UiBuildingsList>();
        var first = list.ChosenType;
        // The last entry but one lies far from the start, so a selection or scroll position that
        // was kept would show when the list is opened again.
        list.SetSelectedEntry(list.GetEntryCount() - 2, notify: true);
        var farDown = list.ChosenType;
        _play.LookAtCity();
        _play.ClickBuilding(MIDDLE_PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        Assert.Equal((first, true), (list.ChosenType, IsInSight()));

        _play.LookAtCity();
        // The signal names a type, so this time the list has to open with that entry chosen and
        // scrolled to, not with the first.
        _play.Get<UiGoToBuildingSignal>().Dispatch(farDown, UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.CreateBuilding);
        Assert.Equal((farDown, true), (list.ChosenType, IsInSight()));

        // The frontmost thing at the entry's point has to belong to the entry. This is false if it
        // is scrolled out of the window or covered.
        bool IsInSight() => TestRig.FrontMost(TestRig.PointOf(list.GetSelectedEntry()!))?.GetInParents<UiBuildingEntry>() == list.GetSelectedEntry();
    }

    /// <summary>For the next click at the same place.</summary>
    [Fact]
    public void The_build_list_keeps_its_height_when_a_locked_building_is_chosen()
    {
        _play.ClickBuilding(MIDDLE_PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        var list = _play.Seen<UiBuildingsList>();
        var window = list.GetInParents<ScrollView>()!.SceneObject.Rect!;
        // Measured before the choice, and compared without tolerance afterwards.
        float height = window.Size.Y;
        list.SetSelectedEntry(list.GetEntryCount() - 1, notify: true);
        _play.Run(0.5);
        // Confirms that the last entry is a locked one, without which the comparison of heights
        // would not cover this case.
        Assert.True(UiBuildingEntry.IsClosed(list.ChosenType));
        Assert.Equal(height, window.Size.Y);
    }

    /// <summary>
    /// Using one food item must be enough to close the inventory, return to the upgrade and replace
    /// `Get more` by `Start`.
    /// </summary>
    [Fact]
    public void Missing_resources_lead_to_the_inventory_and_back()
    {
        TakeFood();
        OpenPanel(FARM, "Not enough resources", "Finish now", "Get more");
        _play.Rig.Click(Offer.m_goToInventoryButton);
        _play.WaitFor(DialogType.Inventory);
        _play.Rig.Click(_play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.SceneObject.ActiveInHierarchy && row.ItemId == "ITEM_FOOD_1000").m_btUse);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Equal(["Finish now", "Start"], Buttons());
    }

    /// <summary>
    /// The palace is busy for 900 seconds and the farm for 800, so the button has to lead to the
    /// farm. Lacking food as well must change neither the reason nor the buttons.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Busy_builders_lead_to_the_work_that_ends_first(bool isPoor)
    {
        KeepBuildersBusy();
        if (isPoor) TakeFood();
        _play.Reload();
        OpenPanel(STOREHOUSE, "All builders are busy", "Finish now", "Go there");
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(FARM, DialogType.Upgrading);
    }

    [Fact]
    public void Ankhs_need_neither_builders_nor_resources()
    {
        KeepBuildersBusy();
        TakeFood();
        _play.Reload();
        OpenPanel(STOREHOUSE, "All builders are busy", "Finish now", "Go there");
        // The balance that must be left is worked out before the click, while the price is still
        // on the button.
        double rest = Ankhs() - Offer.m_instantButton.GetTotalCost();
        _play.Run(1);                           // the panel has appeared below the pointer
        _play.Rig.Click(Offer.m_instantButton);
        _play.Until(() => UiView.Data.BuildingDataProvider.GetLevel(STOREHOUSE) == 2 && Ankhs() == rest, "grown for the price on the button");

        static double Ankhs() => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh);
    }

    /// <summary>
    /// A click on a locked building opens its information directly, without the action bar that
    /// `OpenPanel` goes through.
    /// </summary>
    [Fact]
    public void Closed_building_leads_to_the_palace()
    {
        _play.ClickBuilding(SANCTUARY);
        _play.WaitFor(DialogType.Info);
        Assert.True(_play.Sees("Unlocked at palace level 5"));
        _play.Rig.Click(_play.Seen<UiBuildingInfo>().m_btGoToPalace);
        WaitAt(PALACE, DialogType.Upgrade);
    }

    /// <summary>The city already has barracks.</summary>
    [Theory]
    [InlineData(UiBuildingType.Treasury, 1, "Unlocked at palace level 2")]
    [InlineData(UiBuildingType.Barracks, 6, "One more at palace level 8")]
    public void What_a_higher_palace_allows_is_listed_by_its_level_and_leads_there(UiBuildingType type, int row, string reason)
    {
        _play.ClickBuilding(MIDDLE_PLACE);
        _play.WaitFor(DialogType.CreateBuilding);
        var list = _play.Seen<UiBuildingsList>();
        // The position shows the order by palace level, and the next line selects by the same
        // index.
        Assert.Equal(row, list.GetEntryIfVisible(type)!.Index);
        list.SetSelectedEntry(row, notify: true);
        _play.Run(0.5);
        Assert.True(_play.Sees(reason) && _play.Sees("Yours is at level 1."));
        _play.Rig.Click(Offer.m_gotoRequirementButton);
        WaitAt(PALACE, DialogType.Upgrade);
    }

    /// <summary>No button leads to the panel in this case, so the building reaches its highest level while the panel is open.</summary>
    [Fact]
    public void Highest_level_leaves_nothing_to_buy()
    {
        OpenPanel(FARM, "Level 2", "Finish now", "Start");
        _play.EditBuilding(FARM, farm => farm.Level = 20);
        // Fetches the startup data while the panel stays open, so that the new level reaches it.
        _play.Get<IStartupDataService>().Current();
        _play.Until(() => _play.Sees("Highest level reached"), "at the highest level");
        Assert.Empty(Buttons());
        Assert.False(_play.Sees("What it costs"));
    }

    /// <summary>
    /// The buttons are compared as a whole and in order, so one too many fails just like a missing
    /// one.
    /// </summary>
    void OpenPanel(int slot, string words, params string[] buttons)
    {
        _play.ClickBuilding(slot);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
        Assert.Contains(words, _play.Rig.VisibleTexts());
        Assert.Equal(buttons, Buttons());
    }

    /// <summary>
    /// The slot is awaited before the dialog. Many jumps go from one `Upgrade` panel to another,
    /// where the dialog type alone would already be right before anything has moved.
    /// </summary>
    void WaitAt(int slot, DialogType dialog)
    {
        _play.Until(() => UiView.SelectionModel.BuildingSlotId == slot, $"at place {slot}");
        _play.WaitFor(dialog);
    }

    /// <summary>
    /// Names of the visible buttons that lie directly in the panel's container. Buttons elsewhere
    /// on the screen are left out.
    /// </summary>
    string[] Buttons() =>
    [
        .. _play.Rig.FindAll<UiButton>().Select(button => button.SceneObject)
            .Where(button => button.ActiveInHierarchy && button.Transform.Parent == Offer.m_buttonsContainer.Transform).Select(button => button.Name),
    ];

    /// <summary>
    /// Changes only the server's data, so callers reload afterwards. Both buildings get the same
    /// start from the rig's clock, which keeps their ends exactly 100 seconds apart.
    /// </summary>
    void KeepBuildersBusy()
    {
        long now = (long)_play.Clock.Exact;
        foreach (var (slot, seconds) in new[] { (PALACE, 900), (FARM, 800) })
            _play.EditBuilding(slot, b =>
            {
                b.State = CityBuildingState_UPGRADING;
                b.StartedAt = now;
                b.DoneAt = now + seconds;
            });
    }

    /// <summary>
    /// Sets the stock of food to 0 but keeps its row. Without such a row `First` would throw.
    /// </summary>
    void TakeFood() => _play.Change(world =>
    {
        var stocks = world.Table<ResourceRow>();
        stocks.Edit(stocks.All.First(stock => stock.Key == nameof(Shr.ResourceName.ResourceName_FOOD))).Amount = 0;
    });
}
