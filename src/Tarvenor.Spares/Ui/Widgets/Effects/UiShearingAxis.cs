namespace Tarvenor.Ui.Widgets.Effects;

/// The coordinate with which the displacement of `UiShearEffect` grows.
public enum UiShearingAxis
{
    X = 0,
    Y = 1,
}
