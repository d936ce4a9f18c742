namespace Tarvenor.Engine;

/// <summary>Displays the states of the control on the same object.</summary>
public interface IControlLook
{
    /// <summary>With `instant`, there is no transition, because the control has just become visible.</summary>
    void Show(ControlState state, bool instant);
}
