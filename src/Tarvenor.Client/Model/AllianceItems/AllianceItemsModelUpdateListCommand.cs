/*
 * For a deletion the model gets null instead of the received list, and its Initialize turns that
 * into an empty stock.
 */
namespace Tarvenor.Model.AllianceItems;

/// <summary>Replaces or empties the stock.</summary>
public sealed class AllianceItemsModelUpdateListCommand : ServerChangeCommand
{
    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public Resp.AllianceInventoryItemList Items { get; set; }

    protected override void Save() => Model.Initialize(Items);
    protected override void Delete() => Model.Initialize(null);
}
