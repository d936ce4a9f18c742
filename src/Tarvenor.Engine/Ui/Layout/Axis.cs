namespace Tarvenor.Engine;

public enum Axis
{
    Horizontal,
    Vertical,
}
