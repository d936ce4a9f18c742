namespace Tarvenor.Engine;

/// Displays the states of the control on the same object.
public interface IControlLook
{
    /// With `instant`, there is no transition, because the control has just become visible.
    void Show(ControlState state, bool focused, bool instant);
}
