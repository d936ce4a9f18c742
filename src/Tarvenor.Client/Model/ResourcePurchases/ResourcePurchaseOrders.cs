using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.ResourcePurchases;

/// <summary>The player's orders to buy crafting materials.</summary>
public sealed class ResourcePurchaseOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IResourcePurchaseService Service { get; set; }

    public static OrderKey KeyOf(string resourceId) => new("resource purchase", resourceId);

    public bool Buy(string resourceId, int amount, int expectedCost, Action? done = null) =>
        Sender.Send(KeyOf(resourceId), Service, () => Service.Buy(resourceId, amount, expectedCost), done);
}
