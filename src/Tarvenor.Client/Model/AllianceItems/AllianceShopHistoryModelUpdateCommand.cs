namespace Tarvenor.Model.AllianceItems;

/// <summary>Adds a page to the history of purchases, or empties it.</summary>
public sealed class AllianceShopHistoryModelUpdateCommand : ServerChangeCommand
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceShopHistoryList History { get; set; }

    protected override void Save() => Model.UpdateHistory(History);
    protected override void Delete() => Model.ClearHistory();
}
