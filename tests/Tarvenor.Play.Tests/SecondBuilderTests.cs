/*
 * Checks what becomes of an order for work when the only builder is busy and a second one is
 * offered for ankhs. The constructor brings each test to the same point: the palace is being
 * upgraded, the farm has been asked for, and the offer is open. The tests then hire, decline,
 * leave or are refused, and compare the state of the farm, the number of active building queues
 * and the ankhs. Hire clicks in the open offer, so it needs one on the screen.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that a player can hire a second builder while the first one is busy, and that the requested task then starts.</summary>
public sealed class SecondBuilderTests : IDisposable
{
    const int PALACE = 1, FARM = 25;

    readonly PlayRig _play = new();

    public SecondBuilderTests()
    {
        _play.PlayUntilCity();
        Upgrade(PALACE);
        // The palace has to be at work before the farm is asked for, or a builder would still be
        // free and no offer would come.
        _play.Until(() => State(PALACE) == CityBuildingState_UPGRADING, "at work");
        Upgrade(FARM);
        _play.Until(() => Offer?.m_buyButton.SceneObject.ActiveInHierarchy == true, "offered a second builder");
        _play.Run(0.5);
    }

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Searches anew at each read and is null while there is no overlay. Two overlays at once make
    /// it throw.
    /// </summary>
    UiPremiumUnlockOverlay? Offer => _play.Rig.FindAll<UiPremiumUnlockOverlay>().SingleOrDefault();

    [Fact]
    public void Hired_builder_begins_with_what_was_asked_for()
    {
        // Balance and price are read before hiring, because the offer closes and the ankhs are
        // spent afterwards.
        double ankhs = Ankhs();
        int price = Offer!.m_buyButton.GetTotalCost();
        Hire();
        _play.Until(() => State(FARM) == CityBuildingState_UPGRADING, "at work on both");
        Assert.Equal(price, ankhs - Ankhs());
        Assert.True(UiView.OverlayStack!.IsEmpty);
    }

    /// <summary>New players have a chest with such an item.</summary>
    [Fact]
    public void Who_may_have_one_in_a_chest_is_led_there_before_he_pays()
    {
        _play.Rig.Click(Offer!.m_useButton);
        _play.WaitFor(DialogType.Inventory);
        Assert.Equal(UiItemCategory.Chest, UiView.SelectionModel.ItemCategory);
    }

    [Fact]
    public void A_refused_builder_costs_nothing_and_the_offer_stays()
    {
        double ankhs = Ankhs();
        // Only one call fails, so the second Hire below goes through. That one clicks in the offer
        // without opening it again, which shows that the offer has stayed.
        _play.Command("net/fail", ("service", "items"), ("method", "consume"), ("status", 200), ("times", 1));
        Hire();
        _play.Click("OK");
        _play.Run(1);
        Assert.Equal((ankhs, CityBuildingState_IDLE), (Ankhs(), State(FARM)));
        // One active queue is the palace's, so the refused builder has not joined.
        Assert.Equal(1u, UiView.Data.TasksDataProvider.GetActiveQueueCount(UiTaskQueueType.Building));
        Hire();
        _play.Until(() => State(FARM) == CityBuildingState_UPGRADING, "at work on both");
    }

    [Fact]
    public void Who_declines_is_not_surprised_by_work_later()
    {
        _play.Rig.Click(Offer!.m_closeBtn);
        _play.Run(1);
        // Opens the offer directly and not through Upgrade, so this time no order for the farm
        // comes before it. A farm that started now would be following the declined order.
        UiView.OverlayStack!.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(_play.Get<PremiumBuildingQueueUnlockViewModel>()));
        _play.Run(1);
        Hire();
        _play.Until(() => UiView.Data.TasksDataProvider.GetActiveQueueCount(UiTaskQueueType.Building) == 2, "joined by a second builder");
        _play.Run(1);
        Assert.Equal(CityBuildingState_IDLE, State(FARM));
    }

    [Fact]
    public void Who_has_gone_elsewhere_before_the_builder_comes_orders_no_work()
    {
        // Holds back the server's answer, so that the player can close the offer and pick
        // something else between paying and the arrival of the builder. The answer is released
        // only after both.
        var answer = _play.Delay("items/consume");
        Hire();
        _play.Rig.Click(Offer!.m_closeBtn);
        _play.Run(0.5);
        UiView.SelectionModel.NotifyScenodePicked(null, BuildingPickMode.DoNothing);
        answer.SetResult();
        // The count reaches 2 while the farm stays idle, so it tells of builders and not of
        // buildings at work. The wait proves that the builder came, and the second after it gives
        // unwanted work time to begin.
        _play.Until(() => UiView.Data.TasksDataProvider.GetActiveQueueCount(UiTaskQueueType.Building) == 2, "joined by a second builder");
        _play.Run(1);
        Assert.Equal(CityBuildingState_IDLE, State(FARM));
    }

    [Fact]
    public void All_works_that_are_free_end_together()
    {
        Hire();
        _play.Until(() => State(FARM) == CityBuildingState_UPGRADING, "at work on both");
        _play.Get<FinishFreeFinishableTasksSignal>().Dispatch();
        // Counts over the whole city, so palace and farm both have to be idle within five seconds
        // of the one signal.
        _play.RunUntil(() => UiView.Data.BuildingDataProvider.GetNonIdleCount() == 0, seconds: 5, "rid of both");
        Assert.Equal(UiInventoryContext.Invalid, UiView.Data.StateModel.InventoryContext);
    }

    void Upgrade(int slot)
    {
        _play.Get<UiGoToSlotSignal>().Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        UiBuildingUpgrade? panel = null;
        // Panels of other slots, or with a hidden button, do not count. The condition keeps the
        // panel that it found, so the click below goes to the same one.
        _play.Until(() => (panel = _play.Rig.FindAll<UiBuildingUpgrade>()
            .FirstOrDefault(p => p.SlotId == slot && p.m_offer.m_buyButton.SceneObject.ActiveInHierarchy)) != null, "offered an upgrade");
        _play.Run(0.5);
        _play.Rig.Click(panel!.m_offer.m_buyButton);
    }

    void Hire()
    {
        _play.Rig.Click(Offer!.m_buyButton);
        _play.Click("Yes");
    }

    /// <summary>
    /// The slot must hold a building, since a missing one would end in a null reference.
    /// </summary>
    Shr.CityBuildingState State(int slot) => _play.Get<BuildingsModel>().GetBySlotId(slot)!.cityBuildingState;
    static double Ankhs() => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh);
}
