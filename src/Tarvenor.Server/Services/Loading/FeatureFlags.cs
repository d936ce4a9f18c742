namespace Tarvenor.Server.Services.Loading;

/// <summary>The feature flags that are sent to clients. Features without a flag are disabled.</summary>
static class FeatureFlags
{
    static readonly string[] s_on =
    [
        "ENABLE_HOW_TO_PLAY_SECTION", "REPORTS_DISPLAY_POWERCOMPOSITION",
        "REPORTS_DISPLAY_ELEMENTALVALUES", "ENABLE_BAZAAR", "SOCIAL_ALLOW_SHARE",
        "ENABLE_FORTIFICATION_DAMAGE_AND_DEFENSE", "ENABLE_SCHEDULED_EVENTS_HISTORY",
        "TRADE_FEE_IN_PERCENTAGE", "DAILY_REWARDS", "ENABLE_ADP_DONATION_LEADERBOARDS",
        "SUPPORT_MULTIPLE_MAIL_ACTIONS", "LANGUAGE_SWITCH", "ALLIANCE_JOIN_REWARD", "ALLIANCE_LANGUAGE_FLAGS",
        "ALL_MAIL_SELECTION_REFACTORING", "ENABLE_CRAFTING", "THRONE_WARS",
        "CHAT_SERVER", "GLOBAL_CHAT",
    ];
    static readonly string[] s_off =
    [
        "APP_RATING", "MULTI_WORLD_SELECTION", "DISPLAY_SHOP_DAILY", "DONT_AUTO_PRESELECT_TROOPS",
        "DISABLE_SHOP", "DISABLE_LIMITED_OFFER_FLOATER", "ENABLE_SOCIAL_ID_CONNECT_TO_ANOTHER_ACCOUNT",
    ];

    public static List<Resp.FeatureFlag> All(bool hasCampaigns) =>
    [
        .. s_on.Select(f => new Resp.FeatureFlag { flag = f, isActive = true }),
        .. s_off.Select(f => new Resp.FeatureFlag { flag = f }),
        new() { flag = "ENABLE_CRM", isActive = hasCampaigns },
    ];
}
