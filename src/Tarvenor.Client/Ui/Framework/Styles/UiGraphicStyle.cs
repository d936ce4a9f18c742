namespace Tarvenor.Ui.Framework.Styles;

/// <summary>The colour and the material of a text, a picture or a box.</summary>
public class UiGraphicStyle : UiComponentStyle
{
    public Color? Color { get => field ?? Inherited?.Color; init; }
    public StyleAsset<Material>? Material { get => field ?? Inherited?.Material; init; }

    UiGraphicStyle? Inherited => ParentStyle<UiGraphicStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        if (target.Get<Graphic>() is { } graphic)
        {
            if (Color is { } color) graphic.Color = color;
            if (Material is { } material) graphic.Material = material.Asset!;
        }
        base.ApplyToGameObject(target);
    }
}
