namespace Tarvenor.Engine;

/// <summary>The handling of text that does not fit into its box.</summary>
public enum TextOverflow
{
    /// <summary>The text extends beyond the box.</summary>
    Show,
    /// <summary>Characters and lines that do not fit are omitted.</summary>
    Cut,
    /// <summary>As `Cut`, with an ellipsis at the end.</summary>
    Dots,
}
