namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>A grid whose cells share the width or the height of its parent.</summary>
public sealed class UiGridLayoutGroupAutoCellSize : GridLayout
{
    public override void SetHorizontal()
    {
        if (Constraint == GridConstraint.Columns) Cell = Cell with { X = Room.X / ConstraintCount };
        base.SetHorizontal();
    }

    public override void SetVertical()
    {
        if (Constraint == GridConstraint.Rows) Cell = Cell with { Y = Room.Y / ConstraintCount };
        base.SetVertical();
    }

    /// <summary>Subtracts one gap only, however many cells there are.</summary>
    Vector2 Room => SceneObject.Rect!.Outer is { } outer
        ? outer.Size - new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom) - Spacing
        : Vector2.Zero;
}
