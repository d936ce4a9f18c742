/*
 * Turns missing resources and remaining time into one price in ankhs. The single overloads collect
 * the matching packs from the startup data and leave the arithmetic to AnkhPrice; the combined one
 * adds up their results.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Cities;

namespace Tarvenor.Ui.Data.Prices;

/// <summary>Reads the packs that the shop sells, and prices by them as the server does.</summary>
public sealed class AnkhPriceDataProvider : IAnkhPriceDataProvider
{
    /// <summary>
    /// Scratch list shared by both single overloads, so each must clear it before filling it.
    /// </summary>
    readonly List<AnkhPrice.Pack> m_packs = [];

    [Inject] public ICityResourcesDataProvider CityResources { get; set; }
    [Inject] public StartupDataModel StaticData { get; set; }

    public int GetAnkhPrice(Dictionary<UiResourceType, int> costs, long remainingSeconds)
    {
        int price = GetAnkhPrice(remainingSeconds);
        foreach (var (type, cost) in costs) price += GetAnkhPrice(type, cost);
        return price;
    }

    public int GetAnkhPrice(UiResourceType type, int cost)
    {
        // Only the shortfall is priced: with a cost of 500 and 200 in the city, 300 are missing.
        long missing = cost - (long)CityResources.GetValue(type);
        if (missing <= 0) return 0;
        m_packs.Clear();
        // The index runs until the startup data has no further package; packs of other resources
        // are skipped.
        for (int i = 0; StaticData.GetResourcePackage(i, out int ankhs, out int resources, out var sold); i++)
            if (sold == type) m_packs.Add(new(ankhs, resources));
        return AnkhPrice.OfMissing(missing, m_packs);
    }

    public int GetAnkhPrice(long remainingSeconds)
    {
        m_packs.Clear();
        for (int i = 0; StaticData.GetTimePackage(i, out int ankhs, out int seconds); i++) m_packs.Add(new(ankhs, seconds));
        return AnkhPrice.OfTime(remainingSeconds, m_packs);
    }
}
