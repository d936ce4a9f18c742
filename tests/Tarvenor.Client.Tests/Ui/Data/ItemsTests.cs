/*
 * Checks how the item provider counts, prices and sorts items, using a small catalogue instead of
 * the server's definitions. The constructor fills the startup data with nine items and gives the
 * player five of them; the tests then question the provider directly. Amounts and prices are
 * chosen so that a wrongly included item or a wrong order of criteria changes the result.
 */
using Tarvenor.Ui.Data.Items;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.EffectType;
using static Tarvenor.Proto.Shared.ItemCategory;

namespace Tarvenor.Client.Tests.Ui.Data;

public class ItemsTests
{
    /// <summary>
    /// The models are assigned by hand, without a rig. xUnit creates the class anew for each test
    /// case, so no case sees the items of another.
    /// </summary>
    readonly ItemsDataProvider _items = new() { StartupDataModel = new(), ItemsModel = new() { ModelChangedSignal = new() } };

    public ItemsTests()
    {
        _items.StartupDataModel.Initialize(new()
        {
            itemData =
            {
                Item("minute", ItemCategory_SPEEDUP, EffectType_SPEED_UP, ankhs: 2),
                Item("hour", ItemCategory_SPEEDUP, EffectType_SPEED_UP, ankhs: 30),
                Item("gold", ItemCategory_RESOURCE, EffectType_ADD_RESOURCE, ankhs: 5),
                Item("shield", ItemCategory_WAR, EffectType_ACTIVATE_SHIELD, ankhs: 100),
                Item("gift", ItemCategory_OTHER, EffectType_INVALID, ankhs: 0),
                Item("key", ItemCategory_KEY, EffectType_INVALID, ankhs: 30),
                Item("chest", ItemCategory_CHEST, EffectType_INVALID, ankhs: 0),
                Item("locked", ItemCategory_CHEST, EffectType_INVALID, ankhs: 0, needs: "key"),
                Item("odd", ItemCategory_BOOST_CHEST, EffectType_INVALID, ankhs: 0, needs: "gold"),
            },
        }, "hash");
        // The three kinds of chest have 1, 2 and 4 pieces, so their sum tells which of them were
        // counted.
        _items.ItemsModel.Initialize([Own("minute", 5), Own("gift", 7), Own("chest", 1), Own("locked", 2), Own("odd", 4)]);
    }

    [Fact]
    public void Shelves_are_counted_together()
    {
        // Categories are flags and can be combined: chest 1 + locked 2 + odd 4 = 7.
        Assert.Equal(7, _items.GetAvailableAmount(UiItemCategory.Chest | UiItemCategory.BoostChest));
        // The 7 chests and 5 speedups make 12. Counting the 7 gifts as well would give 19.
        Assert.Equal(12, _items.GetAvailableAmount(UiItemCategory.All));        // gifts have no category of their own
        // A chest is locked when it depends on another item, whatever that item is: "odd" needs
        // gold and still counts with 4. The plain chest does not count.
        Assert.Equal((2, 4, 0),
            (_items.GetLockedChestAmount(UiItemCategory.Chest), _items.GetLockedChestAmount(UiItemCategory.BoostChest),
                _items.GetLockedChestAmount(UiItemCategory.Speedup)));
    }

    /// <summary>
    /// The gold that "odd" needs is a dependency but not of category KEY, so no key is named and
    /// the amount is 0. An unknown item answers like one without needs.
    /// </summary>
    [Theory]
    [InlineData("locked", "key", 2, true)]
    [InlineData("odd", null, 0, true)]
    [InlineData("chest", null, 0, false)]
    [InlineData("nothing", null, 0, false)]
    public void Only_keys_count_as_keys(string chest, string? key, int needed, bool hasDependency)
    {
        Assert.Equal(key, _items.GetRequiredKey(chest, out int amount));
        Assert.Equal((needed, hasDependency), (amount, _items.HasDependency(chest)));
    }

