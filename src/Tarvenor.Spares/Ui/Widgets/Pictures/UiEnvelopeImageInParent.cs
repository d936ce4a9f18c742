namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Keeps the aspect ratio of the sprite on the same object.</summary>
public sealed class UiEnvelopeImageInParent : AspectFitter
{
    public override void SetHorizontal()
    {
        TakeRatio();
        base.SetHorizontal();
    }

    public override void SetVertical()
    {
        TakeRatio();
        base.SetVertical();
    }

    protected override void OnEnabled() => TakeRatio();

    void TakeRatio()
    {
        if (Get<Image>()?.Sprite.OrNone()?.Size is { Y: > 0 } size) Ratio = size.X / size.Y;
    }
}
