namespace Tarvenor.Ui.Widgets.Pictures;

/// An image that never receives clicks, so that they reach what lies behind it.
public sealed class UnclickableImage : Image
{
    public override bool HitTest(Vector2 screen, Camera? camera) => false;
}
