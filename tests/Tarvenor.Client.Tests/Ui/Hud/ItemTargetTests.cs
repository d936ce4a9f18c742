/*
 * Checks which target and which kind of call the use of an item leads to, depending on why the
 * inventory was opened. Each case loads the city, sets the context, the named target and the
 * chosen slot, and puts a Recorder in place of the items service. UiUseItemCommand is then built
 * by hand and executed, and its order ends in the Recorder, whose text is compared.
 */
using System.Reflection;
using Tarvenor.Engine.Testing;
using Tarvenor.Injection;
using Tarvenor.Model.Items;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiInventoryContext;

namespace Tarvenor.Client.Tests.Ui.Hud;

/// <summary>Tests the targets of items for a sample player with a running task at the treasury in slot 13 and infantry in training.</summary>
public sealed class ItemTargetTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// An owned id of 5 leads to Use, -1 to Consume. For buildings a named slot number wins over
    /// the chosen slot 25; a name that is no number is passed over for 25; without a chosen slot,
    /// the running task supplies 13. Training ignores the name and takes the troop in training.
    /// Healing sends no target, hence the two spaces.
    /// </summary>
    [Theory]
    [InlineData(SpeedUpBuilding, 5, "13", 25, "Use 13 BUILDING_LEVEL_CHANGE")]
    [InlineData(SpeedUpBuilding, 5, "ITEM_CHEST_BRONZE", 25, "Use 25 BUILDING_LEVEL_CHANGE")]       // set by another screen
    [InlineData(SpeedUpBuilding, -1, "", -1, "Consume 13 BUILDING_LEVEL_CHANGE")]
    [InlineData(SpeedUpTrain, 5, "13", -1, "Use TROOP_T1_DAMAGER TROOP_TRAIN")]
    [InlineData(SpeedUpHeal, 5, "13", -1, "Use  TROOP_HEAL")]
    [InlineData(GuardianXp, 5, "JACKAL", -1, "Use JACKAL GUARDIAN_XP")]
    [InlineData(SpeedUpMarch, 5, "77", -1, "Use 77 MARCH_SPEED")]
    [InlineData(ResourceRequired, 5, "13", 25, "Use  INVALID")]
    public void Target_follows_from_what_the_inventory_is_open_for(UiInventoryContext context, long owned, string named, int chosenSlot, string sent)
    {
        _rig.Load("Hud.City");
        var (data, selection, service) = (UiView.Data, UiView.SelectionModel, DispatchProxy.Create<IItemsService, Recorder>());
        data.StateModel.InventoryContext = context;
        selection.ItemTargetId = named;
        selection.BuildingSlotId = chosenSlot;
        // An end at long.MaxValue keeps the training running however long the test takes.
        Context.Root!.Binder.Get<TroopDataModel>()
            .Update(new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, produce = new() { doneAt = long.MaxValue } });
        var orders = Context.Root!.Binder.Get<ItemOrders>();
        // Has to be replaced before Execute, so that the order reaches the Recorder.
        orders.Service = service;
        new UiUseItemCommand
        {
            OwnedItemId = owned,
            BuyableItemId = "ITEM",
            Amount = 1,
            SelectionModel = selection,
            StateModel = data.StateModel,
            Orders = orders,
            ItemsDataProvider = data.ItemsDataProvider,
            BuildingProgressProvider = data.BuildingProgressProvider,
            TroopProgressProvider = data.TroopProgressProvider,
        }.Execute();
        Assert.Equal(sent, ((Recorder)service).Sent);
    }

    /// <summary>
    /// DispatchProxy.Create derives a class from this one at run time, so it must not be sealed and
    /// needs a constructor without parameters.
    /// </summary>
    public class Recorder : DispatchProxy
    {
        public string? Sent { get; private set; }

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
        {
            // Property getters have special names; they are answered by return type and not
            // recorded, so Sent keeps the order itself.
            if (targetMethod!.IsSpecialName) return targetMethod.ReturnType == typeof(bool) ? true : "items";      // IsFree and ServiceName
            Sent = $"{targetMethod.Name} {args![1]} {args[2]}".Replace("ItemTargetType_", "");
            return null;
        }
    }
}
