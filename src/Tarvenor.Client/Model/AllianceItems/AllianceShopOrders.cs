/*
 * Wraps the calls of the shop service as orders for OrderSender. Each order has a key that
 * identifies it while it is pending, and a delegate that sends the request when the sender runs
 * it.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>The player's orders in the alliance's shop. A purchase returns false while the last one of the same item is pending.</summary>
public sealed class AllianceShopOrders
{
    public static readonly OrderKey HistoryKey = new("alliance shop history");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IAllianceShopService Service { get; set; }

    /// <summary>
    /// Buying and supplying share this key, so a pending purchase of an item also holds back
    /// supplying it.
    /// </summary>
    public static OrderKey KeyOf(string itemId) => new("alliance shop", itemId);

    public bool Buy(string itemId, int amount, Shr.Cost cost, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(itemId), Service, () => Service.ShopPlayerBuy(itemId, amount, cost), done, failed);
    public bool Supply(string itemId, int amount, Shr.Cost cost, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(itemId), Service, () => Service.ShopSupplierBuy(itemId, amount, cost), done, failed);
    /// <summary>
    /// The offset is part of the key but the limit is not: offsets 0 and 50 are separate orders,
    /// while two requests for offset 50 are the same one.
    /// </summary>
    public bool LoadHistory(int offset, int limit, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(HistoryKey with { Number = offset }, Service, () => Service.RequestHistory(offset, limit), done, failed);
}
