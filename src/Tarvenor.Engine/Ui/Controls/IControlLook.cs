namespace Tarvenor.Engine;

/// Dresses a control: a component on the control's own object that shows its states.
public interface IControlLook
{
    /// Instant: without any fading, because the control has only now come into sight.
    void Show(ControlState state, bool focused, bool instant);
}
