using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Styles;

/// What a state changes on a part of the screen: how a box is painted, a colour, or both.
public sealed record UiStyle(Look? Look = null, Color? Color = null)
{
    public void ApplyTo(Graphic target)
    {
        if (Look != null && target is Plate plate) plate.Look = Look;
        if (Color is { } color) target.Color = color;
    }
}
