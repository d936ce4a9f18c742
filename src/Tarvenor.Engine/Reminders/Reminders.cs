namespace Tarvenor.Engine;

/// Notifications for later, at most one for each id. While the program runs, due ones are shown on the desktop unless the player looks
/// at the window. Those that fell due while it was closed are returned at its next start.
public static class Reminders
{
    static readonly Dictionary<int, Reminder> s_scheduled = [];
    static ReminderFile? s_file;

    static Reminders() => Statics.OnReset(Reset);

    /// These have fallen due while the program was running.
    public static event Action<IReadOnlyList<Reminder>>? Received;
    public static event Action<Reminder>? Clicked;

    public static bool IsInitialized => s_file != null;

    /// Reads what was scheduled, and returns what has fallen due since.
    public static IReadOnlyList<Reminder> Initialize()
    {
        if (s_file == null)
        {
            s_file = new(Path.Combine(Device.DataFolder, "reminders.json"));
            foreach (var reminder in s_file.Read()) s_scheduled[reminder.Id] = reminder;
        }
        return TakeDue() ?? [];
    }

    /// Replaces the reminder with the same id.
    public static void Schedule(Reminder reminder)
    {
        s_scheduled[reminder.Id] = reminder;
        Save();
    }

    public static void Cancel(int id)
    {
        if (s_scheduled.Remove(id)) Save();
    }

    /// Reports what has fallen due. Called about once a second.
    /// <param name="showOnDesktop">False if the player wants no notifications there.</param>
    public static void Update(bool showOnDesktop)
    {
        if (s_scheduled.Count == 0 || TakeDue() is not { } due) return;
        if (showOnDesktop && !Screen.HasFocus)
            foreach (var reminder in due) Desktop.Show(reminder.Title, reminder.Text, () => Click(reminder));
        Received?.Invoke(due);
    }

    /// The player has chosen the reminder, on the desktop or in a list.
    public static void Click(Reminder reminder) => Clicked?.Invoke(reminder);

    /// Before the program ends: waits until the file is written.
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
