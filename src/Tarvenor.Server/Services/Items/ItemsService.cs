using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Sales;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Items;

/// <summary>Buys items and uses them.</summary>
[GameService("items")]
sealed class ItemsService(ItemBook items, ItemEffects effects, ResourceBook resources, SaleBook sales, StaticDataBook definitions)
{
    [Method("use")]
    Answer Use(long player, Req.ItemUse request, PushQueue push)
    {
        string id = items.Find(player, request.id) ?? throw Refusal.UnknownId();
        int amount = Math.Max(1, request.amount);
        if (items.Count(player, id) < amount) throw Refusal.TooPoor();
        var opened = effects.Apply(player, Definition(id), amount, request.target, push);
        items.Take(player, id, amount, push);
        return opened != null ? opened : items.Answer(player, id);
    }

    [Method("buy")]
    Answer Buy(long player, Req.ItemBuy request, PushQueue push)
    {
        int amount = Math.Max(1, request.amount);
        Charge(player, Definition(request.itemId), amount, request.discount, push);
        items.Add(player, request.itemId, amount, push);
        return items.Answer(player, request.itemId);
    }

    /// <summary>Uses the player's items and buys the missing ones. Only the request's own discount counts, because the one in `buyRequest` may be left over
    /// from an earlier purchase.</summary>
    [Method("consume")]
    Answer Consume(long player, Req.ItemConsume request, PushQueue push)
    {
        var item = Definition(request.buyRequest?.itemId ?? "");
        int amount = Math.Max(1, request.amount);
        int owned = Math.Min(amount, items.Count(player, item.itemId));
        if (owned < amount && !IsFree(item)) Charge(player, item, amount - owned, request.discount, push);
        var opened = effects.Apply(player, item, amount, request.target, push);
        items.Take(player, item.itemId, owned, push);
        return opened != null ? opened : Answer.Ack;
    }

    [Method("discounts")]
    Answer Discounts(long player) => sales.List(player);

    void Charge(long player, Resp.ItemData item, int amount, bool isDiscounted, PushQueue push)
    {
        if (!item.buyable) throw Refusal.NotAllowed();
        long price = isDiscounted ? sales.Sell(player, item.itemId, amount, push) : (long)item.cost!.amount * amount;
        resources.Pay(player, Price.In(ResourceName_ANKHS, price));
    }

    Resp.ItemData Definition(string id) => definitions.Item(id) ?? throw Refusal.UnknownId();

    static bool IsFree(Resp.ItemData item) => item.effectMetadata!.effectType == Shr.EffectType.EffectType_FREE_SPEED_UP;
}
