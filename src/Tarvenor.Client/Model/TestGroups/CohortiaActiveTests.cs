/*
 * Holds the names of the tests and of their groups. CohortiaService sends ActiveTestNames to the
 * server, and CohortiaModel compares the group names with the answer, so both have to match the
 * server's spelling exactly.
 */
namespace Tarvenor.Model.TestGroups;

/// <summary>The tests in which this client takes part.</summary>
public static class CohortiaActiveTests
{
    /// <summary>
    /// A new nested class is not asked about until its TEST_NAME is added here.
    /// </summary>
    public static readonly IReadOnlyList<string> ActiveTestNames = [DailyShop.TEST_NAME, CraftingBanner.TEST_NAME, ShopOfferSchedule.TEST_NAME];

    public static class DailyShop
    {
        public const string TEST_NAME = "tv_abtest_open_shop_daily";
        public const string ACCESS_DAILY_SHOP_GROUP = "daily_shop";
    }

    public static class CraftingBanner
    {
        public const string TEST_NAME = "tv_crafting_shop_banner";
        public const string ACCESS_CRAFTING_BANNER_GROUP = "crafting_shop_banner";
    }

    public static class ShopOfferSchedule
    {
        public const string TEST_NAME = "tv_shop_offer_schedule";
        public const string ACCESS_SHOP_OFFER_SCHEDULE_GROUP = "shop_offer_schedule";
    }
}
