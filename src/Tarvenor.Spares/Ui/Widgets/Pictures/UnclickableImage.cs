namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>An image that never receives clicks, so that they reach what lies behind it.</summary>
public sealed class UnclickableImage : Image
{
    public override bool HitTest(Vector2 screen, Camera? camera) => false;
}
