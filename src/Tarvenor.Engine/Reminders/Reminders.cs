namespace Tarvenor.Engine;

/// <summary>Scheduled notifications, at most one per id. While the program runs, due ones are shown on the desktop unless the window has the
/// focus. Those that became due while it was closed are returned at the next start.</summary>
public static class Reminders
{
    static readonly Dictionary<int, Reminder> s_scheduled = [];
    static ReminderFile? s_file;

    static Reminders() => Statics.OnReset(Reset);

    /// <summary>Raised with the reminders that have become due while the program is running.</summary>
    public static event Action<IReadOnlyList<Reminder>>? Received;
    public static event Action<Reminder>? Clicked;

    public static bool IsInitialized => s_file != null;

    /// <summary>Loads the scheduled reminders, and returns those that have become due since the last run.</summary>
    public static IReadOnlyList<Reminder> Initialize()
    {
        if (s_file == null)
        {
            s_file = new(Path.Combine(Device.DataFolder, "reminders.json"));
            foreach (var reminder in s_file.Read()) s_scheduled[reminder.Id] = reminder;
        }
        return TakeDue() ?? [];
    }

    /// <summary>Replaces the reminder with the same id.</summary>
    public static void Schedule(Reminder reminder)
    {
        s_scheduled[reminder.Id] = reminder;
        Save();
    }

    public static void Cancel(int id)
    {
        if (s_scheduled.Remove(id)) Save();
    }

    /// <summary>Makes a reminder due now if it would be so within the given seconds.</summary>
    public static void Hasten(int id, int seconds)
    {
        var now = Device.Clock.GetUtcNow();
        if (s_scheduled.TryGetValue(id, out var reminder) && reminder.DueAt <= now.AddSeconds(seconds)) s_scheduled[id] = reminder with { DueAt = now };
    }

    /// <summary>Reports the reminders that have become due. Called about once per second.</summary>
    /// <param name="showOnDesktop">False if the player has disabled desktop notifications.</param>
    public static void Update(bool showOnDesktop)
    {
        if (s_scheduled.Count == 0 || TakeDue() is not { } due) return;
        if (showOnDesktop && !Screen.HasFocus)
            foreach (var reminder in due) Desktop.Show(reminder.Title, reminder.Text, () => Click(reminder));
        Received?.Invoke(due);
    }

    /// <summary>Called when the player has selected the reminder, on the desktop or in a list.</summary>
    public static void Click(Reminder reminder) => Clicked?.Invoke(reminder);

    /// <summary>Waits until the file has been written. Call this before the program quits.</summary>
    internal static void Flush() => s_file?.Write();

    static List<Reminder>? TakeDue()
    {
        var now = Device.Clock.GetUtcNow();
        List<Reminder>? due = null;
        foreach (var reminder in s_scheduled.Values)
            if (reminder.DueAt <= now) (due ??= []).Add(reminder);
        if (due == null) return null;
        foreach (var reminder in due) s_scheduled.Remove(reminder.Id);
        due.Sort((a, b) => a.DueAt.CompareTo(b.DueAt));
        Save();
        return due;
    }

    static void Save() => s_file?.Save(s_scheduled.Values);

    static void Reset()
    {
        s_scheduled.Clear();
        s_file = null;
        Received = null;
        Clicked = null;
    }
}
