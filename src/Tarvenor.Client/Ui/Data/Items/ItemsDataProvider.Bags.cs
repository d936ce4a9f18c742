/*
 * Counts what the player owns and finds the keys and chests that go with it. Amounts come from
 * ItemsModel, while categories, effects and dependencies come from the item definitions. Most sums
 * go through Count, which walks the owned item types and takes a condition.
 */
namespace Tarvenor.Ui.Data.Items;

/// <summary>What the player has, and what he needs to open it.</summary>
public sealed partial class ItemsDataProvider
{
    public int GetAvailableAmount(string itemId) => ItemsModel.GetItem(itemId)?.amount ?? 0;
    /// <summary>
    /// The categories are bit flags: Chest | War counts the items of both.
    /// </summary>
    public int GetAvailableAmount(UiItemCategory categories) => Count(id => (GetItemCategory(id) & categories) != 0);
    public int GetAmountForEffectType(UiItemEffectType effect) => Count(id => IsOfEffect(id, effect));
    public long GetId(string itemId) => ItemsModel.GetItem(itemId)?.id ?? 0;

    public int GetAvailableBoostItemAmount(UiBoostCategory category) =>
        category == UiBoostCategory.INVALID ? Count(IsBoostItem) : Count(id => GetItemBoostCategory(id) == category);

    /// <summary>
    /// Walks the defined chests, not the owned ones; those that the player lacks add 0.
    /// </summary>
    public int GetLockedChestAmount(UiItemCategory chestCategory) => chestCategory is UiItemCategory.Chest or UiItemCategory.BoostChest
        ? GetAllItems(chestCategory).Sum(item => HasDependency(item.itemId) ? GetAvailableAmount(item.itemId) : 0) : 0;

    public bool HasDependency(string itemId) => Definition(itemId) is { itemConsumptionDependencies.Count: > 0 };

    public string? GetRequiredKey(string itemId, out int amount)
    {
        amount = 0;
        // Looks at the first dependency only. If that is no key, the result is null and the amount
        // stays 0, though HasDependency is true.
        if (Definition(itemId) is not { itemConsumptionDependencies: [var first, ..] } || GetItemCategory(first.itemId) != UiItemCategory.Key) return null;
        amount = first.amount;
        return first.itemId;
    }

    /// <summary>
    /// The `or` belongs to the pattern, so the later conditions hold for both kinds of chest. With
    /// a key that is needed 3 times, 2 are not enough. Definition cannot be null at the end, as an
    /// item without one has the category Invalid and fails the first test.
    /// </summary>
    public string? GetChestWith(string itemId) => ItemsModel.GetAvailableItemTypes().FirstOrDefault(id =>
        GetItemCategory(id) is UiItemCategory.Chest or UiItemCategory.BoostChest && GetAvailableAmount(id) > 0
        && (GetRequiredKey(id, out int keys) is not { } key || GetAvailableAmount(key) >= keys)
        && Definition(id)!.rewards.Exists(reward => reward.type == itemId));

    int Count(Func<string, bool> counts)
    {
        int sum = 0;
        foreach (string id in ItemsModel.GetAvailableItemTypes())
            if (counts(id)) sum += GetAvailableAmount(id);
        return sum;
    }
}
