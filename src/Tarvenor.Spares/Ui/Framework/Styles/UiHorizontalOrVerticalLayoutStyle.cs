/*
 * Adds spacing and child expansion to the layout style, for objects that hold a `LineLayout`.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Spacing and alignment of a horizontal or vertical layout.</summary>
public sealed class UiHorizontalOrVerticalLayoutStyle : UiLayoutStyle
{
    public float? Spacing { get => field ?? Inherited?.Spacing; init; }
    public bool? ChildrenForceExpandWidth { get => field ?? Inherited?.ChildrenForceExpandWidth; init; }
    public bool? ChildrenForceExpandHeight { get => field ?? Inherited?.ChildrenForceExpandHeight; init; }

    UiHorizontalOrVerticalLayoutStyle? Inherited => ParentStyle<UiHorizontalOrVerticalLayoutStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        base.ApplyToGameObject(target);
        if (target.Get<LineLayout>() is not { } line) return;
        // The style speaks of width and height, the layout of length and breadth, so the pair is
        // swapped for a layout that is not horizontal. With only `ChildrenForceExpandWidth` set to
        // true, a horizontal layout gets `FillsLength`, another one `FillsBreadth`.
        var (along, across) = line is HorizontalLayout
            ? (ChildrenForceExpandWidth, ChildrenForceExpandHeight)
            : (ChildrenForceExpandHeight, ChildrenForceExpandWidth);
        line.Spacing = Spacing ?? line.Spacing;
        line.FillsLength = along ?? line.FillsLength;
        line.FillsBreadth = across ?? line.FillsBreadth;
    }
}
