namespace Tarvenor.Engine;

public enum ScrollMovement
{
    /// <summary>The content can be dragged slightly beyond its ends and then springs back.</summary>
    Elastic,
    Clamped,
    Free,
}
