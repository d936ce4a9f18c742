namespace Tarvenor.Engine;

public enum ControlState
{
    Normal,
    /// The pointer is over the control.
    Highlighted,
    Pressed,
    Disabled,
}
