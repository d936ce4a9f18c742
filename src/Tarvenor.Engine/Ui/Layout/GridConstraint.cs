namespace Tarvenor.Engine;

/// <summary>Determines the number of columns in a grid.</summary>
public enum GridConstraint
{
    /// <summary>As many columns as fit into the width.</summary>
    Width,
    Columns,
    Rows,
}
