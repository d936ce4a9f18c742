namespace Tarvenor.Engine;

/// <summary>The effect of a draw on the stencil buffer.</summary>
enum MaskStep
{
    None,
    /// <summary>Increments the stencil where the shape covers a pixel (texture alpha above 0.5), and draws the shape.</summary>
    Open,
    /// <summary>Increments the stencil without drawing the shape.</summary>
    OpenHidden,
    /// <summary>Decrements the stencil again without drawing.</summary>
    Close,
}
