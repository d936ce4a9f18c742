using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Notifications;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Shows notifications one after the other. A click leads to what the notification is about.</summary>
public sealed class UiNotificationManager : UiServerDrivenView
{
    const int ONE_HOUR = 3600;
    /// <summary>A dropped shield can seem to last some more seconds, because the server's time is only estimated.</summary>
    const int JUST_DROPPED = 10;

    /// <summary>One banner is enough for all gifts that come in a row, or that one click opens, and for what was renewed several times meanwhile.</summary>
    static readonly HashSet<NotificationModel.UiNotificationType> s_toldOnce =
    [
        NotificationModel.UiNotificationType.AllianceGiftReceived, NotificationModel.UiNotificationType.AllianceGiftOpened,
        NotificationModel.UiNotificationType.NewCeremoniesAvailable, NotificationModel.UiNotificationType.NewIngameSalesOffers,
    ];

    readonly Awaited m_obeliskCharge = new(), m_shield1HourLeft = new(), m_ship = new();
    /// <summary>The queue, including the notification on display.</summary>
    readonly List<Notification> m_pendingNotifications = [];
    Notification? m_shown;
    float m_remainingDisplayTime;

    [Inject] public NotificationAdded Added { get; set; }
    [Inject] public NotificationRemoved Removed { get; set; }
    [Inject] public ExecuteNotificationSignal ExecuteNotificationSignal { get; set; }
    [Inject] public VisitorShipArrivedSignal VisitorShipArrived { get; set; }
    [Inject] public ObeliskChargedSignal ObeliskCharged { get; set; }
    [Inject] public ObeliskShield1HourLeftSignal ObeliskShield1HourLeft { get; set; }
    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public OptionsModel Options { get; set; }
    [Inject] public IncomingReportsModel IncomingReports { get; set; }

    [Authored] public UiNotification m_notification;
    [Authored] public UiOpenCloseAnimator m_notificationOpenCloseAnimator;
    [Authored] public UiButton m_button;
    [Authored] public UiNotificationPlacement m_placement;
    /// <summary>Seconds for which each banner is shown.</summary>
    [Authored] public float m_notificationCloseTimeout = 3;

    public bool HasNotification(NotificationModel.UiNotificationType type) => m_pendingNotifications.Exists(notification => notification.Type == type);

    /// <summary>The option with the group's name; `Count` if there is none.</summary>
    public static OptionsModel.Option Convert(NotificationGroup group) =>
        Enum.TryParse($"{nameof(NotificationGroup)}{group}", out OptionsModel.Option option) ? option : OptionsModel.Option.Count;

