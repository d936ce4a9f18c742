/*
 * Converts each entry of ItemTable into an item definition for the startup data. A price in ankhs
 * above zero makes an item buyable and lists it in the default store; otherwise its store costs
 * stay empty. Boost, key and contents are optional parts of the same definition.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The definitions of all items.</summary>
static class ItemChapter
{
    /// <summary>
    /// Boosts are given in hours but sent in milliseconds: 8 hours become 28,800,000. The long type
    /// matters, because 597 hours would already overflow an int.
    /// </summary>
    const long MILLISECONDS_PER_HOUR = 3_600_000;

    public static void Write(Resp.StaticStartupData data) => data.itemData.AddRange(ItemTable.All.Select(Item));

    static Resp.ItemData Item(ItemKind kind)
    {
        var price = Price.In(ResourceName_ANKHS, kind.Ankhs);
        return new()
        {
            itemId = kind.Id,
            itemCategory = kind.Category,
            level = 1,
            buyable = kind.Ankhs > 0,
            cost = price,
            storeCost = kind.Ankhs > 0 ? [new() { storeType = Shr.ItemStoreType.ItemStoreType_DEFAULT, cost = price }] : [],
            effectMetadata = new() { effectType = kind.Effect, parameterType = kind.Parameter, parameterValue = kind.Value },
            modifierMetadata = kind.Modifier is { } boost
                ? new()
                {
                    modifierTarget = boost.Target,
                    boostCategory = boost.Category,
                    parameterValue = boost.Factor,
                    duration = boost.Hours * MILLISECONDS_PER_HOUR,
                }
                : null,
            itemConsumptionDependencies = kind.Key is { } key ? [new() { itemId = key, amount = 1 }] : [],
            rewards = [.. kind.Contents.Select(c => c.ToReward())],
        };
    }
}
