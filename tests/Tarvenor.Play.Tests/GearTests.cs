/*
 * Sends gear orders through the client's own order classes, without clicking, and checks how the
 * client's data follows the server. The constructor prepares a maxed city, one guardian and one
 * unequipped trinket, and each test starts from there. Do sends an order and waits for its
 * callback; where the data may come later than the answer, a test goes on to poll for it.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Items;
using Tarvenor.Model.ResourcePurchases;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the client's orders for forge and gear against the real server.</summary>
public sealed class GearTests : IDisposable
{
    const string TRINKET = "GEAR_TRINKET_COMMON_T1", CROCODILE = "MONSTER_ASSASSIN_CROCODILE";
    const UiResourceType ORE = UiResourceType.CraftingMaterialOreCommon;

    readonly PlayRig _play = new();
    readonly long _guardian;

    public GearTests()
    {
        _play.PlayUntilCity();
        _play.Command("city/max_city");
        _play.Command("guardians/give", ("guardianId", CROCODILE), ("level", 1), ("evolution", 0));
        // The id is known only to the server's table. Single holds because the command above gave
        // the only guardian in this world.
        _guardian = _play.Ask(world => world.Table<GuardianRow>().All.Single().Id);
        _play.Command("gear/add", ("plan", TRINKET), ("amount", 1));
        _play.Reload();
        // The unequipped list is asked for and awaited here, so that the tests can take its first
        // piece without checking.
        _play.Get<RequestGuardianGearUnequippedListSignal>().Dispatch();
        _play.Until(() => Gear.GetInventoryCount() == 1, "the inventory");
    }

    public void Dispose() => _play.Dispose();

    static IGuardianGearDataProvider Gear => UiView.Data.GuardianGearDataProvider;
    static double Ore => UiView.Data.CityResourcesDataProvider.GetValue(ORE);
    GearOrders Orders => _play.Get<GearOrders>();
    GuardianGear? Worn => Gear.GetEquippedGearForSlot(_guardian, UiGuardianGearSlot.Trinket);

    [Fact]
    public void A_piece_is_crafted_claimed_worn_replaced_and_salvaged()
    {
        var plan = Gear.GetGuardianGearDefinition(TRINKET)!;
        var old = Gear.GetUnequippedGearList()[0];
        _play.Command("gear/add_materials", ("plan", TRINKET), ("amount", 2));
        _play.Command("city/research_divine_power_to", new Req.DivinePower { id = "DP_CRAFT_SPEED_1", level = 1 });
        // Baseline for the ore, taken once the materials are there. Crafting costs 5, cancelling
        // returns 2 and the purchase adds 3, so the ore is back at this value before the second
        // craft.
        double ore = Ore;
        Do(done => Orders.Craft(plan, done));
        Do(done => Orders.CancelCrafting(Gear.GetInProgressCraftingTask().UniqueId, done));
        Assert.False(Gear.IsCraftingInProgress());
        Do(done => _play.Get<ResourcePurchaseOrders>().Buy(ORE.ToString(), 3, 6, done));
        _play.Until(() => Ore == ore, "the refund and the bought ore");

        // The second order must be refused while the first is still on its way; if it were
        // accepted, the expression would be false and Do would fail.
        Do(done => Orders.Craft(plan, done) && !Orders.Craft(plan));
        var task = Gear.GetInProgressCraftingTask();
        Assert.Equal(Gear.GetCraftingTime(plan), task.CraftingFinishedAtTimestamp - task.CraftingStartedAtTimestamp);
        // The divine power researched above shortens the crafting, so the time must lie below the
        // plan's base time.
        Assert.True(Gear.GetCraftingTime(plan) < plan.BaseCraftingTime);
        Assert.False(Gear.IsCraftingTaskClaimable(task.UniqueId));
        Do(done => _play.Get<ItemOrders>().Consume(
            "ITEM_SPEEDUP_3600", $"{task.UniqueId}", Req.ItemTargetType.ItemTargetType_GUARDIAN_GEAR_CRAFTING_PROGRESS, 1, done));
        _play.RunUntil(() => Gear.IsCraftingTaskClaimable(task.UniqueId), 3, "the end of the task");
        Do(done => Orders.Claim(task.UniqueId, done));
        _play.Until(() => !Gear.IsCraftingInProgress() && Gear.GetInventoryCount() == 2, "the claimed piece");
        _play.Run(1);
        Assert.StartsWith("Fresh from the forge!", _play.Seen<UiUnboxingDialog>().m_contentTitle.Value, StringComparison.Ordinal);

        // Taken before anything is equipped, because the indices shift as soon as a piece leaves
        // the list.
        var fresh = Gear.GetUnequippedGearList()[1];
        Do(done => Orders.Equip(old, _guardian, done));
        Do(done => Orders.Equip(fresh, _guardian, done));
        // Equipping over a worn piece exchanges the two: the list pattern demands that exactly one
        // piece is left in the bag, and that it is the old one.
        _play.Until(() => fresh.HasSameUniqueId(Worn) && Gear.GetUnequippedGearList() is [var only] && only.HasSameUniqueId(old), "the exchange");
        Do(done => Orders.Unequip(Worn!, done));
        Assert.Equal((null, 2), (Worn, Gear.GetInventoryCount()));

        // One piece is worn again so that salvaging is tried both on the guardian and from the
        // bag.
        Do(done => Orders.Equip(Gear.GetUnequippedGearList()[0], _guardian, done));
        Do(done => Orders.Salvage(Worn!, done));
        Do(done => Orders.Salvage(Gear.GetUnequippedGearList()[0], done));
        // The second craft took 5 ore and the two salvaged pieces give back 2 together, hence 3
        // less than the baseline.
        _play.Until(() => Worn == null && Gear.GetInventoryCount() == 0 && Ore == ore - 5 + 2, "the salvaged material");
    }

    [Fact]
    public void After_a_lost_answer_each_piece_is_in_exactly_one_place()
    {
        var piece = Gear.GetUnequippedGearList()[0];
        // With two pieces in all, one worn and one in the bag is the only right outcome.
        _play.Command("gear/add", ("plan", TRINKET), ("amount", 1));
        var late = new TaskCompletionSource();
        _play.Server.Disturb = http =>      // the server executes the order, but its response is lost
        {
            if (http.Request.Path == "/guardians/gear/bind_equip") http.Response.OnStarting(() => _play.HoldBack(late.Task));
            return Task.FromResult(false);
        };
        // Sent without Do, which would wait for an answer that is being held back. The client has
        // to find out the result by reloading, within 60 seconds.
        Orders.Equip(piece, _guardian);

        _play.RunUntil(() => piece.HasSameUniqueId(Worn) && Gear.GetInventoryCount() == 1, 60, "the reloaded gear");
        // Released only after the reload, so the late answer meets data that is already right and
        // must neither move the piece again nor leave its order pending.
        late.SetResult();
        Assert.False(piece.HasSameUniqueId(Gear.GetUnequippedGearList()[0]));
        Assert.False(_play.Get<OrderSender>().IsPending(GearOrders.KeyOf(piece)));
    }

    /// <summary>Sends an order, and waits until the server has executed it.</summary>
    void Do(Func<Action, bool> send)
    {
        bool isDone = false;
        // A false from the order means that the client refused to send it, so no callback would
        // follow and waiting would be pointless.
        Assert.True(send(() => isDone = true));
        _play.Until(() => isDone, "the answer");
    }
}
