namespace Tarvenor.Engine;

public enum ControlState
{
    Normal,
    /// <summary>The pointer is over the control.</summary>
    Highlighted,
    Pressed,
    Disabled,
}
