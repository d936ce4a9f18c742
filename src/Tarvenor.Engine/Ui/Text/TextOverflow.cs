namespace Tarvenor.Engine;

/// What happens to a text that is larger than its box.
public enum TextOverflow
{
    /// It is drawn beyond the edges.
    Show,
    /// Letters and lines that have no room are left out.
    Cut,
    /// The same, and dots stand at the end.
    Dots,
}
