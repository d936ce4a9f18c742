/*
 * Names the feature flags as constants, so that callers of FeatureFlagModel.IsFeatureActive need
 * not repeat the strings. The values have to match the names that the server sends; a name it does
 * not send reads as off, without an error.
 */
namespace Tarvenor.Frame.FeatureFlags;

/// <summary>The flags that this client knows.</summary>
public static class FeatureFlags
{
    /// <summary>
    /// The only constant here whose value differs from its own name.
    /// </summary>
    public const string CHAT = "CHAT_SERVER";
    public const string DISPLAY_SHOP_DAILY = "DISPLAY_SHOP_DAILY";
    public const string APP_RATING = "APP_RATING";
    public const string ENABLE_HOW_TO_PLAY_SECTION = "ENABLE_HOW_TO_PLAY_SECTION";
    /// <summary>
    /// Works the other way round, as do DONT_AUTO_PRESELECT_TROOPS and DISABLE_SHOP: switching it
    /// on takes something away. While the flags are not loaded it reads as false, which means not
    /// disabled.
    /// </summary>
    public const string DISABLE_LIMITED_OFFER_FLOATER = "DISABLE_LIMITED_OFFER_FLOATER";
    public const string REPORTS_DISPLAY_POWERCOMPOSITION = "REPORTS_DISPLAY_POWERCOMPOSITION";
    public const string REPORTS_DISPLAY_ELEMENTALVALUES = "REPORTS_DISPLAY_ELEMENTALVALUES";
    public const string ENABLE_BAZAAR = "ENABLE_BAZAAR";
    public const string SOCIAL_ALLOW_SHARE = "SOCIAL_ALLOW_SHARE";
    public const string DONT_AUTO_PRESELECT_TROOPS = "DONT_AUTO_PRESELECT_TROOPS";
    public const string ENABLE_FORTIFICATION_DAMAGE_AND_DEFENSE = "ENABLE_FORTIFICATION_DAMAGE_AND_DEFENSE";
    public const string ENABLE_SCHEDULED_EVENTS_HISTORY = "ENABLE_SCHEDULED_EVENTS_HISTORY";
    /// <summary>
    /// IsFeatureActive answers only on or off for this one too; it gives no percentage.
    /// </summary>
    public const string TRADE_FEE_IN_PERCENTAGE = "TRADE_FEE_IN_PERCENTAGE";
    public const string ENABLE_SOCIAL_ID_CONNECT_TO_ANOTHER_ACCOUNT = "ENABLE_SOCIAL_ID_CONNECT_TO_ANOTHER_ACCOUNT";
    public const string DAILY_REWARDS = "DAILY_REWARDS";
    public const string ENABLE_ADP_DONATION_LEADERBOARDS = "ENABLE_ADP_DONATION_LEADERBOARDS";
    public const string SUPPORT_MULTIPLE_MAIL_ACTIONS = "SUPPORT_MULTIPLE_MAIL_ACTIONS";
    public const string GLOBAL_CHAT = "GLOBAL_CHAT";
    public const string LANGUAGE_SWITCH = "LANGUAGE_SWITCH";
    public const string ALLIANCE_JOIN_REWARD = "ALLIANCE_JOIN_REWARD";
    public const string ALLIANCE_LANGUAGE_FLAGS = "ALLIANCE_LANGUAGE_FLAGS";
    public const string ALL_MAIL_SELECTION_REFACTORING = "ALL_MAIL_SELECTION_REFACTORING";
    public const string ENABLE_CRAFTING = "ENABLE_CRAFTING";
    public const string MULTI_WORLD_SELECTION = "MULTI_WORLD_SELECTION";
    public const string ENABLE_CRM = "ENABLE_CRM";
    public const string THRONE_WARS = "THRONE_WARS";
    public const string DISABLE_SHOP = "DISABLE_SHOP";
}
