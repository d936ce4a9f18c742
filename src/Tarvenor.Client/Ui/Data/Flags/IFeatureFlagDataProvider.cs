/*
 * Lets callers ask for a feature by a named method, or by its id through IsFeatureActive.
 * FeatureFlagsInitialized tells whether the flags are there.
 */
namespace Tarvenor.Ui.Data.Flags;

/// <summary>What the server has switched on for this player.</summary>
public interface IFeatureFlagDataProvider
{
    bool FeatureFlagsInitialized { get; }
    bool IsFeatureActive(string featureId);
    bool Chat();
    bool DisplayShopDaily();
    bool AppRating();
    /// <summary>
    /// Reads the other way round from its neighbours: true means off.
    /// </summary>
    bool DisableLimitedOfferFloater();
    bool ReportsShouldDisplayPowerComposition();
    bool ReportsShouldDisplayElementalValues();
    bool IngameSalesEnabled();
    /// <summary>
    /// True while the flag against it is not active; the implementation has already turned the
    /// answer round.
    /// </summary>
    bool MarchSetupAutoSelectionEnabled();
    bool FortificationDamageAndDefenseEnabled();
    bool ScheduledEventHistoryEnabled();
    bool IsTradeFeeInPercentage();
    bool IsSocialIdOverwriteSupported();
    bool DailyRewardsSupported();
    bool ADPDonationLeaderboardsEnabled();
    bool UseNewPaymentLibrary();
    bool IsGlobalChatEnabled();
    bool SupportsMultipleMailActions();
    bool EnableAllianceJoinRewards();
    bool IsAllianceLanguageFlagsEnabled();
    bool IsAllMailSelectionRefactoringEnabled();
    bool IsCraftingEnabled();
    bool IsMultiWorldSelectionActive();
    bool IsCrmEnabled();
    bool IsThroneWarsEnabled();
    /// <summary>
    /// True means that the shop is off.
    /// </summary>
    bool IsShopDisabled();
}
