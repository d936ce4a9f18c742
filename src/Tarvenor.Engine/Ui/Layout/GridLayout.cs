/*
 * Derives the grid's size from its columns and rows, then puts each child into its cell, one axis
 * per pass. With the Width constraint the columns follow from the rectangle's own width, so the
 * rows and the height are only known once that width is set.
 */
namespace Tarvenor.Engine;

/// <summary>Arranges children in cells of equal size, by default in rows from the top left.</summary>
public class GridLayout : LayoutGroup
{
    [field: Authored] public Vector2 Cell { get; set => Layouts.Change(this, ref field, value); } = new(100);
    [field: Authored] public Vector2 Spacing { get; set => Layouts.Change(this, ref field, value); }
    [field: Authored] public GridConstraint Constraint { get; set => Layouts.Change(this, ref field, value); }
    /// <summary>The number of columns or rows, at least 1.</summary>
    [field: Authored] public int ConstraintCount { get; set => Layouts.Change(this, ref field, Math.Max(1, value)); } = 1;
    [field: Authored] public GridCorner StartCorner { get; set => Layouts.Change(this, ref field, value); }
    /// <summary>The axis along which consecutive cells are placed.</summary>
    [field: Authored] public Axis StartAxis { get; set => Layouts.Change(this, ref field, value); }

    public override void CalculateHorizontal()
    {
        base.CalculateHorizontal();
        // With the Width constraint the final width is not known yet, so a roughly square grid is
        // preferred, such as 4 columns for 10 children, and one column is the minimum.
        int most = Constraint == GridConstraint.Width ? (int)MathF.Ceiling(MathF.Sqrt(Children.Count)) : Columns;
        int least = Constraint == GridConstraint.Width ? Math.Min(1, Children.Count) : most;
        SetWish(Axis.Horizontal, Length(Axis.Horizontal, least), Length(Axis.Horizontal, most), -1);
    }

    public override void CalculateVertical()
    {
        float height = Length(Axis.Vertical, Rows);
        SetWish(Axis.Vertical, height, height, -1);
    }

    public override void SetHorizontal() => Place(Axis.Horizontal);
    public override void SetVertical() => Place(Axis.Vertical);

    /// <summary>
    /// In a width of 320 without padding, cells of 100 with a spacing of 10 give 330.001 / 110, so
    /// 3 columns. One spacing is added because none follows the last column, and 0.001 absorbs
    /// rounding errors.
    /// </summary>
    int Columns => Constraint switch
    {
        GridConstraint.Columns => ConstraintCount,
        GridConstraint.Rows => Over(Children.Count, ConstraintCount),
        _ => Math.Max(1, (int)((OwnRect.Size.X - Padding.Sum(Axis.Horizontal) + Spacing.X + 0.001f) / Math.Max(1, Cell.X + Spacing.X))),
    };
    /// <summary>
    /// With 9 children and 4 rows filled downwards there are 3 columns, holding 4, 4 and 1;
    /// dividing 9 by 3 would give only 3 rows. The inner Max avoids a division by zero without
    /// children.
    /// </summary>
    int Rows => Constraint == GridConstraint.Rows && StartAxis == Axis.Vertical ? Math.Min(ConstraintCount, Children.Count)
        : Over(Children.Count, Math.Max(1, Columns));

    void Place(Axis axis)
    {
        bool isHorizontal = axis == Axis.Horizontal;
        int inOneGo = Math.Max(1, StartAxis == Axis.Horizontal ? Columns : Rows);
        int lines = axis == StartAxis ? Math.Min(inOneGo, Children.Count) : Over(Children.Count, inOneGo);
        bool isBackwards = StartCorner == GridCorner.LowerRight || StartCorner == (isHorizontal ? GridCorner.UpperRight : GridCorner.LowerLeft);
        float free = OwnRect.Size.Along(axis) - Length(axis, lines);
        float at = Padding.Before(axis) + free * (isHorizontal ? ChildAlign.Left() : ChildAlign.Above());
        float step = Cell.Along(axis) + Spacing.Along(axis);
        for (int i = 0; i < Children.Count; i++)
        {
            // With a horizontal start axis and 3 columns, child 3 begins the second row in column
            // 0, or in column 2 if the grid starts on the right.
            int line = axis == StartAxis ? i % inOneGo : i / inOneGo;
            Children[i].PutAlong(axis, at + step * (isBackwards ? lines - 1 - line : line), Cell.Along(axis));
        }
    }

    float Length(Axis axis, int lines) => Padding.Sum(axis) + lines * Cell.Along(axis) + Math.Max(0, lines - 1) * Spacing.Along(axis);
    static int Over(int a, int b) => (a + b - 1) / b;
}
