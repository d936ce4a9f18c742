namespace Tarvenor.Engine;

/// Determines the number of columns in a grid.
public enum GridConstraint
{
    /// As many columns as fit into the width.
    Width,
    Columns,
    Rows,
}
