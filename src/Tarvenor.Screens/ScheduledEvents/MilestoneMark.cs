namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The mark at a milestone.</summary>
public enum MilestoneMark
{
    /// <summary>The milestone can still be reached.</summary>
    None,
    Reached,
    Missed,
}
