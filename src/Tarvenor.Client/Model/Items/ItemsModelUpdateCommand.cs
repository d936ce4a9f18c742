using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// Takes in an item, or lets it go.
public sealed class ItemsModelUpdateCommand : Command
{
    [Inject] public Resp.InventoryItem Item { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public ItemsModel ItemsModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) ItemsModel.Remove(Item.itemId);
        else ItemsModel.Update(Item);
    }
}
