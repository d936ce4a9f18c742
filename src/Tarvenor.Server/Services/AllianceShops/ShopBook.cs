/*
 * Keeps one ShopRow per alliance, stored under owner 0 and the alliance's id. Reads go through Of
 * and changes through Edit. AddTokens and Move push the new state to the alliance's players, and
 * Move also records the deed through Note. Neither checks that enough tokens or stock exist, so
 * callers must do that first.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.AllianceShopActionType;

namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>The stock and tokens of all alliances. Every change is sent to the members.</summary>
sealed class ShopBook(World world, AllianceBook alliances, AllianceNews news, StaticDataBook definitions) : IPlayerPart, IAlliancePart
{
    const int MOST_DEEDS = 200;

    /// <summary>
    /// Without a stored row this returns a new, empty one that is not in the table. Changes to it
    /// would be lost, so use Edit for them.
    /// </summary>
    public ShopRow Of(AllianceRow alliance) => world.Table<ShopRow>().Get(0, alliance.Id) ?? new();

    public void AddTokens(AllianceRow alliance, long amount, PushQueue push)
    {
        Edit(alliance).Tokens += amount;
        foreach (long player in news.PlayersOf(alliance)) push.Save(player, Resources(alliance));
    }

    /// <param name="change">Positive for a delivery, negative for a sale.</param>
    public Resp.AllianceInventoryItem Move(AllianceRow alliance, long person, string item, int change, PushQueue push)
    {
        var shop = Edit(alliance);
        shop.Stock[item] = shop.Stock.GetValueOrDefault(item) + change;
        // Removing empty entries keeps sold-out items out of List. With a stock of 3 and a change
        // of -3 the entry disappears, and the message below then reports the amount 0.
        if (shop.Stock[item] == 0) shop.Stock.Remove(item);
        Note(alliance, person, item, change > 0 ? AllianceShopActionType_SUPPLY : AllianceShopActionType_BUY);
        var message = Message(shop, item);
        // The acting person is left out because the message is returned, and the caller has to
        // deliver it to them.
        foreach (long player in news.PlayersOf(alliance).Where(player => player != person)) push.Save(player, message);
        return message;
    }

    public void Note(AllianceRow alliance, long person, string item, Resp.AllianceShopActionType action)
    {
        var history = Edit(alliance).History;
        history.Insert(0, new(world.NextId(), person, world.Now, item, action));
        // Entries arrive one at a time at the front, so dropping the one at index 200 is enough to
        // keep the newest 200.
        if (history.Count > MOST_DEEDS) history.RemoveAt(MOST_DEEDS);
    }

    public Resp.AllianceResourceList Resources(AllianceRow alliance) =>
        new() { resources = [new() { resourceName = Shr.ResourceName.ResourceName_ALLIANCE_TOKEN, amount = Of(alliance).Tokens }] };

    /// <summary>Clients identify items by name, so any constant number is sufficient as the id.</summary>
    public Resp.AllianceInventoryItem Message(ShopRow shop, string item) => new()
    {
        id = definitions.Data.itemData.FindIndex(known => known.itemId == item) + 1,
        itemId = item,
        amount = shop.Stock.GetValueOrDefault(item),
    };

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        if (alliances.Of(player) is { } alliance) state.allianceInventoryItems = List(alliance);
    }

    public void Welcome(long player, AllianceRow alliance, PushQueue push) => push.Save(player, List(alliance));

    public void Disband(AllianceRow alliance, PushQueue push)
    {
        if (world.Table<ShopRow>().Get(0, alliance.Id) is { } shop) world.Table<ShopRow>().Remove(shop);
    }

    Resp.AllianceInventoryItemList List(AllianceRow alliance)
    {
        var shop = Of(alliance);
        return new() { items = [.. shop.Stock.Keys.Order(StringComparer.Ordinal).Select(item => Message(shop, item))] };
    }

    /// <summary>
    /// The row is created on the first change, so an alliance needs no setup before it uses the
    /// shop.
    /// </summary>
    ShopRow Edit(AllianceRow alliance) => world.Table<ShopRow>().Edit(0, alliance.Id) ?? world.Table<ShopRow>().Add(0, alliance.Id, new());
}
