namespace Tarvenor.Ui.Framework.Styles;

/// The children of a line or a column.
public sealed class UiHorizontalOrVerticalLayoutStyle : UiLayoutStyle
{
    public float? Spacing { get => field ?? Inherited?.Spacing; init; }
    /// In a column they get its whole width, in a line its whole height.
    public bool? FillsBreadth { get => field ?? Inherited?.FillsBreadth; init; }

    UiHorizontalOrVerticalLayoutStyle? Inherited => ParentStyle<UiHorizontalOrVerticalLayoutStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        base.ApplyToGameObject(target);
        if (target.Get<LineLayout>() is { } line) (line.Spacing, line.FillsBreadth) = (Spacing ?? line.Spacing, FillsBreadth ?? line.FillsBreadth);
    }
}
