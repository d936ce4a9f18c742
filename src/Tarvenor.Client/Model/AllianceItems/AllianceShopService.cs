/*
 * Sends purchases and history requests for the alliance's shop and hands on what comes back. An
 * answer takes two ways: its signal leads to the command that updates AllianceItemsModel, and the
 * promise gives the same message to the caller. HandleResponse serves both, and tells the messages
 * apart by type alone. The whole stock has a signal only, because no method here asks for it.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.AllianceItems;

/// <summary>Sends purchases, and raises a signal for what the server tells about the shop. It shares its name with the service for alliances.</summary>
public sealed class AllianceShopService : TvService, IAllianceShopService
{
    public const string METHOD_SHOP_PLAYER_BUY = "shop/buy";
    public const string METHOD_SHOP_SUPPLIER_BUY = "shop/supply";
    public const string METHOD_SHOP_HISTORY = "shop/history";

    /// <summary>
    /// HandleResponse needs a case for each type listed here.
    /// </summary>
    static readonly Type[] s_associatedResponses =
        [typeof(Resp.AllianceInventoryItemList), typeof(Resp.AllianceInventoryItem), typeof(Resp.AllianceShopHistoryList)];

    [Inject] public AllianceItemsServiceResponseSignal ItemResponseSignal { get; set; }
    [Inject] public AllianceItemsServiceListResponseSignal ListResponseSignal { get; set; }
    [Inject] public AllianceShopHistoryServiceResponseSignal HistoryResponseSignal { get; set; }

    public override string ServiceName => "alliance";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// The answer to a purchase is the item of the stock, not a receipt, so it can update the model
    /// directly.
    /// </summary>
    public Promise<Resp.AllianceInventoryItem> ShopPlayerBuy(string itemId, int amount, Shr.Cost cost) =>
        SendRequest<Resp.AllianceInventoryItem>(METHOD_SHOP_PLAYER_BUY, Purchase(itemId, amount, cost));
    public Promise<Resp.AllianceInventoryItem> ShopSupplierBuy(string itemId, int amount, Shr.Cost cost) =>
        SendRequest<Resp.AllianceInventoryItem>(METHOD_SHOP_SUPPLIER_BUY, Purchase(itemId, amount, cost));
    public Promise<Resp.AllianceShopHistoryList> RequestHistory(int offset, int limit) =>
        Ask<Resp.AllianceShopHistoryList>(METHOD_SHOP_HISTORY, new Req.Range { offset = offset, limit = limit });

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            // The signal is dispatched before the promise is resolved; keep this order, so that
            // the model's update is started before the caller goes on.
            case Resp.AllianceInventoryItem item:
                ItemResponseSignal.Dispatch(item, action);
                ResolvePromise(item);
                break;
            case Resp.AllianceInventoryItemList list:
                ListResponseSignal.Dispatch(list, action);
                break;
            case Resp.AllianceShopHistoryList history:
                HistoryResponseSignal.Dispatch(history, action);
                ResolvePromise(history);
                break;
        }
    }

    /// <summary>
    /// Buying and supplying send the same message, and only the method name tells the server which
    /// one is meant. The cost that the player has seen goes along as suppliedCost.
    /// </summary>
    static Req.ItemPurchase Purchase(string itemId, int amount, Shr.Cost cost) => new() { itemId = itemId, amount = amount, suppliedCost = cost };
}
