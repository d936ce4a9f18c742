namespace Tarvenor.Model.AllianceItems;

/// <summary>Stores or removes one item of the stock.</summary>
public sealed class AllianceItemsModelUpdateCommand : ServerChangeCommand
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceInventoryItem Item { get; set; }

    protected override void Save() => Model.Update(Item);
    protected override void Delete() => Model.Remove(Item.itemId);
}
