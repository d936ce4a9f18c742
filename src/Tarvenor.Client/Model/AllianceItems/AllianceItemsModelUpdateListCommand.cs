using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// Replaces or empties the stock.
public sealed class AllianceItemsModelUpdateListCommand : Command
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceInventoryItemList Items { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.Initialize(null);
        else Model.Initialize(Items);
    }
}
