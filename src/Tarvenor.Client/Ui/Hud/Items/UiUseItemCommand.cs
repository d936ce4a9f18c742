using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using static Tarvenor.Proto.Request.ItemTargetType;

namespace Tarvenor.Ui.Hud.Items;

/// Uses an item, or buys and uses it, on what the inventory is open for.
public sealed class UiUseItemCommand : Command
{
    const long NOT_OWNED = -1;

    [Inject] public long OwnedItemId { get; set; }
    [Inject] public string BuyableItemId { get; set; }
    [Inject] public int Amount { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IItemsService ItemsService { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }

    public override void Execute()
    {
        var (type, target) = GetTarget();
        if (OwnedItemId == NOT_OWNED) ItemsService.Consume(BuyableItemId, target, type, Amount, useDiscount: false);
        else ItemsService.Use(OwnedItemId, target, type, Amount);
    }

    (Req.ItemTargetType Type, string Id) GetTarget() => StateModel.InventoryContext switch
    {
        UiInventoryContext.SpeedUpBuilding => (ItemTargetType_BUILDING_LEVEL_CHANGE, Number(ItemTargets.GetBuildingSlot(SelectionModel, BuildingProgressProvider))),
        UiInventoryContext.SpeedUpTrain => (ItemTargetType_TROOP_TRAIN, SelectionModel.ItemTargetId),
        UiInventoryContext.SpeedUpHeal => (ItemTargetType_TROOP_HEAL, ""),
        UiInventoryContext.GuardianXp => (ItemTargetType_GUARDIAN_XP, SelectionModel.ItemTargetId),
        UiInventoryContext.SpeedUpMarch => (ItemTargetType_MARCH_SPEED, SelectionModel.SelectedMarch > 0 ? Number(SelectionModel.SelectedMarch) : SelectionModel.ItemTargetId),
        _ => (ItemTargetType_INVALID, ""),
    };

    static string Number(long id) => id < 0 ? "" : id.ToString(CultureInfo.InvariantCulture);
}
