using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// Stores or removes one item of the stock.
public sealed class AllianceItemsModelUpdateCommand : Command
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceInventoryItem Item { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Remove(Item.itemId);
        else Model.Update(Item);
    }
}
