namespace Tarvenor.Ui.Data.Items;

/// What the player has in his bags, what items do, and what they cost. An item that nobody knows answers 0, empty or `Invalid`.
public interface IItemsDataProvider
{
    int GetAvailableAmount(string itemId);
    /// Of all shelves that are set.
    int GetAvailableAmount(UiItemCategory categories);
    /// Chests that need something to open.
    int GetLockedChestAmount(UiItemCategory chestCategory);
    /// What there is, owned or not. Not to be changed.
    List<Resp.ItemData> GetAllItems(UiItemCategory category);

    double GetEffectValue(string itemId);
    string GetEffectParameterType(string itemId);
    int GetCostAtIndex(string itemId, int index, UiItemStoreType store);
    /// None if the store does not have the item.
    List<Shr.Cost>? GetCosts(string itemId, UiItemStoreType store);
    int GetCost(string itemId, UiResourceType resource, UiItemStoreType store);
    UiItemEffectType GetItemEffectType(string itemId);
    UiItemCategory GetItemCategory(string itemId);
    /// The number of the player's own entry, by which the server knows it.
    long GetId(string itemId);

    /// The item that ends a work for nothing in its last minutes.
    string GetFreeSpeedUpId();
    bool IsFreeSpeedupItem(string itemId);
    bool CanUseFreeSpeedup(UiInventoryContext context);

    bool IsOfEffect(string itemId, UiItemEffectType effect);
    bool IsGuardianMaterialChestOfType(string itemId, UiGuardianType guardianType);
    bool IsBuyable(string itemId);
    int GetRarity(string itemId);
    int GetLevel(string itemId);
    int GetAmountForEffectType(UiItemEffectType effect);
    string GetAnyItemIdWithEffect(UiItemEffectType effect);

    bool IsAnyStaticBoostItemDataAvailableForCategory(UiBoostCategory category);
    /// <param name="category">`INVALID`: of all.</param>
    int GetAvailableBoostItemAmount(UiBoostCategory category);
    bool IsBoostItem(string itemId);
    List<Resp.ItemData>? GetBoostItems(UiBoostCategory category);
    /// Seconds; -1 if it is no boost.
    long GetItemModifierDuration(string itemId);
    UiBoostCategory GetItemBoostCategory(string itemId);
    double GetItemModifierValue(string itemId);
    /// What the item gives, if it is a pack of something.
    UiResourceType GetResourceType(string itemId);

    /// In place, the most precious first.
    void SortRewards(List<Resp.Reward> rewards);
    /// In place: by what they do, then by price.
    void SortItems(List<Resp.ItemData> items, UiResourceType resource, UiItemStoreType store);

    /// The key that opens the chest, and how many of it one takes. None: it opens without, or needs something else.
    string? GetRequiredKey(string itemId, out int amount);
    bool HasDependency(string itemId);
    /// A chest that the player has and can open, and that may contain the item. Null if there is none.
    string? GetChestWith(string itemId);
}
