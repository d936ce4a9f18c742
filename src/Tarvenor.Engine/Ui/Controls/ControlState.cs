namespace Tarvenor.Engine;

public enum ControlState
{
    Normal,
    /// The pointer is on it.
    Highlighted,
    Pressed,
    Disabled,
}
