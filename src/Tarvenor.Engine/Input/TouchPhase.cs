namespace Tarvenor.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    /// <summary>Lasts for one frame, after which the touch is removed.</summary>
    Ended,
    Cancelled,
}
