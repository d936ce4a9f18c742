using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.AllianceItems;

// STAND-IN(alliances): the model is filled at the login only; answers and pushes do not update it.
/// The items of the alliance.
public sealed class AllianceItemsModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.AllianceInventoryItem> m_items;

    public AllianceItemsModel() => m_items = new(this, 10);

    [Inject] public AllianceItemsModelChangedSignal ModelChangedSignal { get; set; }

    public void Initialize(Resp.AllianceInventoryItemList? list)
    {
        m_items.Clear();
        Records.Apply(this, list?.items ?? [], item => m_items[item.itemId] = item);
        ModelChangedSignal.Dispatch();
    }

    public Resp.AllianceInventoryItem? GetItem(string itemId) => m_items.GetValueOrNull(itemId);
}
