namespace Tarvenor.Engine;

/// What fixes the number of columns of a grid.
public enum GridConstraint
{
    /// As many columns as fit.
    Width,
    Columns,
    Rows,
}
