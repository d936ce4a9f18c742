/*
 * Extends the layout style with the settings of a grid, each of which may be left unset. An unset
 * one is looked up in the parent style, and if it is null there too, the grid keeps its present
 * value.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Cell size and spacing of a grid layout.</summary>
public sealed class UiGridLayoutStyle : UiLayoutStyle
{
    public Vector2? CellSize { get => field ?? Inherited?.CellSize; init; }
    public Vector2? Spacing { get => field ?? Inherited?.Spacing; init; }
    public GridConstraint? Constraint { get => field ?? Inherited?.Constraint; init; }
    public int? ConstraintCount { get => field ?? Inherited?.ConstraintCount; init; }
    public GridCorner? StartCorner { get => field ?? Inherited?.StartCorner; init; }
    public Axis? StartAxis { get => field ?? Inherited?.StartAxis; init; }

    UiGridLayoutStyle? Inherited => ParentStyle<UiGridLayoutStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        base.ApplyToGameObject(target);
        // The base call has already applied padding and element sizes, so those take effect even
        // on an object without a grid.
        if (target.Get<GridLayout>() is not { } grid) return;
        (grid.Cell, grid.Spacing) = (CellSize ?? grid.Cell, Spacing ?? grid.Spacing);
        (grid.Constraint, grid.ConstraintCount) = (Constraint ?? grid.Constraint, ConstraintCount ?? grid.ConstraintCount);
        (grid.StartCorner, grid.StartAxis) = (StartCorner ?? grid.StartCorner, StartAxis ?? grid.StartAxis);
    }
}
