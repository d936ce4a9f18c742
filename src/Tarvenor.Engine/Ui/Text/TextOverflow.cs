namespace Tarvenor.Engine;

/// The handling of text that does not fit into its box.
public enum TextOverflow
{
    /// The text extends beyond the box.
    Show,
    /// Characters and lines that do not fit are omitted.
    Cut,
    /// As `Cut`, with an ellipsis at the end.
    Dots,
}
