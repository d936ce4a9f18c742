namespace Tarvenor.Engine;

/// <summary>The states of a control that change its appearance.</summary>
public enum ControlTransition
{
    /// <summary>Only the disabled state.</summary>
    None = 0,
    /// <summary>Also the highlighted and the pressed state.</summary>
    Looks = 1,
}
