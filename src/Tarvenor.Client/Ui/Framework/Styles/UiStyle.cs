using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Styles;

/// What a state changes on a part of the screen. What it leaves out stays as it is.
public sealed record UiStyle(Look? Look = null, Color? Color = null, TextKind? Text = null, Sprite? Picture = null)
{
    public void ApplyTo(Graphic target)
    {
        if (Look != null && target is Plate plate) plate.Look = Look;
        if (Text != null && target is Text text) Parts.Dress(text, Text);
        if (Picture != null && target is Image image) image.Sprite = Picture;
        if (Color is { } color) target.Color = color;
    }
}
