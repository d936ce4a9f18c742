/*
 * Handles buying, restocking and the history of the alliance shop. Buy and Supply first pass the
 * gate and the level check in Open, then let Price validate the amount and compute the total, and
 * only then change anything. Buy moves value from the player's resources to the player's items,
 * while Supply turns alliance tokens into stock. ShopBook stores the results and informs the other
 * members.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ItemStoreType;

namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>Purchases in the alliance's shop. Members pay with their coins. Leaders restock limited items with the alliance's tokens.</summary>
[GameService("alliance")]
sealed class ShopService(
    ShopBook shops, AllianceGate gate, AllianceDetails details, AllianceNews news, ItemBook items, ResourceBook resources, StaticDataBook definitions)
{
    const int MOST_AT_ONCE = 1000, LONGEST_PAGE = 50;

    Shr.AllianceShop Rules => definitions.Data.allianceShop!;

    [Method("shop/buy")]
    Answer Buy(long player, Req.ItemPurchase request, PushQueue push)
    {
        var alliance = Open(gate.Own(player));
        var price = Price(request, ItemStoreType_ALLIANCESHOP);
        bool isUnlimited = Rules.unlimitedItemIds.Contains(request.itemId);
        // Checked before the payment, so that a sold-out item costs nothing. An item missing from
        // the stock counts as 0.
        if (!isUnlimited && shops.Of(alliance).Stock.GetValueOrDefault(request.itemId) < request.amount) throw AllianceRefusal.SoldOut();
        resources.Pay(player, price);
        items.Add(player, request.itemId, request.amount, push);
        if (!isUnlimited) return shops.Move(alliance, player, request.itemId, -request.amount, push);
        // Unlimited items have no stock to reduce, so Move is skipped and the purchase is recorded
        // here instead.
        shops.Note(alliance, player, request.itemId, Resp.AllianceShopActionType.AllianceShopActionType_BUY);
        return shops.Message(shops.Of(alliance), request.itemId);
    }

    [Method("shop/supply")]
    Answer Supply(long player, Req.ItemPurchase request, PushQueue push)
    {
        var alliance = Open(gate.Own(player, AllianceAction.SupplyShop));
        if (!Rules.supplierItemIds.Contains(request.itemId)) throw Refusal.UnknownId();
        var price = Price(request, ItemStoreType_ALLIANCESUPPLIER);
        // The total for the whole amount is compared, because AddTokens would let the balance
        // become negative.
        if (shops.Of(alliance).Tokens < price.amount) throw Refusal.TooPoor();
        shops.AddTokens(alliance, -price.amount, push);
        return shops.Move(alliance, player, request.itemId, request.amount, push);
    }

    [Method("shop/history")]
    Answer ListHistory(long player, Req.Range request)
    {
        // A negative offset starts at the newest entry, as Skip ignores it. A limit of 80 is cut
        // to 50, and one of 0 or less gives an empty page, while totalCount still covers the whole
        // history.
        var history = shops.Of(gate.Own(player)).History;
        return new Resp.AllianceShopHistoryList
        {
            offset = Math.Max(0, request.offset),
            totalCount = history.Count,
            history = [.. history.Skip(request.offset).Take(Math.Min(request.limit, LONGEST_PAGE)).Select(Message)],
        };
    }

    Resp.AllianceShopHistory Message(ShopDeed deed) =>
        new() { id = deed.Id, playerInfo = news.Info(deed.Person), timestamp = deed.Time, itemId = deed.Item, action = deed.Action };

    AllianceRow Open(AllianceRow alliance) => details.LevelOf(alliance) >= Rules.minAllianceLevel ? alliance : throw Refusal.RequirementMissing();

    Shr.Cost Price(Req.ItemPurchase request, Shr.ItemStoreType store)
    {
        // The lower bound matters as much as the upper one: a negative amount would reverse the
        // direction of payment and stock.
        if (request.amount is < 1 or > MOST_AT_ONCE) throw Refusal.LimitReached();
        var price = definitions.Item(request.itemId)?.storeCost.Find(offer => offer.storeType == store)?.cost ?? throw Refusal.UnknownId();
        // The cast comes before the multiplication, since a unit price of 3,000,000 times 1000 is
        // 3,000,000,000, which does not fit into an int.
        return StaticData.Price.In(price.resourceName, (long)price.amount * request.amount);
    }
}
