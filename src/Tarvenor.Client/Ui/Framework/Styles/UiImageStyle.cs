/*
 * Writes the picture, type and fill of a shared style to the `Image` of an object, and the look to
 * its `Plate`. Each getter takes its own value first and then asks the parent style, so a null in
 * `ApplyToGameObject` means that no style in the chain sets the property, and the image keeps what
 * it has.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>The sprite and fill of an image, or the look of a `Plate`.</summary>
public sealed class UiImageStyle : UiGraphicStyle
{
    /// <summary>Applies to a `Plate` only.</summary>
    public Look? Look { get => field ?? Inherited?.Look; init; }
    public StyleAsset<Sprite>? Image { get => field ?? Inherited?.Image; init; }
    public ImageType? ImageType { get => field ?? Inherited?.ImageType; init; }
    public bool? PreserveAspect { get => field ?? Inherited?.PreserveAspect; init; }
    public bool? FillCenter { get => field ?? Inherited?.FillCenter; init; }
    public FillMethod? FillMethod { get => field ?? Inherited?.FillMethod; init; }
    /// <summary>
    /// Just null inherits: a set 0 is a value, so 0 over a parent's 0.5 gives 0.
    /// </summary>
    public float? FillAmount { get => field ?? Inherited?.FillAmount; init; }
    public bool? FillClockwise { get => field ?? Inherited?.FillClockwise; init; }
    public FillOrigin? FillOrigin { get => field ?? Inherited?.FillOrigin; init; }

    UiImageStyle? Inherited => ParentStyle<UiImageStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        base.ApplyToGameObject(target);
        if (Look is { } look) target.Get<Plate>()?.Look = look;
        // The look is written before this check, so a plate without an image still gets it.
        if (target.Get<Image>() is not { } image) return;
        if (Image is { } sprite) image.Sprite = sprite.Asset;
        if (ImageType is { } type) image.Type = type;
        if (PreserveAspect is { } preserveAspect) image.PreserveAspect = preserveAspect;
        if (FillCenter is { } fillCenter) image.FillCenter = fillCenter;
        if (FillMethod is { } method) image.FillMethod = method;
        if (FillAmount is { } amount) image.FillAmount = amount;
        if (FillClockwise is { } clockwise) image.FillClockwise = clockwise;
        if (FillOrigin is { } origin) image.FillOrigin = origin;
    }
}
