namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>The coordinate with which the displacement of `UiShearEffect` grows.</summary>
public enum UiShearingAxis
{
    X = 0,
    Y = 1,
}