    /// <summary>Detects events that only depend on time, for which no message arrives.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var obelisk = Data.ObeliskDataProvider;
        if (m_obeliskCharge.HasCome(!obelisk.IsReadyForShielding())) ObeliskCharged.Dispatch();
        int shieldLeft = obelisk.GetShieldDurationInSec();
        if (m_shield1HourLeft.HasCome(shieldLeft > ONE_HOUR, isThere: shieldLeft > JUST_DROPPED)) ObeliskShield1HourLeft.Dispatch();
        if (m_ship.HasCome(Data.VisitorDataProvider.GetRemainingTime() > 0)) VisitorShipArrived.Dispatch();
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_notificationOpenCloseAnimator.FadeOutFinishedListeners += OnFadedOut;
        m_notificationOpenCloseAnimator.SceneObject.SetActive(false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    protected override void AddListeners()
    {
        Added.AddListener(OnNotificationAdded);
        Removed.AddListener(OnNotificationRemoved);
    }

    protected override void RemoveListeners()
    {
        Added.RemoveListener(OnNotificationAdded);
        Removed.RemoveListener(OnNotificationRemoved);
    }

    protected override void OnFrame()
    {
        // Not when it is added: the model that raises a notification may store its new state only afterwards.
        if (m_shown == null) EnqueueNextNotification();
        if (m_shown == null) return;
        if (m_placement.Place()) m_remainingDisplayTime -= Time.Delta;
        if (m_remainingDisplayTime <= 0 || IsStale(m_shown)) m_notificationOpenCloseAnimator.Close();
    }

    /// <summary>True if the player has already done what the notification suggests, sees it anyway, or would read what is no longer so.</summary>
    bool IsStale(Notification notification) => notification.Type switch
    {
        NotificationModel.UiNotificationType.MissionClaimable => SelectionModel.SelectedAffairsSubscreen == AffairsSubscreen.Missions
            || Data.MissionsDataProvider.GetState(notification.Payload.missionId) != UiMissionState.Claimable,
        NotificationModel.UiNotificationType.VisitorShipArrived => Data.VisitorDataProvider.GetRemainingTime() > 0,
        NotificationModel.UiNotificationType.ObeliskShield1HourLeft => Data.ObeliskDataProvider.GetShieldDurationInSec() is <= 0 or > ONE_HOUR,
        NotificationModel.UiNotificationType.IncomingAttack or NotificationModel.UiNotificationType.IncomingAttackOnFarmingGround
            or NotificationModel.UiNotificationType.IncomingEspionage or NotificationModel.UiNotificationType.IncomingTrade => !IsOnItsWay(notification.Type),
        NotificationModel.UiNotificationType.RallyStarted => !IsGathering(notification.Payload.marchId),
        NotificationModel.UiNotificationType.HelpRequestSent => !IsHelpWanted(notification.Payload),
        _ => false,
    };

    /// <summary>False if all marches of this kind have arrived, for example while the computer slept.</summary>
    bool IsOnItsWay(NotificationModel.UiNotificationType news) => IncomingReports.GetIncomingReports(directlyTargeted: true)
        .Any(marches => marches.Values.Any(march => NewIncomingReportCommand.GetNews(march) == news));

    static bool IsGathering(long leadersMarch) =>
        Data.RallyInfoDataProvider.GetRemainingExpiryDuration(Data.RallyInfoDataProvider.GetRallyThatContainsMarchId(leadersMarch)) > 0;

    /// <summary>False if the player or enough others have helped, or he has left the alliance.</summary>
    static bool IsHelpWanted(Shr.NotificationPayload call)
    {
        var help = Data.HelpRequestsDataProvider;
        return help.GetIncomingHelpRequests().Values.Any(request =>
            request.requester?.id == call.playerInfo?.id && request.building?.slotId == call.buildingSlotId && help.CanHelp(request.id));
    }

    /// <summary>Ignores what was already the case at the login.</summary>
    bool IsWanted(Notification notification) =>
        (Application.InsideCity || Application.OnMap) && Options.GetOptionBool(OptionsModel.Option.NotificationGroupIngameAll)
        && NotificationSettings.GetGroup(notification.Type) != NotificationGroup.Hidden;

    void OnNotificationAdded(Notification notification)
    {
        if (!IsWanted(notification) || s_toldOnce.Contains(notification.Type) && HasNotification(notification.Type)) return;
        m_pendingNotifications.Add(notification);
    }

    void OnNotificationRemoved(Notification notification) => m_pendingNotifications.Remove(notification);

    void OnFadedOut(UiOpenCloseAnimator animator)
    {
        if (m_shown != null) m_pendingNotifications.Remove(m_shown);
        m_shown = null;
    }

    void EnqueueNextNotification()
    {
        if (m_pendingNotifications.Count == 0) return;           // most frames, in which nothing may be allocated
        m_pendingNotifications.RemoveAll(IsStale);
        if (m_pendingNotifications is not [var next, ..]) return;
        m_shown = next;
        m_notification.SetNotification(next, NotificationSettings.GetColorScheme(next.Type));
        m_notificationOpenCloseAnimator.Open();
        if (NotificationSettings.GetSound(next.Type) is { } sound) GameSounds.Play(sound);
        m_remainingDisplayTime = m_notificationCloseTimeout;
    }

    bool OnClick(UiButton button)
    {
        if (m_shown == null) return false;
        m_notificationOpenCloseAnimator.Close();
        ExecuteNotificationSignal.Dispatch(m_shown.Payload);
        return true;
    }
}
