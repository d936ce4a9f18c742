using Tarvenor.Net;

namespace Tarvenor.Model.ResourcePurchases;

/// Buys a resource for the premium currency.
public interface IResourcePurchaseService : IService
{
    /// The resource is named by its `UiResourceType` member; the cost is the one that the player saw.
    Promise<Resp.InventoryItem> Buy(string resourceId, int amount, int expectedCost);
}
