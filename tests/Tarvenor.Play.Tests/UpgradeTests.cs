/*
 * Plays upgrades and construction through the panels, with the prices shown there, and checks the
 * outcome in the model and in the dialog that follows. The constructor brings the game to the
 * city, so each test begins there with the farm at its first level. OpenPanel leads to the upgrade
 * offer, and the properties look the farm, the panel and the current dialog up anew at each use,
 * so they follow what the game has changed meanwhile.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the main activity of the game: select a building, check its requirements, and upgrade it.</summary>
public sealed class UpgradeTests : IDisposable
{
    const int FARM = 25;

    readonly PlayRig _play = new();

    public UpgradeTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// The null check is waived, since the farm stands from the start. An empty place would give
    /// null here.
    /// </summary>
    Resp.Building Farm => _play.Get<BuildingsModel>().GetBySlotId(FARM)!;
    /// <summary>
    /// Throws if there is no such panel or more than one, so use it after OpenPanel and while the
    /// panel is still there.
    /// </summary>
    UiBuildingUpgrade Panel => _play.Rig.FindAll<UiBuildingUpgrade>().Single();
    static DialogType Open => UiView.DialogManager!.GetCurrentDialogType();

    [Fact]
    public void Farm_grows_by_three_clicks_for_the_price_on_the_panel()
    {
        OpenPanel();
        var price = new Construction();
        // Fills the object that is passed in. The 2 is the level to be reached, not the present
        // one.
        UiView.Data.BuildingDataProvider.GetCreationCost(UiBuildingType.Farm, 2, price);
        // Read before the click, because the difference is compared with the price. What the city
        // produces in between makes it smaller: at a price of 100, anything from 98 to 100 passes.
        double before = Bricks();
        _play.Rig.Click(Panel.m_offer.m_buyButton);
        _play.Until(() => Open == DialogType.Upgrading, "at work");
        Assert.Equal(CityBuildingState_UPGRADING, Farm.cityBuildingState);
        // some have been produced in the meantime
        Assert.InRange(before - Bricks(), price.GetModifiedCost(UiResourceType.Brick) - 2, price.GetModifiedCost(UiResourceType.Brick));
        _play.RunUntil(() => Farm.level == 2, seconds: 60, "grown");
        _play.Until(() => Open == DialogType.ProductionInfo, "told what the farm does now");
    }

    [Fact]
    public void Lost_answer_leaves_the_panel_open_and_the_next_click_counts()
    {
        OpenPanel();
        // Must be set before the click that sends the request.
        _play.LoseNext("buildings/upgrade");
        _play.Rig.Click(Panel.m_offer.m_buyButton);
        // Looked at directly after the click: the button is locked from the moment of sending
        // until the loss is noticed.
        Assert.True(Panel.m_offer.m_buyButton.m_look.Busy);
        _play.Until(() => !Panel.m_offer.m_buyButton.m_look.Busy, "free again");
        Assert.Equal((DialogType.Upgrade, CityBuildingState_IDLE), (Open, Farm.cityBuildingState));
        // The message about the failure has to go before the panel can be clicked again.
        _play.Click("OK");
        _play.Run(1);
        _play.Rig.Click(Panel.m_offer.m_buyButton);
        _play.Until(() => Open == DialogType.Upgrading, "at work");
    }

    [Fact]
    public void Ankhs_finish_at_once_and_the_panel_gives_way()
    {
        OpenPanel();
        double ankhs = Stock(UiResourceType.Ankh);
        // Both stock and price are read before the click, after which the panel closes.
        int price = Panel.m_offer.m_instantButton.GetTotalCost();
        _play.Rig.Click(Panel.m_offer.m_instantButton);
        _play.Until(() => Farm.level == 2 && Open == DialogType.ProductionInfo, "grown at once");
        // Waited for separately, since the stock on display may change later than level and
        // dialog.
        _play.Until(() => ankhs - Stock(UiResourceType.Ankh) == price, "charged what the panel showed");
    }

    [Fact]
    public void Empty_place_offers_buildings_and_gets_the_chosen_one()
    {
        // Nothing stands here at first, so GetBySlotId may give null below; the comparison with 1
        // is then false and the waiting goes on.
        const int place = 26;
        _play.ClickBuilding(place);
        _play.Until(() => _play.Rig.FindAll<UiBuildingCreate>().Any(panel => panel.m_offer.m_buyButton.SceneObject.ActiveInHierarchy), "offered buildings");
        _play.Run(0.5);
        var panel = _play.Rig.FindAll<UiBuildingCreate>().Single();
        // Finds entries that are in view, so the residence must be reachable without scrolling.
        _play.Rig.Click(panel.m_list.GetEntryIfVisible(UiBuildingType.Residence)!);
        _play.Run(0.5);
        _play.Rig.Click(panel.m_offer.m_buyButton);
        _play.RunUntil(() => _play.Get<BuildingsModel>().GetBySlotId(place)?.level == 1, seconds: 60, "built");
        Assert.Equal(UiBuildingType.Residence, UiView.Data.BuildingDataProvider.GetType(place));
    }

    [Fact]
    public void First_tap_on_another_building_only_lets_go_of_the_chosen_one()
    {
        const int palace = 1;
        _play.ClickBuilding(FARM);
        _play.Until(() => Open == DialogType.ProductionInfo, "told about the farm");
        _play.Run(2.5);
        _play.ClickBuilding(palace);
        // Checked at once after the tap: the farm is let go, but the palace is not selected yet.
        // That takes the second tap.
        Assert.False(UiView.SelectionModel.IsValidSlot);
        _play.WaitFor(DialogType.Invalid);
        _play.ClickBuilding(palace);
        _play.Until(() => Open == DialogType.Info && UiView.SelectionModel.BuildingSlotId == palace, "told about the palace");
    }

    /// <summary>
    /// Selects the farm, presses the action for the upgrade and returns when the offer can be
    /// clicked. The wait is for an active button, since a panel can be found before it is shown;
    /// the extra half second lets it settle.
    /// </summary>
    void OpenPanel()
    {
        _play.ClickBuilding(FARM);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.Until(() => _play.Rig.FindAll<UiBuildingUpgrade>().Any(panel => panel.m_offer.m_buyButton.SceneObject.ActiveInHierarchy), "offered an upgrade");
        _play.Run(0.5);
    }

    static double Bricks() => Stock(UiResourceType.Brick);
    /// <summary>
    /// Reads the amount the interface shows the player, not the one in the server's tables.
    /// </summary>
    static double Stock(UiResourceType type) => UiView.Data.CityResourcesDataProvider.GetValue(type);
}
