namespace Tarvenor.Engine;

/// What the engine remembers of an object or component, in one word.
[Flags]
enum ObjectState
{
    None = 0,
    /// Will go at the next destroy point; off for good.
    Dying = 1 << 0,
    /// Its last hooks are running.
    Ending = 1 << 1,
    Destroyed = 1 << 2,
    Woken = 1 << 3,
    /// Woken together with others; they are enabled after the last wake.
    Waking = 1 << 4,
    Enabled = 1 << 5,
    /// Enabled, and its object active: it gets frames.
    On = 1 << 6,
    Started = 1 << 7,
    HasRoutines = 1 << 8,
    ActiveSelf = 1 << 9,
    Active = 1 << 10,
    /// The cached placement of a transform is out of date.
    Stale = 1 << 11,
    /// Placement, size or parent changed since somebody asked.
    Changed = 1 << 12,
    /// Waits in a dirty list.
    Dirty = 1 << 13,
    /// Waits to be told of its new size.
    Resized = 1 << 14,
    /// Was moved since it was drawn.
    Moved = 1 << 15,
}
