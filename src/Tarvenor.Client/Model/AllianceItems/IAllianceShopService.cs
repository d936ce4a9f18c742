using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>Buys in the shop of the alliance. The cost is what the player has seen.</summary>
public interface IAllianceShopService : IService
{
    /// <summary>For the player, from the stock.</summary>
    Promise<Resp.AllianceInventoryItem> ShopPlayerBuy(string itemId, int amount, Shr.Cost cost);
    /// <summary>For the stock, with the alliance's tokens.</summary>
    Promise<Resp.AllianceInventoryItem> ShopSupplierBuy(string itemId, int amount, Shr.Cost cost);
    Promise<Resp.AllianceShopHistoryList> RequestHistory(int offset, int limit);
}
