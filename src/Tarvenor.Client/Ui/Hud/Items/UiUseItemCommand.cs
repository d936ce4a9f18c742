/*
 * Sends the order that uses an item on a target. The inventory's context decides the kind of
 * target, and its id comes from the selection or from the work in progress. Execute then picks one
 * of three orders: use an owned item, buy and use one, or finish for free. All three receive the
 * same target, amount and callback.
 */
using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Vocabulary.UiInventoryContext;

namespace Tarvenor.Ui.Hud.Items;

/// <summary>Uses an item, or buys and uses it, on what the inventory is open for.</summary>
public sealed class UiUseItemCommand : Command
{
    /// <summary>The item id for an item that the player does not own and buys.</summary>
    public const long NOT_OWNED = -1;

    [Inject] public long OwnedItemId { get; set; }
    [Inject] public string BuyableItemId { get; set; }
    [Inject] public int Amount { get; set; }
    [Inject] public Action? Done { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public ItemOrders Orders { get; set; }
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public ITroopProgressProvider TroopProgressProvider { get; set; }
    [Inject] public ICeremoniesDataProvider CeremoniesProvider { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowersProvider { get; set; }
    [Inject] public IGuardianGearDataProvider GuardianGearDataProvider { get; set; }

    /// <summary>
    /// Worked out anew on each read, from the named slot, the selected slot or the work that ends
    /// first.
    /// </summary>
    int BuildingSlot => ItemTargets.GetBuildingSlot(SelectionModel, BuildingProgressProvider);
    /// <summary>
    /// Read only in the context of divine powers, where a power has been selected.
    /// </summary>
    bool IsAlliancePower => DivinePowersProvider.GetGroup(SelectionModel.SelectedDivinePowerId).IsOfAlliance();

    public override void Execute()
    {
        var (type, target) = GetTarget();
        // Ownership is tested first, so the buyable id counts only when the item id is -1.
        if (OwnedItemId != NOT_OWNED) Orders.Use(OwnedItemId, target, type, Amount, Done);
        else if (BuyableItemId != ItemsDataProvider.GetFreeSpeedUpId()) Orders.Consume(BuyableItemId, target, type, Amount, Done);
        else Orders.FinishForFree(ItemOrders.KeyOfFreeFinish(StateModel.InventoryContext, BuildingSlot), BuyableItemId, target, type, Amount, Done);
    }

    (Req.ItemTargetType Type, string Id) GetTarget()
    {
        // The order of the arms matters for divine powers: the guarded arm for alliance powers has
        // to stand before the general one, which would otherwise take them too. For marches a
        // selected id above 0 wins over ItemTargetId, and for guardian experience a selected
        // guardian does.
        var (chosen, guardian) = (SelectionModel, SelectionModel.SelectedGuardian);
        return StateModel.InventoryContext switch
        {
            SpeedUpBuilding => (ItemTargetType_BUILDING_LEVEL_CHANGE, Number(BuildingSlot)),
            SpeedUpTrain => (ItemTargetType_TROOP_TRAIN, $"{ItemTargets.GetTroop(chosen, TroopProgressProvider)}"),
            SpeedUpHeal => (ItemTargetType_TROOP_HEAL, ""),
            SpeedUpCeremony => (ItemTargetType_WORSHIP_PRODUCTION, Number(CeremoniesProvider.GetCeremonyInProgress())),
            GuardianXp => (ItemTargetType_GUARDIAN_XP, guardian.IsNull ? chosen.ItemTargetId : guardian.m_guardianId!),
            SpeedUpMarch => (ItemTargetType_MARCH_SPEED, chosen.SelectedMarch > 0 ? Number(chosen.SelectedMarch) : chosen.ItemTargetId),
            ResurrectGuardian => (ItemTargetType_GUARDIAN_INSTANT_RESURRECT, guardian.m_guardianId ?? ""),
            SpeedUpDivinePower when IsAlliancePower => (ItemTargetType_ALLIANCE_DIVINE_POWER_LEVEL_CHANGE, chosen.SelectedDivinePowerId),
            SpeedUpDivinePower => (ItemTargetType_DIVINE_POWER_LEVEL_CHANGE, chosen.SelectedDivinePowerId),
            SpeedUpCrafting => (ItemTargetType_GUARDIAN_GEAR_CRAFTING_PROGRESS, Number(GuardianGearDataProvider.GetInProgressCraftingTask().UniqueId)),
            _ => (ItemTargetType_INVALID, ""),
        };
    }

    /// <summary>
    /// A negative id means none and becomes an empty text: -1 gives "", while 0 is a real id and
    /// gives "0". The invariant culture keeps the digits the same in every language.
    /// </summary>
    static string Number(long id) => id < 0 ? "" : id.ToString(CultureInfo.InvariantCulture);
}
