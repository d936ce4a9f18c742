using Tarvenor.Core;
using Tarvenor.Net;

namespace Tarvenor.Model.Items;

/// <summary>Buys and uses items. `id` names an inventory entry, `typeId` a type of item.</summary>
public interface IItemsService : IService
{
    Promise<Resp.InventoryItem> Use(long id, string? targetId, Req.ItemTargetType targetType, int amount);
    Promise<Resp.InventoryItem> Use(long id, IntVector2 targetPos);
    Promise<Resp.InventoryItem> Buy(string typeId, bool useDiscount);
    /// <summary>Buys and uses in one step.</summary>
    Promise Consume(string typeId, string? targetId, Req.ItemTargetType targetType, int amount, bool useDiscount);
    Promise Consume(string typeId, IntVector2 targetPos, bool useDiscount);
    Promise<Resp.ItemDiscountList> RequestIngameSales();
}
