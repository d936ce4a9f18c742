/*
 * Puts items into a player's inventory, either one kind by its id or all kinds that can be owned.
 * Both commands go through the private Add, which checks the size of the stack before ItemBook
 * changes it.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Items;

/// <summary>Developer commands for items.</summary>
[DeveloperCommands]
sealed class ItemCommands(ItemBook items, StaticDataBook definitions)
{
    const int LARGEST_STACK = 1_000_000;

    [Method("items/add")]
    Answer Add(long player, Req.ItemBuy request, PushQueue push)
    {
        Add(player, definitions.Item(request.itemId) ?? throw Refusal.UnknownId(), request.amount, push);
        return Answer.Ack;
    }

    [Method("items/add/all")]
    Answer AddAll(long player, Req.ItemBuy request, PushQueue push)
    {
        foreach (var item in definitions.Data.itemData.Where(CanBeOwned)) Add(player, item, request.amount, push);
        return Answer.Ack;
    }

    void Add(long player, Resp.ItemData item, int amount, PushQueue push)
    {
        // The subtraction avoids the overflow that a sum of amount and count could have. With
        // 999,990 in stock, 10 more are accepted and 11 are refused. Amounts below 1 are refused
        // here, because ItemBook.Add would silently ignore them.
        if (amount < 1 || amount > LARGEST_STACK - items.Count(player, item.itemId)) throw Refusal.LimitReached();
        items.Add(player, item.itemId, amount, push);
    }

    /// <summary>The free speed-up and the alliance's tokens are defined as items, but are never in an inventory.</summary>
    static bool CanBeOwned(Resp.ItemData item) =>
        item.itemCategory != Shr.ItemCategory.ItemCategory_OTHER && item.effectMetadata!.effectType != Shr.EffectType.EffectType_FREE_SPEED_UP;
}
