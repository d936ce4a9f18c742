namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// The mark at a milestone.
public enum MilestoneMark
{
    /// The milestone can still be reached.
    None,
    Reached,
    Missed,
}
