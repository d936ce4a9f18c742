namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// What is shown at a milestone.
public enum MilestoneMark
{
    /// It can still be reached.
    None,
    Reached,
    Missed,
}
