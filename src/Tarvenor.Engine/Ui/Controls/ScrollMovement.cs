namespace Tarvenor.Engine;

public enum ScrollMovement
{
    /// The content can be dragged slightly beyond its ends and then springs back.
    Elastic,
    Clamped,
    Free,
}
