using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// Adds a page to the history of purchases, or empties it.
public sealed class AllianceShopHistoryModelUpdateCommand : Command
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceShopHistoryList History { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.ClearHistory();
        else Model.UpdateHistory(History);
    }
}
