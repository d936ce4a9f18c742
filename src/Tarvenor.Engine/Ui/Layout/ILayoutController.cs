namespace Tarvenor.Engine;

/// Gives sizes and places to the rectangles below its own.
public interface ILayoutController
{
    void SetHorizontal();
    /// Widths stand already.
    void SetVertical();
}
