/*
 * Turns flag ids into methods with readable names, so that callers need not know the ids. Each
 * named method goes through IsFeatureActive, which asks FeatureFlagModel anew at every call;
 * nothing is stored here. Most hand the answer on as it is, while the automatic march setup turns
 * it round.
 */
using Tarvenor.Frame.FeatureFlags;
using Known = Tarvenor.Frame.FeatureFlags.FeatureFlags;

namespace Tarvenor.Ui.Data.Flags;

/// <summary>Gives the flags names that can be read.</summary>
public sealed class FeatureFlagDataProvider : IFeatureFlagDataProvider
{
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }

    /// <summary>
    /// Tells whether the model has its flags yet; the methods below do not check this themselves.
    /// </summary>
    public bool FeatureFlagsInitialized => FeatureFlagModel.FeatureFlagsInitialized;
    public bool IsFeatureActive(string featureId) => FeatureFlagModel.IsFeatureActive(featureId);

    public bool Chat() => IsFeatureActive(Known.CHAT);
    public bool DisplayShopDaily() => IsFeatureActive(Known.DISPLAY_SHOP_DAILY);
    public bool AppRating() => IsFeatureActive(Known.APP_RATING);
    /// <summary>
    /// An active flag takes something away here, so true means that the floater is off.
    /// </summary>
    public bool DisableLimitedOfferFloater() => IsFeatureActive(Known.DISABLE_LIMITED_OFFER_FLOATER);
    public bool ReportsShouldDisplayPowerComposition() => IsFeatureActive(Known.REPORTS_DISPLAY_POWERCOMPOSITION);
    public bool ReportsShouldDisplayElementalValues() => IsFeatureActive(Known.REPORTS_DISPLAY_ELEMENTALVALUES);
    /// <summary>
    /// The method and its flag bear different names: in-game sales hang on ENABLE_BAZAAR.
    /// </summary>
    public bool IngameSalesEnabled() => IsFeatureActive(Known.ENABLE_BAZAAR);
    /// <summary>The one that is on unless a flag forbids it.</summary>
    public bool MarchSetupAutoSelectionEnabled() => !IsFeatureActive(Known.DONT_AUTO_PRESELECT_TROOPS);
    public bool FortificationDamageAndDefenseEnabled() => IsFeatureActive(Known.ENABLE_FORTIFICATION_DAMAGE_AND_DEFENSE);
    public bool ScheduledEventHistoryEnabled() => IsFeatureActive(Known.ENABLE_SCHEDULED_EVENTS_HISTORY);
    public bool IsTradeFeeInPercentage() => IsFeatureActive(Known.TRADE_FEE_IN_PERCENTAGE);
    public bool IsSocialIdOverwriteSupported() => IsFeatureActive(Known.ENABLE_SOCIAL_ID_CONNECT_TO_ANOTHER_ACCOUNT);
    public bool DailyRewardsSupported() => IsFeatureActive(Known.DAILY_REWARDS);
    public bool ADPDonationLeaderboardsEnabled() => IsFeatureActive(Known.ENABLE_ADP_DONATION_LEADERBOARDS);
    /// <summary>
    /// The id is written out as text instead of coming from Known, so a search for uses of the
    /// constants will not find it.
    /// </summary>
    public bool UseNewPaymentLibrary() => IsFeatureActive("ENABLE_NEW_PAYMENT_LIB");
    public bool IsGlobalChatEnabled() => IsFeatureActive(Known.GLOBAL_CHAT);
    public bool SupportsMultipleMailActions() => IsFeatureActive(Known.SUPPORT_MULTIPLE_MAIL_ACTIONS);
    public bool EnableAllianceJoinRewards() => IsFeatureActive(Known.ALLIANCE_JOIN_REWARD);
    public bool IsAllianceLanguageFlagsEnabled() => IsFeatureActive(Known.ALLIANCE_LANGUAGE_FLAGS);
    public bool IsAllMailSelectionRefactoringEnabled() => IsFeatureActive(Known.ALL_MAIL_SELECTION_REFACTORING);
    public bool IsCraftingEnabled() => IsFeatureActive(Known.ENABLE_CRAFTING);
    public bool IsMultiWorldSelectionActive() => IsFeatureActive(Known.MULTI_WORLD_SELECTION);
    public bool IsCrmEnabled() => IsFeatureActive(Known.ENABLE_CRM);
    public bool IsThroneWarsEnabled() => IsFeatureActive(Known.THRONE_WARS);
    /// <summary>
    /// True means that there is no shop. This is not combined with DisplayShopDaily, which reads a
    /// flag of its own, so a caller who needs both must ask both.
    /// </summary>
    public bool IsShopDisabled() => IsFeatureActive(Known.DISABLE_SHOP);
}
