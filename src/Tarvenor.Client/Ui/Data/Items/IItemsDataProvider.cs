namespace Tarvenor.Ui.Data.Items;

/// <summary>What the player has in his bags, what items do, and what they cost. An item that nobody knows answers 0, empty or `Invalid`.</summary>
public interface IItemsDataProvider
{
    int GetAvailableAmount(string itemId);
    /// <summary>Of all shelves that are set.</summary>
    int GetAvailableAmount(UiItemCategory categories);
    /// <summary>Chests that need something to open.</summary>
    int GetLockedChestAmount(UiItemCategory chestCategory);
    /// <summary>What there is, owned or not. Not to be changed.</summary>
    List<Resp.ItemData> GetAllItems(UiItemCategory category);

    double GetEffectValue(string itemId);
    string GetEffectParameterType(string itemId);
    int GetCostAtIndex(string itemId, int index, UiItemStoreType store);
    /// <summary>None if the store does not have the item.</summary>
    List<Shr.Cost>? GetCosts(string itemId, UiItemStoreType store);
    int GetCost(string itemId, UiResourceType resource, UiItemStoreType store);
    UiItemEffectType GetItemEffectType(string itemId);
    UiItemCategory GetItemCategory(string itemId);
    /// <summary>The number of the player's own entry, by which the server knows it.</summary>
    long GetId(string itemId);

    /// <summary>The item that ends a work for nothing in its last minutes.</summary>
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
    /// <summary>Seconds; -1 if it is no boost.</summary>
    long GetItemModifierDuration(string itemId);
    UiBoostCategory GetItemBoostCategory(string itemId);
    double GetItemModifierValue(string itemId);
    /// <summary>What the item gives, if it is a pack of something.</summary>
    UiResourceType GetResourceType(string itemId);

    /// <summary>In place, the most precious first.</summary>
    void SortRewards(List<Resp.Reward> rewards);
    /// <summary>In place: by what they do, then by price.</summary>
    void SortItems(List<Resp.ItemData> items, UiResourceType resource, UiItemStoreType store);

    /// <summary>The key that opens the chest, and how many of it one takes. None: it opens without, or needs something else.</summary>
    string? GetRequiredKey(string itemId, out int amount);
    bool HasDependency(string itemId);
    /// <summary>A chest that the player has and can open, and that may contain the item. Null if there is none.</summary>
    string? GetChestWith(string itemId);
}
