namespace Tarvenor.Engine;

/// What a draw does to the stencil.
enum MaskStep
{
    None,
    /// Adds 1 where the shape covers a pixel (alpha of the texture above a half), and shows the shape too.
    Open,
    /// The same without showing it.
    OpenHidden,
    /// Takes the 1 away again, and shows nothing.
    Close,
}
