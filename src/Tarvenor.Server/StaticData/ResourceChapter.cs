/*
 * Writes one definition for each resource except the invalid one, and reads rarity and price from
 * the name of the enum member. Names without the crafting prefix become common and get no price.
 */
using static Tarvenor.Proto.Shared.Rarity;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The rarities of resources, and the prices of those that are sold individually.</summary>
static class ResourceChapter
{
    const string CRAFTING = "ResourceName_CRAFTING_MATERIAL_";

    static readonly (string End, Shr.Rarity Rarity, int Ankhs)[] s_rarities =
        [("_COMMON", Rarity_COMMON, 2), ("_EPIC", Rarity_EPIC, 10), ("_LEGENDARY", Rarity_LEGENDARY, 40)];

    public static void Write(Resp.StaticStartupData data) =>
        data.resourceDefinitions.AddRange(Enum.GetValues<Shr.ResourceName>().Where(r => r != ResourceName_INVALID).Select(Definition));

    static Resp.ResourceDefinition Definition(Shr.ResourceName resource)
    {
        string name = resource.ToString();
        if (!name.StartsWith(CRAFTING, StringComparison.Ordinal)) return new() { resourceName = resource, resourceRarity = Rarity_COMMON };
        // First throws if a crafting material has none of the three endings, so a new rarity needs
        // a row in s_rarities before its materials are added.
        var (_, rarity, ankhs) = s_rarities.First(r => name.EndsWith(r.End, StringComparison.Ordinal));
        return new() { resourceName = resource, resourceRarity = rarity, purchaseCost = Price.In(ResourceName_ANKHS, ankhs) };
    }
}
