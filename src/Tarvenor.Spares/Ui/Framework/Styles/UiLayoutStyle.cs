/*
 * Applies padding to an object's layout group and sizes to its layout element, two components that
 * are looked up independently. Each property returns its own value, else the parent style's, which
 * resolves in the same way. Null therefore means that no style along that chain sets it.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Sizes of a layout element, and padding of a layout.</summary>
public class UiLayoutStyle : UiStyle
{
    public Padding? Padding { get => field ?? Inherited?.Padding; init; }
    /// <summary>
    /// Zero is a set value and overrides the parent; only null inherits.
    /// </summary>
    public float? MinWidth { get => field ?? Inherited?.MinWidth; init; }
    public float? MinHeight { get => field ?? Inherited?.MinHeight; init; }
    public float? PreferredWidth { get => field ?? Inherited?.PreferredWidth; init; }
    public float? PreferredHeight { get => field ?? Inherited?.PreferredHeight; init; }
    public float? FlexibleWidth { get => field ?? Inherited?.FlexibleWidth; init; }
    public float? FlexibleHeight { get => field ?? Inherited?.FlexibleHeight; init; }

    UiLayoutStyle? Inherited => ParentStyle<UiLayoutStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        // Done before the check for a layout element, since an object may have a group without
        // one.
        if (Padding is { } padding) target.Get<LayoutGroup>()?.Padding = padding;
        if (target.Get<LayoutElement>() is not { } element) return;
        (element.MinWidth, element.MinHeight) = (MinWidth ?? element.MinWidth, MinHeight ?? element.MinHeight);
        (element.PreferredWidth, element.PreferredHeight) = (PreferredWidth ?? element.PreferredWidth, PreferredHeight ?? element.PreferredHeight);
        (element.FlexibleWidth, element.FlexibleHeight) = (FlexibleWidth ?? element.FlexibleWidth, FlexibleHeight ?? element.FlexibleHeight);
    }
}
