using System.Globalization;
using System.Text.RegularExpressions;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.RemoteNotifications;

namespace Tarvenor.Model.Notifications;

/// <summary>Schedules reminders outside the game, and passes on those that the player clicks. It starts once the player has left the first tutorial.</summary>
public sealed partial class NotificationsManager
{
    public const int LAST_LOCAL_NOTIFICATION_ID = 65535;
    public const string USER_DATA_KEY = "user_data";
    /// <summary>Seconds by which the news that some work has ended may come before its reminder is due.</summary>
    const int JUST_ENDED = 3;

    /// <summary>What models have asked for before the service was enabled, because they are filled first. Null cancels.</summary>
    readonly Dictionary<int, Reminder?> m_early = [];
    NotificationsNetwork? m_notificationsNetwork;
    Action<string>? m_supportUrlHandler;
    bool m_serviceEnabled;

    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public OptionsModel Options { get; set; }

    /// <summary>What fell due while the game was closed, oldest first. Whoever shows it clears the list.</summary>
    public List<Reminder> Missed { get; } = [];
    /// <summary>The address of this machine at a push service. Empty, because desktops have none.</summary>
    public string DeviceToken { get; private set; } = "";

    bool AreWanted => Options.GetOptionBool(OptionsModel.Option.NotificationGroupIngameAll);

    /// <param name="supportUrlHandler">Opens a page of the support.</param>
    public void Initialize(IRemoteNotificationsService? service, Action<string> supportUrlHandler)
    {
        if (service != null)
        {
            m_notificationsNetwork = new(service);
            service.SetNotificationNetwork(m_notificationsNetwork);
        }
        m_supportUrlHandler = supportUrlHandler;
    }

    public void EnableService()
    {
        if (m_serviceEnabled) return;
        m_serviceEnabled = true;
        Reminders.Received += OnNotificationsReceived;
        Reminders.Clicked += OnNotificationClicked;
        OneSecondPassedSignal.AddListener(Update);
        var missed = Reminders.Initialize();
        if (AreWanted) Missed.AddRange(missed);
        foreach (var (id, reminder) in m_early) Apply(id, reminder);
        m_early.Clear();
    }

    /// <summary>At the logout. What is scheduled stays so.</summary>
    public void Reset()
    {
        OnNotificationForeground = OnNotificationBackground = null;
        m_backgroundNotificationsPending.Clear();
        m_foregroundNotificationsPending.Clear();
        m_early.Clear();
        Missed.Clear();
        m_notificationsNetwork = null;
        m_supportUrlHandler = null;
        Reminders.Received -= OnNotificationsReceived;
        Reminders.Clicked -= OnNotificationClicked;
        OneSecondPassedSignal.RemoveListener(Update);
        m_serviceEnabled = false;
    }

    /// <summary>Replaces what is scheduled under the same id.</summary>
    /// <param name="delay">Seconds.</param>
    public void ScheduleNotification(string id, int delay, string title, string text, Shr.NotificationPayload payload)
    {
        int number = int.TryParse(id, CultureInfo.InvariantCulture, out int parsed) ? parsed : 0;
        var dueAt = Device.Clock.GetUtcNow().AddSeconds(delay);
        Apply(number, new(number, dueAt, Unescape(title), text, new() { [USER_DATA_KEY] = Encode(payload) }));
    }

    public void CancelScheduledNotification(string id)
    {
        if (int.TryParse(id, CultureInfo.InvariantCulture, out int number)) Apply(number, null);
    }

    /// <summary>For a push service that has registered this machine.</summary>
    public void OnPushRegistrationId(string registrationId)
    {
        DeviceToken = registrationId;
        m_notificationsNetwork?.Register(onSuccess: static () => { }, onFailed: static (_, _) => { });
    }

    void Update() => Reminders.Update(showOnDesktop: AreWanted);

    void Apply(int id, Reminder? reminder)
    {
        if (!m_serviceEnabled)
        {
            m_early[id] = reminder;
            return;
        }
        // Otherwise the end of the work would withdraw its reminder. Before that, other news only schedule it again.
        if (reminder == null || reminder.DueAt > Device.Clock.GetUtcNow().AddSeconds(JUST_ENDED))
        {
            Reminders.Hasten(id, JUST_ENDED);
            Update();
        }
        if (reminder == null) Reminders.Cancel(id);
        else Reminders.Schedule(reminder);
    }

    /// <summary>Translations may write a line break as a backslash and an n.</summary>
    static string Unescape(string title)
    {
        try
        {
            return Regex.Unescape(title);
        }
        catch (RegexParseException)
        {
            return title;
        }
    }
}
