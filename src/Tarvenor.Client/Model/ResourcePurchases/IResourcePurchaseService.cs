using Tarvenor.Net;

namespace Tarvenor.Model.ResourcePurchases;

/// <summary>Buys a resource for the premium currency.</summary>
public interface IResourcePurchaseService : IService
{
    /// <summary>The resource is named by its `UiResourceType` member; the cost is the one that the player saw.</summary>
    Promise<Resp.InventoryItem> Buy(string resourceId, int amount, int expectedCost);
}
