namespace Tarvenor.Engine;

/// <summary>State flags of an object or component.</summary>
[Flags]
enum ObjectState
{
    None = 0,
    /// <summary>Deactivated, and about to be destroyed.</summary>
    Dying = 1 << 0,
    /// <summary>The last callbacks are running.</summary>
    Ending = 1 << 1,
    Destroyed = 1 << 2,
    Woken = 1 << 3,
    /// <summary>Waking together with other components. It is enabled after the last one has woken.</summary>
    Waking = 1 << 4,
    Enabled = 1 << 5,
    /// <summary>Enabled on an active object, so it receives frame callbacks.</summary>
    On = 1 << 6,
    Started = 1 << 7,
    HasRoutines = 1 << 8,
    ActiveSelf = 1 << 9,
    Active = 1 << 10,
    /// <summary>The cached transformation is outdated.</summary>
    Stale = 1 << 11,
    /// <summary>The transformation, size or parent has changed since the last query.</summary>
    Changed = 1 << 12,
    /// <summary>The object is in a list of dirty objects.</summary>
    Dirty = 1 << 13,
    /// <summary>The callback for a changed size is pending.</summary>
    Resized = 1 << 14,
    /// <summary>Moved since it was last drawn.</summary>
    Moved = 1 << 15,
    /// <summary>Put to sleep itself.</summary>
    Sleeps = 1 << 16,
    /// <summary>Inactive only because it sleeps, or an object above it.</summary>
    Asleep = 1 << 17,
}
