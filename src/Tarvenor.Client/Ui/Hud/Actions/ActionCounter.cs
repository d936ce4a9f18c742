/*
 * Maps each action type to a rule for its badge: which events matter, how to count, and which
 * effects apply. UiActionButton looks the rule up with Of, registers Changes as its event type,
 * and calls Count with the current data at each content update. The rules hold no counts
 * themselves; the button remembers the last one to decide on a flash.
 */
using Tarvenor.Ui.Data;
using static Tarvenor.Vocabulary.UiActionButtonType;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>How the badge of an action button is counted.</summary>
/// <param name="Changes">The events after which the count is updated.</param>
/// <param name="Beats">Whether the badge flashes when the count grows.</param>
/// <param name="Warns">Whether the button warns of attacks on alliance buildings.</param>
sealed record ActionCounter(UiLogicEventType Changes, Func<IUiLogicData, int> Count, bool Beats = false, bool Warns = false)
{
    /// <summary>
    /// A union of event flags, shared by several alliance buttons even where the count reads a
    /// single provider. It includes IncomingReportsData because a button with Warns also refreshes
    /// its attack warning in the same update.
    /// </summary>
    const UiLogicEventType ALLIANCE = AllianceData | DivinePowersData | HelpRequestsData | IncomingReportsData | AllianceGiftsData | RallyData | RallySeenData;

    /// <summary>
    /// Static fields are initialized in textual order, so s_chests must stay above s_counters,
    /// which stores it. Below it, the two chest entries would hold null.
    /// </summary>
    static readonly ActionCounter s_nothing = new(UiLogicEventType.None, _ => 0), s_chests = new(ItemData, GetUnlockedChests);
    static readonly Dictionary<UiActionButtonType, ActionCounter> s_counters = new()
    {
        [Inventory] = s_chests,
        [InventoryCategoryChest] = s_chests,
        [InventoryCategoryBoostChest] = new(ItemData, data => GetUnlocked(data, UiItemCategory.BoostChest)),
        [UiActionButtonType.Affairs] = new(
            DailyRewardsData | MissionsData,
            data => data.MissionsDataProvider.GetAmountOfCompletedMissions() + data.DailyRewardsDataProvider.GetClaimableTierCount(), Beats: true),
        [AffairsMissions] = new(MissionsData, data => data.MissionsDataProvider.GetAmountOfCompletedMissions(), Beats: true),
        [AffairsDailyRewards] = new(DailyRewardsData, data => data.DailyRewardsDataProvider.GetClaimableTierCount(), Beats: true),
        [Mails] = new(MailData | ReportData, data => data.MailDataProvider.GetUnreadCount() + data.ReportDataProvider.GetUnreadCount(), Beats: true),
        [MailTabReports] = new(ReportData, data => data.ReportDataProvider.GetUnreadCount()),
        [MailTabMessages] = new(MailData, data => data.MailDataProvider.GetUnreadCount()),
        [MoreOptions] = new(SystemMessagesData, data => data.SystemMessagesDataProvider.GetUnreadCount()),
        [MailTabSystemMessages] = new(SystemMessagesData, data => data.SystemMessagesDataProvider.GetUnreadCount()),
        [Alliances] = new(ALLIANCE, data => data.AllianceDataProvider.GetAllianceActionButtonCounterValue(), Beats: true, Warns: true),
        [AllianceHelp] = new(ALLIANCE, data => data.HelpRequestsDataProvider.GetIncomingHelpRequestCount()),
        [AllianceSkills] = new(ALLIANCE, data => data.AllianceDataProvider.GetAllianceResearchActionButtonCounterValue()),
        [AllianceOverview] = new(ALLIANCE, data => data.AllianceDataProvider.GetJoinRequestCount(), Beats: true),
        [AllianceGifts] = new(ALLIANCE, data => data.AllianceDataProvider.GetClaimableGiftCount()),
        [AllianceRally] = new(IncomingReportsData | RallyData | RallySeenData, data => data.RallyInfoDataProvider.GetUnseenRallyCount(), Warns: true),
        [AllianceDivinePowers] = new(DivinePowersData, data => data.AllianceDataProvider.GetADPReadyToResearchCount()),
        [AllianceBuildingsDivinePowers] = new(DivinePowersData, data => data.AllianceDataProvider.GetABDPReadyToResearchCount()),
        [AllianceLeaderBoardRewards] = new(AllianceData, data => data.AllianceDataProvider.GetAllianceLeaderboardUnclaimedRewardsCount()),
    };

    /// <summary>
    /// Types without an entry get a rule that counts 0 and names no event, so callers can use the
    /// result without a null check.
    /// </summary>
    public static ActionCounter Of(UiActionButtonType type) => s_counters.GetValueOrDefault(type, s_nothing);

    /// <summary>Boost chests are included if crafting is enabled.</summary>
    static int GetUnlockedChests(IUiLogicData data) =>
        GetUnlocked(data, UiItemCategory.Chest) + (data.FeatureFlagDataProvider.IsCraftingEnabled() ? GetUnlocked(data, UiItemCategory.BoostChest) : 0);

    /// <summary>
    /// The locked amount is subtracted from the available amount: 5 chests with 2 locked give 3. If
    /// 4 boost chests with 1 locked are added while crafting is enabled, GetUnlockedChests gives 3
    /// + 3 = 6; otherwise it stays at 3.
    /// </summary>
    static int GetUnlocked(IUiLogicData data, UiItemCategory chests) =>
        data.ItemsDataProvider.GetAvailableAmount(chests) - data.ItemsDataProvider.GetLockedChestAmount(chests);
}
