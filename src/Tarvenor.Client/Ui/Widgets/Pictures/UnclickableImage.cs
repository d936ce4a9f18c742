namespace Tarvenor.Ui.Widgets.Pictures;

/// Lets every press through to what lies behind it.
public sealed class UnclickableImage : Image
{
    public override bool HitTest(Vector2 screen, Camera? camera) => false;
}
