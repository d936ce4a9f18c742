/*
 * Names everything UiMailValue can show and ties most of its counters to the action button whose
 * count they repeat. Both the choice of events and the drawing look a type up in s_counters, so an
 * entry there is enough to make a counter work. A type without an entry needs its own case in
 * Show, and in UpdateMask if it does not depend on a message.
 */
using static Tarvenor.Vocabulary.UiActionButtonType;

namespace Tarvenor.Ui.Widgets.Values;

// What the widget can show. The counters are those on the buttons that lead to what they count.
public sealed partial class UiMailValue
{
    /// <summary>
    /// The numbers are written out and 13 is free, so adding a member in between shifts none of the
    /// others.
    /// </summary>
    public enum DataType
    {
        Invalid = -1,
        Sender = 0,
        Date = 1,
        Subject = 2,
        Message = 3,
        Target = 4,
        /// <summary>
        /// This and the next two totals have no entry in s_counters; they are counted directly from
        /// the mail and report providers.
        /// </summary>
        TotalMailCount = 5,
        TotalReportCount = 6,
        TotalCount = 7,
        TotalUnreadMailCount = 8,
        TotalUnreadReportCount = 9,
        TotalUnreadCount = 10,
        TargetLevel = 11,
        /// <summary>
        /// Shows a constant 1 and listens to nothing.
        /// </summary>
        AffairsCityNotifications = 12,
        IncomingHelpRequestsCount = 14,
        Time = 15,
        AffairsMissionsNotifications = 16,
        AllianceValuesCount = 17,
        AllianceUnclaimedGifts = 18,
        AllianceJoinRequestCount = 19,
        MailButtonText = 20,
        AvailableChestAmount = 21,
        TotalUnreadSystemMailCount = 22,
        UnseenRallyCount = 23,
        AvailableBoostChestAmount = 24,
        AffairsNotifications = 25,
        DailyRewardsNotification = 26,
        AllianceLeaderboardUnclaimedRewards = 27,
        AllianceDivinePowers = 28,
        AllianceSkills = 29,
        AllianceBuildingsDivinePowers = 30,
    }

    /// <summary>
    /// A type listed here is counted by its button before Show looks at any message, so it works
    /// without a message id. Names on the two sides can differ: TotalUnreadCount takes the count of
    /// Mails, and AllianceJoinRequestCount that of AllianceOverview.
    /// </summary>
    static readonly Dictionary<DataType, UiActionButtonType> s_counters = new()
    {
        [DataType.TotalUnreadMailCount] = MailTabMessages,
        [DataType.TotalUnreadReportCount] = MailTabReports,
        [DataType.TotalUnreadCount] = Mails,
        [DataType.TotalUnreadSystemMailCount] = MailTabSystemMessages,
        [DataType.IncomingHelpRequestsCount] = AllianceHelp,
        [DataType.AffairsNotifications] = Affairs,
        [DataType.AffairsMissionsNotifications] = AffairsMissions,
        [DataType.DailyRewardsNotification] = AffairsDailyRewards,
        [DataType.AvailableChestAmount] = Inventory,
        [DataType.AvailableBoostChestAmount] = InventoryCategoryBoostChest,
        [DataType.UnseenRallyCount] = AllianceRally,
        [DataType.AllianceValuesCount] = Alliances,
        [DataType.AllianceUnclaimedGifts] = AllianceGifts,
        [DataType.AllianceJoinRequestCount] = AllianceOverview,
        [DataType.AllianceLeaderboardUnclaimedRewards] = AllianceLeaderBoardRewards,
        [DataType.AllianceDivinePowers] = UiActionButtonType.AllianceDivinePowers,
        [DataType.AllianceSkills] = UiActionButtonType.AllianceSkills,
        [DataType.AllianceBuildingsDivinePowers] = UiActionButtonType.AllianceBuildingsDivinePowers,
    };
}
