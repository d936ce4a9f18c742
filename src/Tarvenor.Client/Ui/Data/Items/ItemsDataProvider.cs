/*
 * Answers questions about an item by its id, from the startup definitions. Definition, Effect and
 * Modifier do the lookup and give null for what is missing, which the public methods turn into 0,
 * an empty text, Invalid or -1. Sorting is handed to two sorters that ask this same provider for
 * ranks and prices. Both models are injected properties and have to be set before the first
 * question.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Items;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Items;

/// <summary>Answers from the player's bags and from the definitions of all items. Here: what items are.</summary>
public sealed partial class ItemsDataProvider : IItemsDataProvider
{
    /// <summary>
    /// The name of a guardian type follows this prefix, so renaming a UiGuardianType value breaks
    /// the match with the item ids.
    /// </summary>
    const string GUARDIAN_CHEST_PREFIX = "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_";
    /// <summary>Holds material of every guardian.</summary>
    const string RANDOM_GUARDIAN_CHEST = GUARDIAN_CHEST_PREFIX + "ANY";
    const int RARITY_FREE = 3;
    const long MILLISECONDS = 1000;

    readonly RewardSorter m_rewardSorter;
    readonly ItemSorter m_itemSorter;

    /// <summary>
    /// The models are not injected yet at this point. That does no harm, because the sorters only
    /// keep the reference and ask nothing until they sort.
    /// </summary>
    public ItemsDataProvider() => (m_rewardSorter, m_itemSorter) = (new(this), new(this));

    [Inject] public ItemsModel ItemsModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }

    public List<Resp.ItemData> GetAllItems(UiItemCategory category) => StartupDataModel.GetItemsByCategory(category) ?? [];
    public double GetEffectValue(string itemId) => Effect(itemId)?.parameterValue ?? 0;
    public string GetEffectParameterType(string itemId) => Effect(itemId)?.parameterType ?? "";
    public UiItemEffectType GetItemEffectType(string itemId) =>
        Effect(itemId) is { } effect ? UiEnumHelper.Convert(effect.effectType) : UiItemEffectType.Invalid;
    public UiItemCategory GetItemCategory(string itemId) => Definition(itemId) is { } item ? UiEnumHelper.Convert(item.itemCategory) : UiItemCategory.Invalid;
    public int GetLevel(string itemId) => Definition(itemId)?.level ?? 0;
    /// <summary>
    /// Rarity has two values here: 3 for an item that speeds up for free, 0 for the rest, unknown
    /// ones included.
    /// </summary>
    public int GetRarity(string itemId) => IsFreeSpeedupItem(itemId) ? RARITY_FREE : 0;

    public string GetFreeSpeedUpId() => GetAnyItemIdWithEffect(UiItemEffectType.FreeSpeedUp);
    /// <summary>
    /// Takes the first match in the order of the definitions, whether or not the player owns it.
    /// </summary>
    public string GetAnyItemIdWithEffect(UiItemEffectType effect) => StartupDataModel.GetItems().Keys.FirstOrDefault(id => IsOfEffect(id, effect), "");
    public bool IsFreeSpeedupItem(string itemId) => IsOfEffect(itemId, UiItemEffectType.FreeSpeedUp);
    /// <summary>
    /// An unknown item, or one without an effect, has the effect Invalid, so asking for Invalid
    /// gives true for it.
    /// </summary>
    public bool IsOfEffect(string itemId, UiItemEffectType effect) => GetItemEffectType(itemId) == effect;
    /// <summary>Only builders take the last minutes as a gift.</summary>
    public bool CanUseFreeSpeedup(UiInventoryContext context) => context == UiInventoryContext.SpeedUpBuilding;

    /// <summary>
    /// The chest for any guardian must match exactly, the chest of one type in any case, since enum
    /// names and ids may be written differently.
    /// </summary>
    public bool IsGuardianMaterialChestOfType(string itemId, UiGuardianType guardianType) =>
        itemId == RANDOM_GUARDIAN_CHEST || itemId.Equals(GUARDIAN_CHEST_PREFIX + guardianType, StringComparison.OrdinalIgnoreCase);

    public bool IsAnyStaticBoostItemDataAvailableForCategory(UiBoostCategory category) => StartupDataModel.BoostItemsAvailable(category);
    public List<Resp.ItemData>? GetBoostItems(UiBoostCategory category) => StartupDataModel.GetBoostItemsByCategory(category);
    public bool IsBoostItem(string itemId) => GetItemBoostCategory(itemId) != UiBoostCategory.INVALID;
    public UiBoostCategory GetItemBoostCategory(string itemId) =>
        Modifier(itemId) is { } modifier ? UiEnumHelper.Convert(modifier.boostCategory) : UiBoostCategory.INVALID;
    public double GetItemModifierValue(string itemId) => Modifier(itemId)?.parameterValue ?? 0;
    /// <summary>
    /// Whole seconds, rounded down: 1500 becomes 1 and 999 becomes 0, so 0 is still a boost and
    /// only -1 means none.
    /// </summary>
    public long GetItemModifierDuration(string itemId) => Modifier(itemId) is { } modifier ? modifier.duration / MILLISECONDS : -1;

    public UiResourceType GetResourceType(string itemId)
    {
        // Shelf and effect must both fit, because the effect parameter is read as a resource name
        // only for AddResource.
        if (GetItemCategory(itemId) is not (UiItemCategory.Resource or UiItemCategory.CraftingMaterials) || !IsOfEffect(itemId, UiItemEffectType.AddResource))
            return UiResourceType.Invalid;
        string name = GetEffectParameterType(itemId);
        // The name is looked up before it is converted, so a name that the enum lacks ends as
        // Invalid and never reaches String2Enum.
        return EnumValuesCache.Instance.Contains<Shr.ResourceName>(name)
            ? UiEnumHelper.Convert((Shr.ResourceName)EnumValuesCache.Instance.String2Enum<Shr.ResourceName>(name))
            : UiResourceType.Invalid;
    }

    public void SortRewards(List<Resp.Reward> rewards) => m_rewardSorter.Sort(rewards);
    public void SortItems(List<Resp.ItemData> items, UiResourceType resource, UiItemStoreType store) => m_itemSorter.Sort(items, resource, store);

    /// <summary>
    /// Null for an id without a definition; the defaults of the other methods rest on this.
    /// </summary>
    Resp.ItemData? Definition(string itemId) => StartupDataModel.GetItem(itemId);
    Shr.EffectMetadata? Effect(string itemId) => Definition(itemId)?.effectMetadata;
    Shr.ModifierMetadata? Modifier(string itemId) => Definition(itemId)?.modifierMetadata;
}
