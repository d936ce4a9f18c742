namespace Tarvenor.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    /// Seen for one frame; then the touch is gone.
    Ended,
    Cancelled,
}
