/*
 * Tells whether the player belongs to certain test groups by pairing the names of a test and its
 * group from CohortiaActiveTests and asking CohortiaModel.
 */
using Tarvenor.Model.TestGroups;

namespace Tarvenor.Ui.Data.Flags;

/// <summary>Reads the player's test groups.</summary>
public sealed class CohortiaDataProvider : ICohortiaDataProvider
{
    [Inject] public CohortiaModel CohortiaModel { get; set; }

    public bool IsPlayerInGroupForTest(string test, string group) => CohortiaModel.IsPlayerInGroupForTest(test, group);

    public bool IsPlayerInDailyShopTestGroup() =>
        IsPlayerInGroupForTest(CohortiaActiveTests.DailyShop.TEST_NAME, CohortiaActiveTests.DailyShop.ACCESS_DAILY_SHOP_GROUP);
    public bool IsPlayerInCraftingBannerTestGroup() =>
        IsPlayerInGroupForTest(CohortiaActiveTests.CraftingBanner.TEST_NAME, CohortiaActiveTests.CraftingBanner.ACCESS_CRAFTING_BANNER_GROUP);
    /// <summary>
    /// Can be called on the class but not through ICohortiaDataProvider, which declares only the
    /// two checks above.
    /// </summary>
    public bool IsPlayerInShopOfferScheduleGroup() =>
        IsPlayerInGroupForTest(CohortiaActiveTests.ShopOfferSchedule.TEST_NAME, CohortiaActiveTests.ShopOfferSchedule.ACCESS_SHOP_OFFER_SCHEDULE_GROUP);
}