    [Fact]
    public void Prices_hold_for_their_place_and_resource()
    {
        // There is a single price, at index 0. An index beyond it yields 0 instead of an
        // exception.
        Assert.Equal((30, 0), (_items.GetCostAtIndex("hour", 0, UiItemStoreType.AllianceShop), _items.GetCostAtIndex("hour", 1, UiItemStoreType.AllianceShop)));
        // A price counts for its own resource: the hour costs 30 ankhs, and asking for gold gives
        // 0.
        Assert.Equal((30, 0),
            (_items.GetCost("hour", UiResourceType.Ankh, UiItemStoreType.Default), _items.GetCost("hour", UiResourceType.Gold, UiItemStoreType.Default)));
        // The chest is marked as buyable but costs 0, which is enough to rule it out. An unknown
        // item is not buyable either.
        Assert.Equal((true, false, false), (_items.IsBuyable("hour"), _items.IsBuyable("chest"), _items.IsBuyable("nothing")));
    }

    /// <summary>
    /// The end of the item's name decides, with ANY fitting every type. The comparison respects
    /// case, so the same name in small letters does not fit.
    /// </summary>
    [Theory]
    [InlineData("ITEM_CHEST_RANDOM_SUMMONGUARDIAN_SIEGE", true)]
    [InlineData("ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ANY", true)]
    [InlineData("item_chest_random_summonguardian_any", false)]
    [InlineData("ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN", false)]
    public void Chests_hold_material_of_a_type(string chest, bool fits) =>
        Assert.Equal(fits, _items.IsGuardianMaterialChestOfType(chest, UiGuardianType.Siege));

    [Fact]
    public void Items_are_sorted_by_effect_then_price()
    {
        // Gold costs 5 and still comes after the hour at 30, because the effect is compared before
        // the price. Within the speedups the price decides, 2 before 30.
        var items = new[] { "shield", "hour", "gold", "minute" }.Select(id => _items.StartupDataModel.GetItem(id)!).ToList();
        _items.SortItems(items, UiResourceType.Ankh, UiItemStoreType.Default);
        Assert.Equal(["minute", "hour", "gold", "shield"], items.Select(item => item.itemId));
    }

    [Fact]
    public void Rewards_are_sorted_by_how_much_they_please()
    {
        // Resources and items are mixed so that the sort has to compare across both. The hour ends
        // up before the minute, the reverse of their order in SortItems.
        List<Resp.Reward> rewards = [Resource("FOOD"), Of("minute"), Resource("GOLD"), Of("hour"), Resource("ANKHS"), Of("chest"), Resource("STAMINA")];
        _items.SortRewards(rewards);
        Assert.Equal(["ANKHS", "chest", "STAMINA", "GOLD", "FOOD", "hour", "minute"], rewards.Select(reward => reward.type));
    }

    static Resp.Reward Resource(string type) => new() { category = "resource", type = type, amount = 1 };
    /// <summary>
    /// For a reward of this category the type holds an item id, whereas for a resource it holds the
    /// name of the resource.
    /// </summary>
    static Resp.Reward Of(string item) => new() { category = "ITEM", type = item, amount = 1 };
    static Resp.InventoryItem Own(string item, int amount) => new() { id = item.Length, itemId = item, amount = amount };

    /// <summary>
    /// All items are marked as buyable and priced in ankhs, so a price of 0 is what sets some
    /// apart. A dependency asks for 2 pieces, the amount expected for the key.
    /// </summary>
    static Resp.ItemData Item(string id, Shr.ItemCategory category, Shr.EffectType effect, int ankhs, string? needs = null) => new()
    {
        itemId = id,
        itemCategory = category,
        buyable = true,
        cost = new() { resourceName = Shr.ResourceName.ResourceName_ANKHS, amount = ankhs },
        effectMetadata = new() { effectType = effect, parameterType = "ResourceName_GOLD", parameterValue = 1 },
        itemConsumptionDependencies = needs == null ? [] : [new() { itemId = needs, amount = 2 }],
    };
}
