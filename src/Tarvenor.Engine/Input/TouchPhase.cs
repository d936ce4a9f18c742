namespace Tarvenor.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    /// Lasts for one frame, after which the touch is removed.
    Ended,
    Cancelled,
}
