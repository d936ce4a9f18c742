namespace Tarvenor.Engine;

/// The effect of a draw on the stencil buffer.
enum MaskStep
{
    None,
    /// Increments the stencil where the shape covers a pixel (texture alpha above 0.5), and draws the shape.
    Open,
    /// Increments the stencil without drawing the shape.
    OpenHidden,
    /// Decrements the stencil again without drawing.
    Close,
}
