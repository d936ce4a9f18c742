/*
 * Initializes the feature flag model with a fixed list of flags, so that previews show the screens
 * and buttons that depend on them.
 */
using Tarvenor.Frame.FeatureFlags;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The features that a server switches on for everybody.</summary>
sealed class SampleFlags : ISampleData
{
    static readonly string[] s_active =
    [
        FeatureFlags.ENABLE_CRAFTING, FeatureFlags.GLOBAL_CHAT, FeatureFlags.SUPPORT_MULTIPLE_MAIL_ACTIONS, FeatureFlags.ALL_MAIL_SELECTION_REFACTORING,
        FeatureFlags.ENABLE_ADP_DONATION_LEADERBOARDS, FeatureFlags.ALLIANCE_LANGUAGE_FLAGS,
        FeatureFlags.ENABLE_SCHEDULED_EVENTS_HISTORY, FeatureFlags.DAILY_REWARDS,
    ];

    /// <summary>
    /// Each name becomes one active record; a feature missing from the list gets no record at all.
    /// </summary>
    public void Fill(Binder binder, long now) =>
        binder.Get<FeatureFlagModel>().Initialize([.. s_active.Select(flag => new Resp.FeatureFlag { flag = flag, isActive = true })]);
}
