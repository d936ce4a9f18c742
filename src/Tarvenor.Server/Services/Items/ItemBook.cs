using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Items;

/// <summary>The inventories of all players.</summary>
sealed class ItemBook(World world) : IPlayerPart
{
    static readonly (string Id, int Amount)[] s_first =
        [
            ("ITEM_SPEEDUP_60", 5), ("ITEM_SPEEDUP_300", 5), ("ITEM_GOLD_1000", 1), ("ITEM_FOOD_1000", 1),
            ("ITEM_SPECIAL_NICKNAME", 1), ("ITEM_CHEST_WELCOME", 1),
        ];

    public int Count(long player, string item) => world.Table<ItemRow>().Get(player, item)?.Amount ?? 0;

    /// <summary>Returns the item with that id in the player's inventory.</summary>
    public string? Find(long player, long id) => world.Table<ItemRow>().Of(player).FirstOrDefault(r => r.Id == id)?.Key;

    public void Add(long player, string item, int amount, PushQueue push)
    {
        if (amount > 0) push.Save(player, Message(Put(player, item, amount)));
    }

    /// <summary>Refuses if the player has fewer.</summary>
    public void Take(long player, string item, int amount, PushQueue push)
    {
        if (amount <= 0) return;
        if (Count(player, item) < amount) throw Refusal.TooPoor();
        var row = Put(player, item, -amount);
        if (row.Amount > 0)
        {
            push.Save(player, Message(row));
            return;
        }
        world.Table<ItemRow>().Remove(row);
        push.Delete(player, Message(row));
    }

    /// <summary>Returns the remaining stack. If none is left, it is a plain acknowledgement, because clients would add the item
    /// in a response to the inventory.</summary>
    public Answer Answer(long player, string item) => world.Table<ItemRow>().Get(player, item) is { } row ? Message(row) : Core.Services.Answer.Ack;

    public void Begin(long player)
    {
        foreach (var (id, amount) in s_first) Put(player, id, amount);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.inventoryItem = [.. world.Table<ItemRow>().Of(player).Select(Message)];

    ItemRow Put(long player, string item, int amount)
    {
        var table = world.Table<ItemRow>();
        var row = table.Edit(player, item) ?? table.Add(player, item, new() { Id = world.NextId() });
        row.Amount += amount;
        return row;
    }

    static Resp.InventoryItem Message(ItemRow row) => new() { id = row.Id, itemId = row.Key, amount = row.Amount };
}
