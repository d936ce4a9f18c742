/*
 * Plays both the shop and the resource service, and supplies their sample data. `Fill` sets the
 * first stock; after that both kinds of purchase go through `Move`, which writes the new amount to
 * the model and answers with it. The history is not stored here: `RequestHistory` computes the
 * requested page from the member list and the clock.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Model.AllianceItems;
using Tarvenor.Model.AllianceResources;
using static Tarvenor.Proto.Response.AllianceShopActionType;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>An offline double for the alliance's shop. What is bought there costs nothing, and nobody gets it.</summary>
sealed class SampleAllianceShop : FakeService, IAllianceShopService, IAllianceResourcesService, ISampleData
{
    const int DEEDS = 12, TOKENS = 8_600;

    /// <summary>
    /// The position in this list matters: `Fill` derives the stock from it, and the history goes
    /// through the items in this order.
    /// </summary>
    static readonly string[] s_items = ["ITEM_SHIELD_8", "ITEM_SPECIAL_ALLIANCE_TELEPORT", "ITEM_BOOST_MARCH_SIZE_8"];

    [Inject] public AllianceItemsModel Model { get; set; }
    [Inject] public AllianceResourcesModel Resources { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public override string ServiceName => "alliance";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    /// <summary>
    /// The class keeps its data in the injected models and not in fields, so both services see the
    /// same stock even if the binder makes an instance for each.
    /// </summary>
    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IAllianceShopService, SampleAllianceShop>();
        binder.Substitute<IAllianceResourcesService, SampleAllianceShop>();
    }

    /// <summary>
    /// The stock grows with the position: 0, 3 and 6. The first item therefore shows the shop when
    /// something is sold out.
    /// </summary>
    public void Fill(Binder binder, long now) =>
        binder.Get<AllianceItemsModel>().Initialize(new() { items = [.. s_items.Select((item, i) => Item(item, 3 * i))] });

    /// <summary>
    /// A player's purchase takes from the stock and a supplier's adds to it. The cost is ignored.
    /// </summary>
    public Promise<Resp.AllianceInventoryItem> ShopPlayerBuy(string itemId, int amount, Shr.Cost cost) => Move(itemId, -amount);
    public Promise<Resp.AllianceInventoryItem> ShopSupplierBuy(string itemId, int amount, Shr.Cost cost) => Move(itemId, amount);

    public Promise<Resp.AllianceShopHistoryList> RequestHistory(int offset, int limit)
    {
        // An entry depends on its index alone, apart from the clock, so pages fit together. Offset
        // 10 with limit 5 gives entries 10 and 11, while the total stays 12. Indexes 1, 5 and 9
        // are supplies, the rest purchases.
        var members = SampleMembership.Members(Context.Root!.Binder.Get<Model.Players.PlayerModel>().PlayerInfo!, ServerTime.CurrentTime);
        var page = new Resp.AllianceShopHistoryList
        {
            offset = offset,
            totalCount = DEEDS,
            history =
            [
                .. Enumerable.Range(0, DEEDS).Skip(offset).Take(limit).Select(i => new Resp.AllianceShopHistory
                {
                    id = i + 1,
                    playerInfo = members[i % members.Count].member,
                    timestamp = ServerTime.CurrentTime - 5_000 * i,
                    itemId = s_items[i % s_items.Length],
                    action = i % 4 == 1 ? AllianceShopActionType_SUPPLY : AllianceShopActionType_BUY,
                }),
            ],
        };
        // The model gets the page before the answer goes out, so whoever waits for the answer can
        // read it there.
        Model.UpdateHistory(page);
        return Answer(page);
    }

    public void RequestResources() => Resources.Initialize([new() { resourceName = Shr.ResourceName.ResourceName_ALLIANCE_TOKEN, amount = TOKENS }]);

    Promise<Resp.AllianceInventoryItem> Move(string itemId, int change)
    {
        // An unknown item counts as 0, and the stock stops at 0: buying 5 of 3 leaves 0, not -2.
        var item = Item(itemId, Math.Max(0, (Model.GetItem(itemId)?.amount ?? 0) + change));
        Model.Update(item);
        return Answer(item);
    }

    static Resp.AllianceInventoryItem Item(string item, int amount) => new() { itemId = item, amount = amount };
}
