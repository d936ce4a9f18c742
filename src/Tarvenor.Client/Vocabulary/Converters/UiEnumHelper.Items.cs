/*
 * Translates item values from the server's enumerations and tells the kinds of reward apart.
 * Rarity and category are matched by name, while effect and store types are cast after a range
 * check. Rewards carry their category as text, which is compared with the two constants.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Items and rewards.</summary>
public static partial class UiEnumHelper
{
    const string REWARD_CATEGORY_ITEM = "ITEM";
    const string REWARD_CATEGORY_RESOURCE = "RESOURCE";

    /// <summary>
    /// A rarity without an arm reads as Invalid rather than as Common, so an unknown one is not
    /// mistaken for a real one.
    /// </summary>
    public static UiRarity Convert(Shr.Rarity rarity) => rarity switch
    {
        Shr.Rarity.Rarity_COMMON => UiRarity.Common,
        Shr.Rarity.Rarity_UNCOMMON => UiRarity.Uncommon,
        Shr.Rarity.Rarity_RARE => UiRarity.Rare,
        Shr.Rarity.Rarity_EPIC => UiRarity.Epic,
        Shr.Rarity.Rarity_LEGENDARY => UiRarity.Legendary,
        _ => UiRarity.Invalid,
    };

    /// <summary>
    /// Each listed category has a member of its own, so chests and boost chests stay apart.
    /// </summary>
    public static UiItemCategory Convert(Shr.ItemCategory category) => category switch
    {
        Shr.ItemCategory.ItemCategory_RESOURCE => UiItemCategory.Resource,
        Shr.ItemCategory.ItemCategory_SPEEDUP => UiItemCategory.Speedup,
        Shr.ItemCategory.ItemCategory_WAR => UiItemCategory.War,
        Shr.ItemCategory.ItemCategory_SPECIAL => UiItemCategory.Special,
        Shr.ItemCategory.ItemCategory_CHEST => UiItemCategory.Chest,
        Shr.ItemCategory.ItemCategory_KEY => UiItemCategory.Key,
        Shr.ItemCategory.ItemCategory_BOOST_CHEST => UiItemCategory.BoostChest,
        Shr.ItemCategory.ItemCategory_VIP => UiItemCategory.Vip,
        Shr.ItemCategory.ItemCategory_CRAFTING_MATERIAL => UiItemCategory.CraftingMaterials,
        _ => UiItemCategory.Invalid,
    };

    /// <summary>One less than on the wire.</summary>
    public static UiItemEffectType Convert(Shr.EffectType type) => IsWithin((int)type, 1, 20) ? (UiItemEffectType)(type - 1) : UiItemEffectType.Invalid;
    /// <summary>
    /// The number is kept, unlike that of the effect type above: store type 2 stays 2, while effect
    /// type 2 becomes 1.
    /// </summary>
    public static UiItemStoreType Convert(Shr.ItemStoreType type) => IsWithin((int)type, 1, 3) ? (UiItemStoreType)type : UiItemStoreType.Invalid;
    public static Shr.ItemStoreType Convert(UiItemStoreType type) =>
        IsWithin((int)type, 1, 3) ? (Shr.ItemStoreType)type : Shr.ItemStoreType.ItemStoreType_INVALID;

    /// <summary>
    /// Case is ignored, so "resource" matches too. A null category is allowed and gives false.
    /// </summary>
    public static bool IsResourceReward(string? category) => string.Equals(category, REWARD_CATEGORY_RESOURCE, StringComparison.OrdinalIgnoreCase);
    public static bool IsResourceReward(Resp.Reward reward) => IsResourceReward(reward.category);
    /// <summary>
    /// The same rules hold as for resources. A category that is neither of the two makes both tests
    /// false, so a caller must not take one as the opposite of the other.
    /// </summary>
    public static bool IsItemReward(string? category) => string.Equals(category, REWARD_CATEGORY_ITEM, StringComparison.OrdinalIgnoreCase);
    public static bool IsItemReward(Resp.Reward reward) => IsItemReward(reward.category);
}
