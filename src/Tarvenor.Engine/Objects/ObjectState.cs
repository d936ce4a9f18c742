namespace Tarvenor.Engine;

/// State flags of an object or component.
[Flags]
enum ObjectState
{
    None = 0,
    /// Deactivated, and about to be destroyed.
    Dying = 1 << 0,
    /// The last callbacks are running.
    Ending = 1 << 1,
    Destroyed = 1 << 2,
    Woken = 1 << 3,
    /// Waking together with other components. It is enabled after the last one has woken.
    Waking = 1 << 4,
    Enabled = 1 << 5,
    /// Enabled on an active object, so it receives frame callbacks.
    On = 1 << 6,
    Started = 1 << 7,
    HasRoutines = 1 << 8,
    ActiveSelf = 1 << 9,
    Active = 1 << 10,
    /// The cached transformation is outdated.
    Stale = 1 << 11,
    /// The transformation, size or parent has changed since the last query.
    Changed = 1 << 12,
    /// The object is in a list of dirty objects.
    Dirty = 1 << 13,
    /// The callback for a changed size is pending.
    Resized = 1 << 14,
    /// Moved since it was last drawn.
    Moved = 1 << 15,
    /// Put to sleep itself.
    Sleeps = 1 << 16,
    /// Inactive only because it sleeps, or an object above it.
    Asleep = 1 << 17,
}
