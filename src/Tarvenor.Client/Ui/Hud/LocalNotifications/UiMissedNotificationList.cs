/*
 * Builds a row for each reminder and turns the index of a selected row back into its reminder for
 * the listeners of Picked.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Lists reminders, and reports which one the player picks.</summary>
public sealed class UiMissedNotificationList : UiList
{
    IReadOnlyList<Reminder> m_reminders = [];

    public event Action<Reminder>? Picked;

    public void Fill(IReadOnlyList<Reminder> reminders)
    {
        // Rows are added in this list's order, so a row's index is also the reminder's index here.
        m_reminders = reminders;
        BeginRefill();
        foreach (var reminder in reminders) ((UiMissedNotificationEntry)AddEntry()).Show(reminder);
        EndRefill();
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        // A negative index means that no row is selected.
        if (index >= 0) Picked?.Invoke(m_reminders[index]);
    }
}
