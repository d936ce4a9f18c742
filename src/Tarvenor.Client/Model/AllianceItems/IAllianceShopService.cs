using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// Buys in the shop of the alliance. The cost is what the player has seen.
public interface IAllianceShopService : IService
{
    /// For the player, from the stock.
    Promise<Resp.AllianceInventoryItem> ShopPlayerBuy(string itemId, int amount, Shr.Cost cost);
    /// For the stock, with the alliance's tokens.
    Promise<Resp.AllianceInventoryItem> ShopSupplierBuy(string itemId, int amount, Shr.Cost cost);
    Promise<Resp.AllianceShopHistoryList> RequestHistory(int offset, int limit);
}
