namespace Tarvenor.Engine;

/// Which states of a control its look shows.
public enum ControlTransition
{
    /// Only whether it can be used.
    None = 0,
    /// Also when the pointer is on it or presses it.
    Looks = 1,
}
