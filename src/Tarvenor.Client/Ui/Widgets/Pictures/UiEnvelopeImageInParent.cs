/*
 * Copies the sprite's width divided by its height into Ratio, on enabling and before each layout
 * pass, so a sprite swapped in between is picked up.
 */
namespace Tarvenor.Ui.Widgets.Pictures;

/// Keeps the ratio of the sprite beside it.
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
        // A sprite of 200 by 100 gives 2. Without an image or sprite, or with a height of zero,
        // the former ratio stays.
        if (Get<Image>()?.Sprite.OrNone()?.Size is { Y: > 0 } size) Ratio = size.X / size.Y;
    }
}
