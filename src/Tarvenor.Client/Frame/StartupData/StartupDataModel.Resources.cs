/*
 * Holds what resources cost and which packages of resources and of time can be bought for ankhs.
 * IndexResources must run first: GetResourceCost reads its table, and CraftingMaterialItems builds
 * shop items from those costs for IndexItems. IndexPackages comes after IndexItems, because it
 * finds prices through GetCost. Screens can then walk the packages by index, from 0 to the count
 * less one.
 */
using Tarvenor.Core;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Frame.StartupData;

/// <summary>Resources, and what of them and of time can be bought.</summary>
public sealed partial class StartupDataModel
{
    /// <summary>What a resource costs that cannot be bought.</summary>
    public static readonly Shr.Cost EmptyCost = new() { resourceName = Shr.ResourceName.ResourceName_ANKHS };

    readonly List<ResourcePackage> m_resourcePackages = [];
    readonly List<TimePackage> m_timePackages = [];
    Dictionary<UiResourceType, Resp.ResourceDefinition> m_resourceDefinitions = [];

    public readonly record struct ResourcePackage(UiResourceType m_type, int m_ankhs, int m_resources);
    public readonly record struct TimePackage(int m_seconds, int m_ankhsCost);

    /// <summary>
    /// A resource without a definition and one without a purchase cost both give the shared
    /// EmptyCost, so callers must not change the result.
    /// </summary>
    public Shr.Cost GetResourceCost(UiResourceType type) => m_resourceDefinitions.GetValueOrDefault(type)?.purchaseCost ?? EmptyCost;

    public UiRarity GetResourceRarity(UiResourceType type) =>
        m_resourceDefinitions.TryGetValue(type, out var resource) ? UiEnumHelper.Convert(resource.resourceRarity) : UiRarity.Invalid;

    public int GetResourcePackageCount() => m_resourcePackages.Count;
    public int GetTimePackageCount() => m_timePackages.Count;

    /// <summary>
    /// False for an index outside the list; the out values are then the defaults of an empty
    /// package and mean nothing.
    /// </summary>
    public bool GetResourcePackage(int index, out int ankhs, out int resources, out UiResourceType type)
    {
        (type, ankhs, resources) = m_resourcePackages.ElementAtOrDefault(index);
        return index >= 0 && index < m_resourcePackages.Count;
    }

    public bool GetTimePackage(int index, out int ankhs, out int seconds)
    {
        (seconds, ankhs) = m_timePackages.ElementAtOrDefault(index);
        return index >= 0 && index < m_timePackages.Count;
    }

    /// <summary>
    /// A factor of 0 or less counts as not set and is replaced by 0.1.
    /// </summary>
    public float GetWorshipLootFactor() => m_staticData.worshipLootFactor > 0 ? m_staticData.worshipLootFactor : 0.1f;

    void IndexResources() =>
        m_resourceDefinitions = UniqueTable(m_staticData.resourceDefinitions, resource => UiEnumHelper.Convert(resource.resourceName), resource => resource);

    void IndexPackages()
    {
        m_resourcePackages.Clear();
        m_timePackages.Clear();
        // Goes through the server's items in their order, which is also the order of the packages.
        // Crafting materials are not in this list and make no packages.
        foreach (var item in m_staticData.itemData)
        {
            // No effect, or an amount below 1, leaves nothing to sell. This also keeps a fraction
            // from becoming 0 in the casts below.
            if (item.effectMetadata is not { parameterValue: >= 1 } effect) continue;
            int ankhs = GetCost(item.itemId, UiResourceType.Ankh, UiItemStoreType.Default)?.amount ?? 0;
            // Drops items that have no price in ankhs in the default store, as well as free ones.
            if (ankhs < 1) continue;
            // A speed-up with the value 3600 and a price of 50 ankhs becomes the package (3600,
            // 50).
            if (item.itemCategory == Shr.ItemCategory.ItemCategory_SPEEDUP && effect.effectType == Shr.EffectType.EffectType_SPEED_UP)
                m_timePackages.Add(new((int)effect.parameterValue, ankhs));
            // TryParse also accepts numbers as text, even ones that no resource has, so IsDefined
            // must check the result.
            if (item.itemCategory == Shr.ItemCategory.ItemCategory_RESOURCE && effect.effectType == Shr.EffectType.EffectType_ADD_RESOURCE
                && Enum.TryParse(effect.parameterType, out Shr.ResourceName name) && Enum.IsDefined(name))
                m_resourcePackages.Add(new(UiEnumHelper.Convert(name), ankhs, (int)effect.parameterValue));
        }
    }

    /// <summary>Crafting materials are bought like items, but the server lists them among the resources.</summary>
    IEnumerable<Resp.ItemData> CraftingMaterialItems()
    {
        // Relies on the enum's order: whatever lies between these two members becomes an item, so
        // a new crafting material belongs between them and other resources do not.
        for (var type = UiResourceType.CraftingMaterialIngredientCommon; type <= UiResourceType.CraftingMaterialOreLegendary; type++)
        {
            var cost = GetResourceCost(type);
            // The price goes into storeCost as well, since GetCost and GetCosts look only there.
            // The item's effect adds one unit of the resource itself.
            yield return new()
            {
                buyable = true,
                cost = cost,
                level = 1,
                itemCategory = Shr.ItemCategory.ItemCategory_CRAFTING_MATERIAL,
                itemId = EnumValuesCache.Instance.GetStringValue<UiResourceType>((int)type),
                storeCost = { new() { storeType = Shr.ItemStoreType.ItemStoreType_DEFAULT, cost = cost } },
                effectMetadata = new()
                {
                    effectType = Shr.EffectType.EffectType_ADD_RESOURCE,
                    parameterType = UiEnumHelper.Convert(type).ToString(),
                    parameterValue = 1,
                },
            };
        }
    }
}
