/*
 * Names the strings shared by campaigns and callers; GetBest compares display points exactly,
 * including case, so a differently spelled one finds no campaign.
 */
namespace Tarvenor.Services.Campaigns;

/// <summary>Names of display points and actions.</summary>
public static class CrmStaticData
{
    public static class DisplayPoints
    {
        public const string LOGIN = "login", CITY = "city", MAP = "map";
    }

    public static class CallToAction
    {
        public const string NONE = "none", OPEN_SHOP_DIAMONDS = "open_shop_diamonds", OPEN_SHOP_PACKAGES = "open_shop_packages",
            OPEN_INVENTORY = "open_inventory";
    }
}
