namespace Tarvenor.Engine;

public enum ScrollMovement
{
    /// Can be pulled a little beyond its ends and springs back.
    Elastic,
    Clamped,
    Free,
}
